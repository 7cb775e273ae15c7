/*
 * Runs the settings and the notification centre in a signed-in app against a demo club. The
 * settings tests share switchOff, which stops with the request still open, so that each can choose
 * the answer or leave the screen first. The last test watches the push platform through spies
 * instead.
 */
import { createClub } from '@demo/club';
import { refusal, withResponses } from '@test/connectTo';
import { openSignedIn } from '@test/renderSignedIn';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { initNotificationManager } from '@/app/NotificationManager';
import { navigationRef } from '@/app/navigation/openRoute';
import { pushNotifications } from '@/platform/pushNotifications';

const accepted = () => new Response(null, { status: 204 });
const findSwitch = () => screen.findByRole('switch', { name: 'Quai Neuf' });
const isOn = (row: HTMLElement) => row.getAttribute('aria-checked') === 'true';

/** Switches a club off. The request waits until the test responds to it. */
async function switchOff() {
  const club = createClub();
  const response = Promise.withResolvers<Response>();
  let patch: Request | undefined;
  const { sent } = await openSignedIn(['NotificationsParametersScreen'], {
    club: withResponses(club, {
      'PATCH client': (request) => {
        // Keeping the request does two jobs: the tests can inspect its signal and body, and from
        // now on loading the account is refused, so only the local switch can explain what the row
        // shows.
        patch = request;
        return response.promise;
      },
      'GET athlete/me': (request) => (patch ? refusal(400) : club.fetch(request)),
    }),
  });
  const row = await findSwitch();
  fireEvent.click(row);
  await waitFor(() => expect(patch).toBeDefined());
  expect(isOn(row)).toBe(false);
  // Empties the log, so a later GET athlete/me can only come from after the switch.
  sent.length = 0;
  return { row, sent, patch: patch as unknown as Request, respond: response.resolve };
}

test('a switch that the club refuses flips back', async () => {
  const { row, respond } = await switchOff();
  respond(refusal(500));
  await waitFor(() => expect(isOn(row)).toBe(true));
  await screen.findByText(/error/i);
});

test('an accepted switch stays although the account cannot be loaded again', async () => {
  const { row, sent, respond } = await switchOff();
  respond(accepted());
  await waitFor(() => expect(sent).toContain('GET athlete/me'));
  // Waits for the progress bar to go, so the row is judged once the failed reload is over.
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  expect(isOn(row)).toBe(false);
});

test('leaving the settings does not abort the switch', async () => {
  const { row, patch } = await switchOff();
  act(() => navigationRef.goBack());
  // The row must have left the page first, or the signal would be checked before the screen had
  // closed.
  await waitFor(() => expect(row.isConnected).toBe(false));
  expect(patch.signal.aborted).toBe(false);
  expect(await patch.json()).toMatchObject({ notificationDisabled: true });
});

test('opening the centre clears the marks, and a push that arrives there is loaded and read', async () => {
  const removeShown = vi.spyOn(pushNotifications, 'removeShown');
  const clearBadge = vi.spyOn(pushNotifications, 'clearBadge');
  const onMessage = vi.spyOn(pushNotifications, 'onMessage');
  // Runs after the spies are set, so that onMessage records the handler which the test calls
  // below.
  initNotificationManager().init();
  const { sent } = await openSignedIn(['NotificationScreen']);
  await screen.findByText('Earlier');
  expect([removeShown.mock.calls.length, clearBadge.mock.calls.length]).toEqual([1, 1]);

  sent.length = 0;
  await act(async () => onMessage.mock.lastCall?.[0]({ display: '{}' }));
  await waitFor(() => expect(sent).toContain('GET notification'));
  // The push adds one clearing of the badge but no second removeShown: reading on arrival does
  // less than opening the centre.
  expect([removeShown.mock.calls.length, clearBadge.mock.calls.length]).toEqual([1, 2]);
});
