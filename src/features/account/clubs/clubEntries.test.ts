/*
 * Tests how the directory is built, how clubs are selected for a search, and how distances are
 * measured. The selection cases run against a small fixed list, once with the default config and
 * once with the setting that hides the list until a search. That setting is written into the
 * shared config object, so it is removed after each test.
 */
import { afterEach, expect, test } from 'vitest';
import { config } from '@/app/config/config';
import { getApplicationId } from '@/platform/device';
import {
  type ClubEntry,
  type ClubFilterSetting,
  measureClubs,
  selectClubs,
  toClubEntries,
} from './clubEntries';

const edition = config.bundleConfig[getApplicationId()] ?? {};
// Otherwise the setting would stay on for the next case, whose first expectation relies on the
// default.
afterEach(() => {
  delete edition.clubSelectionShowAllClubsWithSearch;
});

/**
 * The distances lie on both sides of the limit: 100,000 metres still counts as nearby, 100,001
 * does not. The accents show that "ETO" finds "Étoile".
 */
const clubs: ClubEntry[] = [
  { id: 'far', name: 'Éclipse Lyon', geoDistance: 100_001 },
  { id: 'edge', name: 'Lyon Étoile', geoDistance: 100_000 },
  { id: 'near', name: 'Marée', geoDistance: 0 },
  { id: 'placeless', name: 'Lyon en ligne', geoDistance: Number.POSITIVE_INFINITY },
];
/**
 * Holds just the club with the id `near`, the one that stands for the member's own.
 */
const mine = clubs.slice(2, 3);

/**
 * Puts the state and the ids, in their order, into one string. An empty selection leaves the state
 * alone, such as "searching".
 */
const shown = (all: ClubEntry[], setting: ClubFilterSetting) => {
  const selection = selectClubs(all, mine, setting);
  return [selection.state, ...selection.clubs.map(({ id }) => id)].join(' ');
};

test.each<[ClubFilterSetting, string, string]>([
  // What is asked for, what an app shows, and what one shows that lists no club without a search.
  [{}, 'searching far edge near placeless', 'athlete near'],
  [{ clubTextField: 'Y' }, 'searching far edge placeless', 'filtering'],
  [{ clubTextField: 'ETO' }, 'searching edge', 'searching edge'],
  [{ clubTextField: 'nowhere' }, 'searching', 'searching'],
  [{ geolocation: true }, 'searching near edge', 'searching near edge'],
  [{ geolocation: true, clubTextField: 'l' }, 'searching edge', 'searching edge'],
])('%o finds', (setting, always, withSearch) => {
  // Must run before the setting is switched on, since the config is read anew at each selection.
  expect(shown(clubs, setting)).toBe(always);
  edition.clubSelectionShowAllClubsWithSearch = true;
  expect(shown(clubs, setting)).toBe(withSearch);
});

test('clubs nearby are not known until each has been measured', () => {
  // The added club has no distance, so a nearby search is unfinished. With "lyon" the name filter
  // removes it first, and the remaining clubs are all measured.
  const unmeasured = [...clubs, { id: 'new', name: 'Nouveau' }];
  expect(shown(unmeasured, { geolocation: true })).toBe('filtering near edge');
  expect(shown(unmeasured, { geolocation: true, clubTextField: 'lyon' })).toBe('searching edge');
});

test('the directory is sorted, its colours are made alike, and who has no name is left out', () => {
  const records = [
    { id: '1', name: 'Zénith', themeColor: '0369a1' },
    { id: '2', name: '' },
    { id: '3', name: 'Écluse', themeColor: '#0369a1' },
  ];
  // "Écluse" comes before "Zénith", so accents don't push a name to the end, and the colour
  // without "#" gains one.
  expect(toClubEntries(records)).toMatchObject([
    { id: '3', themeColor: '#0369a1' },
    { id: '1', themeColor: '#0369a1' },
  ]);
});

/** Like the position of a browser, which has no fields of its own. */
class Position {
  get latitude() {
    return 45.76;
  }
  get longitude() {
    return 4.85;
  }
}

test.each([
  ['where the member stands', [45.76, 4.85], 0],
  ['a degree further north', [46.76, 4.85], 111_150],
  ['without a place', undefined, Number.POSITIVE_INFINITY],
  ['with half a place', [45.76], Number.POSITIVE_INFINITY],
  ['with a place in words', ['45.76', '4.85'], Number.POSITIVE_INFINITY],
  ['with an impossible place', [Number.NaN, 4.85], Number.POSITIVE_INFINITY],
])('a club %s', (_, coordinates, metres) => {
  // The cast lets malformed coordinates past the type check, as real records may hold them.
  const club: ClubEntry = { id: '1', name: 'Club', coordinates: coordinates as [number, number] };
  measureClubs([club], new Position());
  // Rounding to 50 metres keeps the test free of small differences in the calculation. Infinity
  // passes through the rounding unchanged.
  expect(Math.round(Number(club.geoDistance) / 50) * 50).toBe(metres);
});
