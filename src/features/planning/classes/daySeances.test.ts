/*
 * Tests the filter on four hand-made classes of one day, then the loader against the demo club.
 * The filter cases vary the settings and the clock, while the day and the favourites stay fixed.
 */
import { clubIdOf } from '@demo/data/clubs';
import { openClub } from '@demo/openClub';
import { signIn } from '@test/signIn';
import { expect, test } from 'vitest';
import { setCurrentLocale } from '@/localization/LocalizationProvider';
import { bookSeance } from '@/stores/booking/bookingApi';
import type { PlanningFilterSetting } from '@/stores/seance/planningSettings';
import type { Seance } from '@/stores/seance/seanceApi';
import { createDayLoader, filterSeances } from './daySeances';

/**
 * The name doubles as the id, and rest comes last so that a case can override any field.
 */
const at = (time: string, name: string, rest: Partial<Seance> = {}): Seance => ({
  id: name,
  name,
  starts: `2030-05-06T${time}:00`,
  ends: '',
  ...rest,
});
/**
 * Accents, capitals and the trailing space are deliberate differences from the chosen values
 * below, which match only once the names are normalized.
 */
const classes = [
  at('09:30', 'Early', { coach: 'Anaïs' }),
  at('11:00', 'Vélo ', { coach: 'ANAÏS', templateCourseId: 'v', bookable: { enabled: true } }),
  at('12:00', 'Run', { room: null, bookable: { externalLink: 'https://club.example' } }),
  at('13:00', 'Box', { room: { name: 'Loft' }, bookable: { enabled: true, type: 'waitingList' } }),
];

// At 10:00 on the 6th, Early (09:30) has begun and drops out; seen from the 7th the whole day is
// past, so it returns. Run counts as bookable through its link alone, while Box has only a waiting
// list.
test.each<[PlanningFilterSetting, string, string[]]>([
  [{}, '06T10:00', ['Vélo ', 'Run', 'Box']],
  [{}, '07T00:00', ['Early', 'Vélo ', 'Run', 'Box']],
  [{ pastClass: true, coach: ['anais'] }, '06T10:00', ['Early', 'Vélo ']],
  [{ class: ['velo', 'box'], room: ['loft'] }, '06T10:00', ['Box']],
  [{ favoriteClass: true }, '06T10:00', ['Vélo ']],
  [{ bookingEnable: true }, '06T10:00', ['Vélo ', 'Run']],
])('%j on the %s', (setting, time, names) => {
  const circumstances = {
    day: '2030-05-06T00:00:00',
    now: new Date(`2030-05-${time}`).getTime(),
    favorites: ['v'],
  };
  expect(filterSeances(classes, setting, circumstances).map(({ name }) => name)).toEqual(names);
});

test('of 300 classes only the booked one is new to its row after a booking', async () => {
  await setCurrentLocale('en-GB');
  await signIn({ club: openClub().club, member: 'ben@club.test' });
  const loadDay = createDayLoader();
  const load = async () => (await loadDay([clubIdOf.summitWorks], '2030-05-08')[0]).seances;
  const before = await load();
  await bookSeance(before[0], false)[0];
  // Unchanged classes must be the very same objects, so only the booked one may be left over.
  const changed = (await load()).filter((seance) => !before.includes(seance));
  expect(changed.map(({ id }) => id)).toEqual([before[0].id]);
});
