/*
 * Checks that the custom view parsers replace whatever they cannot use with a default, part by
 * part, and keep the rest of what the club sent.
 */
import { expect, test } from 'vitest';
import {
  getReadableColors,
  parseCustomBottomTabs,
  parseCustomView,
  parseCustomViewMap,
} from './customView';

const colors = (...list: string[]) => list.map((color) => `#${color}`);
const surface = { light: '#fff', dark: '#000000' };

// Each row holds a switch name, the value sent and the value expected, where "as sent" means
// unchanged. A palette needs exactly four colours, and the surfaces need at least one known name
// with both modes.
test.each([
  ['memberAreaEnabled', 'true', false],
  ['memberAreaEnabled', true, true],
  ['clubDetail0DisplayTabMemberShip', 0, true],
  ['homeScreen0VideoLibrarySelectionLabel', 'Autre', null],
  ['homeScreen0VideoLibraryNavigation0VideoLibraryCustomPlaylist', 'quorvane', 'quorvane'],
  ['system0PaletteColorOverload', colors('fff', 'FF0000', '123', '456789'), 'as sent'],
  ['system0PaletteColorOverload', colors('fff', 'fff', 'fff'), null],
  ['system0PaletteColorOverload', colors('fff', 'fff', 'fff', '12345'), null],
  ['system0SecondaryColors', { emphasisSurface: surface }, 'as sent'],
  ['system0SecondaryColors', { emphasisSurface: { light: '#fff' }, other: surface }, null],
  ['toString', 'text', 'as sent'],
])('a club sets %s to %j', (name, sent, expected) => {
  // The wider type allows names outside the switch list, such as "toString", which pass through
  // unchecked.
  const switches: Record<string, unknown> = parseCustomViewMap({ [name]: sent });
  expect(switches[name]).toEqual(expected === 'as sent' ? sent : expected);
  // No row sends this switch, so it must keep its default.
  expect(switches.accessCardEnabled).toBe(false);
});

test.each([
  [
    ['planning', 'memberArea'],
    ['planning', 'memberArea'],
  ],
  [
    ['planning', 'planning'],
    ['planning', null],
  ],
  [
    ['', 'blog'],
    [null, 'blog'],
  ],
  [
    ['home', 'constructor'],
    [null, null],
  ],
])('of the tabs %j the app shows %j', (names, expected) => {
  // Puts the two names at indexes 2 and 3, the only ones the parser reads. A repeated second tab
  // becomes null, as does a name outside the known keys.
  const tabs = ['home', 'training', ...names, 'menu'].map((name) => ({ name }));
  expect(parseCustomBottomTabs({ tabs })).toEqual(expected);
});

test('a broken part of the view takes its default and leaves the others alone', () => {
  const view = parseCustomView({
    customViewMap: null,
    customHomeTemplate: { components: 'ClubBannerButton' },
    customTrainingTemplate: { components: ['WorkoutWidget'], title: 'x' },
    customMenuTemplate: { components: ['NavButton'], buttonMap: null },
    customBottomTabs: {},
    commonConfig: null,
  });
  // A components value that is not an array costs the home template its content, while the
  // training template keeps its extra title.
  expect(view).toMatchObject({
    customHomeTemplate: { components: [] },
    customTrainingTemplate: { components: ['WorkoutWidget'], title: 'x' },
    customMenuTemplate: { components: ['NavButton'], buttonMap: {} },
    customBottomTabs: ['blog', 'notification'],
    commonConfig: {},
  });
  expect(view.customLabels).toBeUndefined();
  // With null for the whole map, each switch takes its default, and this one is on by default.
  expect(view.customViewMap.clubDetail0DisplayTabMemberShip).toBe(true);
});

// Unlike the check on the switch, this function accepts names such as c2 and a lone mode. The 7 is
// dropped because it is no colour, and a null shade leaves an empty record.
test('any shade of a club counts, in each mode for which it has a colour', () => {
  const sent = { emphasisSurface: surface, c2: { light: '#123', dark: 7 }, c3: null };
  expect(getReadableColors(sent)).toEqual({
    emphasisSurface: surface,
    c2: { light: '#123' },
    c3: {},
  });
});
