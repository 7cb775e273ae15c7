/*
 * Checks what the planning settings write to the device: the defaults, the limit on clubs, and
 * nothing at all once the member or the main club has changed. The storage is filled before the
 * settings are opened, because they read it only once.
 */
import { signIn } from '@test/signIn';
import { expect, test } from 'vitest';
import { initStorageManager } from '@/app/StorageManager';
import { clearSession, getSession, setMainClubId } from '@/app/session';
import { createPlanningSettings } from './planningSettings';

const storage = initStorageManager();
const others = { north: { club: ['north'], coach: ['ana'] } };

async function openSettings(stored: Record<string, unknown>) {
  await signIn({ mainClubId: 'south' });
  await storage.setCalendarFilterSetting(stored);
  return createPlanningSettings(getSession().athleteId);
}

test('a club without stored filters gets the default ones, and the others keep theirs', async () => {
  // Here `club` is a text and not a list, so the entry counts as missing.
  const settings = await openSettings({ ...others, south: { club: 'south' } });
  const opened = settings.open('south');
  // The read has begun but not ended, so the filters are still unknown and this call is dropped.
  await settings.set('south', { club: ['too early'] });
  await opened;
  expect(await storage.getCalendarFilterSetting()).toEqual({
    ...others,
    south: { club: ['south'] },
  });
});

test('a stored list of clubs is cut to ten', async () => {
  // Twelve clubs, of which "a" to "j" remain.
  const club = [...'abcdefghijkl'];
  await (await openSettings({ south: { club } })).open('south');
  expect(await storage.getCalendarFilterSetting()).toEqual({ south: { club: club.slice(0, 10) } });
});

test('nothing is written for a former club or member', async () => {
  const settings = await openSettings(others);
  await settings.open('south');
  const before = await storage.getCalendarFilterSetting();
  await setMainClubId('north');
  await settings.set('south', { club: [] });
  await clearSession();
  // The main club fits the next call again, so only the changed member can stop the write.
  await setMainClubId('north');
  await settings.set('north', { club: [] });
  expect(await storage.getCalendarFilterSetting()).toEqual(before);
});
