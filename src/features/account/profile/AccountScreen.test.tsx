/*
 * Runs the profile screen against a demo server and records the body of each change sent to it.
 * The tests cover what is sent for each field, which day a birth date falls on, and what the
 * member sees after a failure. Pictures come from a mocked picker, so no camera is needed.
 */
import { createClub } from '@demo/club';
import { refusal, withResponses } from '@test/connectTo';
import { expectToast } from '@test/expectToast';
import { inTimeZone } from '@test/inTimeZone';
import { press } from '@test/press';
import { renderSignedIn } from '@test/renderSignedIn';
import { screen, waitFor } from '@testing-library/react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { pickPicture } from '@/platform/picturePicker';
import { AccountScreen } from './AccountScreen';

// Each test sets what the picker returns; without that it gives undefined.
vi.mock('@/platform/picturePicker', () => ({ pickPicture: vi.fn() }));

/**
 * Waits for the dialog to go, so that the next press cannot land in one that is still closing.
 */
const closed = () => waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());

/** Returns the bodies of the changes that are sent. */
async function openProfile({ isRefusing = false } = {}) {
  const demo = createClub();
  const changes: unknown[] = [];
  const club = withResponses(demo, {
    'PATCH athlete/me': async (request) => {
      // Recorded before the answer, so refused changes are listed too. The clone leaves the body
      // unread for the demo.
      changes.push(await request.clone().json());
      return isRefusing ? refusal(500) : demo.fetch(request);
    },
    'POST avatar': () => refusal(413),
  });
  const { sent } = await renderSignedIn(<AccountScreen />, { club, navigation: true });
  // The name shows that the profile has loaded, so the lines have their values before the first
  // press.
  await screen.findByText('Léa Marchand');
  return { changes, sent };
}

test('each change is sent alone and for all clubs, and "none" as null', async () => {
  const { changes } = await openProfile();
  await press(/^Sex/);
  await userEvent.click(await screen.findByRole('radio', { name: 'Not specified' }));
  await press('Confirm');
  await screen.findByRole('button', { name: 'Sex Not specified' });
  await press(/^Birth date/);
  await press('Remove');
  await waitFor(() => expect(changes).toHaveLength(2));
  await press('Change profile photo');
  await press('Delete Avatar');
  // Three bodies, each with just its own field, show that a change does not carry the others
  // along.
  await waitFor(() =>
    expect(changes).toEqual([
      { gender: null, spreadEdition: true },
      { birthdate: null, spreadEdition: true },
      { avatarURL: null, spreadEdition: true },
    ]),
  );
});

test('a birth date that is set in the evening overseas is the same day for the club', async () => {
  await inTimeZone('America/Martinique');
  onTestFinished(() => void vi.useRealTimers());
  // Martinique is four hours behind UTC, so this is 21:00 on 6 May there and already 7 May in UTC.
  const now = Date.parse('2030-05-07T01:00:00.000Z');
  // Only Date is faked and it keeps advancing. The real timers go on working for the waits below.
  vi.useFakeTimers({ toFake: ['Date'], now, shouldAdvanceTime: true });
  const { changes } = await openProfile();
  // With the former date removed, the date picker is confirmed as it opens, which gives the
  // current day.
  await press(/^Birth date/, 'Remove', 'Birth date', 'Confirm');
  await screen.findByRole('button', { name: 'Birth date 6 May 2030' });
  // The date sent must keep the member's local day, the 6th, and not slip to the 7th of UTC.
  expect(changes.at(-1)).toMatchObject({ birthdate: expect.stringMatching(/^2030-05-06T/) });
});

test('a refused change is told, leaves the former value, and is offered again', async () => {
  const { changes } = await openProfile({ isRefusing: true });
  await press(/^First name/);
  await userEvent.fill(await screen.findByRole('textbox'), 'Lou');
  await press('Validate');
  await expectToast('An error has occurred');
  expect(changes).toHaveLength(1);
  await closed();
  // The line is back to the stored name, while its editor opens with the refused text.
  await press('First name Léa');
  expect(await screen.findByRole('textbox')).toHaveValue('Lou');
});

test('an accepted change shows also when the profile cannot be read again', async () => {
  const demo = createClub();
  const responses: Parameters<typeof withResponses>[1] = {};
  const club = withResponses(demo, responses);
  await renderSignedIn(<AccountScreen />, { club, navigation: true });
  await press('First name Léa');
  // Set only after the first load, so the profile is shown once and each later read fails. The new
  // name must then come from the accepted change itself.
  responses['GET athlete/me'] = () => refusal(500);
  await userEvent.fill(await screen.findByRole('textbox'), 'Lou');
  await press('Validate');
  await screen.findByText('Lou Marchand');
  expect(screen.queryByText('An error has occurred')).toBeNull();
});

test('a refused camera, a cancelled picker and a failed upload save nothing', async () => {
  const { changes, sent } = await openProfile();
  // One outcome for each attempt, in this order: the camera is refused, the picker is cancelled, a
  // picture is picked.
  const picker = vi
    .mocked(pickPicture)
    .mockRejectedValueOnce(new Error('No permission'))
    .mockResolvedValueOnce(null)
    .mockResolvedValueOnce({ path: '', mime: 'image/jpeg', src: 'data:image/jpeg;base64,' });
  for (const attempt of [1, 2, 3]) {
    await press('Change profile photo');
    await press('Take a photo');
    // Counting the calls makes sure that this attempt has used up its own outcome before the next
    // begins.
    await waitFor(() => expect(picker).toHaveBeenCalledTimes(attempt));
    await closed();
  }
  await waitFor(() => expect(sent).toContain('POST avatar'));
  // The editor takes presses again once the upload has failed.
  await press('Change profile photo');
  await screen.findByText('Take a photo');
  expect(picker).toHaveBeenLastCalledWith(expect.objectContaining({ source: 'camera', size: 512 }));
  // Only the third attempt had a picture to upload. The server refused it, so no change of the
  // profile followed.
  expect(sent.filter((line) => line === 'POST avatar')).toHaveLength(1);
  expect(changes).toEqual([]);
});
