/*
 * Loads one day twice, with a booking in between, and checks which class objects were replaced.
 */
import { clubIdOf } from '@demo/data/clubs';
import { openClub } from '@demo/openClub';
import { signIn } from '@test/signIn';
import { expect, test } from 'vitest';
import { setCurrentLocale } from '@/localization/LocalizationProvider';
import { bookSeance } from '@/stores/booking/bookingApi';
import { createDayLoader } from './createDayLoader';

test('of 300 classes only the booked one is new to its row after a booking', async () => {
  await setCurrentLocale('en-GB');
  await signIn({ club: openClub().club, member: 'ben@club.test' });
  // Both loads must go through one loader, since the earlier classes are remembered inside it.
  const loadDay = createDayLoader();
  const load = async () => (await loadDay([clubIdOf.summitWorks], '2030-05-08')[0]).seances;
  const before = await load();
  await bookSeance(before[0], false)[0];
  // The comparison is by identity: an equal copy of an old class would count as changed.
  const changed = (await load()).filter((seance) => !before.includes(seance));
  expect(changed.map(({ id }) => id)).toEqual([before[0].id]);
});
