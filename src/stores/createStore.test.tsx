/*
 * Renders small components that read the client store and judges it by what they showed and by the
 * log of sent requests. One test changes the club while a record is held, the other lets a held
 * value grow old and brings the app back.
 */
import { clubIdOf } from '@demo/data/clubs';
import { renderSignedIn } from '@test/renderSignedIn';
import { act, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { setMainClubId, useContextSession } from '@/app/session';
import { useClient } from './club/StoreClubProvider';

test('no render pairs the new club with the record of the former one', async () => {
  const recordsOfClub = new Map<string | null, Set<string>>();
  function Client() {
    // Noted in every render, so even a single render with the new club and the old record would
    // leave a second id in that club's set.
    const { mainClubId } = useContextSession();
    const { value } = useClient();
    const records = recordsOfClub.get(mainClubId) ?? new Set();
    if (value) recordsOfClub.set(mainClubId, records.add(value.clientId));
    return <Text>{value ? 'loaded' : 'loading'}</Text>;
  }
  const { sent } = await renderSignedIn(<Client />);
  await screen.findByText('loaded');
  await act(() => setMainClubId(clubIdOf.quaiNeuf));
  await waitFor(() => expect(sent).toContain(`GET client/me/${clubIdOf.quaiNeuf}`));
  await screen.findByText('loaded');
  // Two clubs with one id each. A mixed render would give [1, 2].
  expect([...recordsOfClub.values()].map(({ size }) => size)).toEqual([1, 1]);
  expect(sent.filter((line) => line.startsWith('GET client/me'))).toHaveLength(2);
});

test('a value that has become stale in the background loads again when the app comes back', async () => {
  const Clients = () => <Text>{useClient().value ? 'loaded' : ''}</Text>;
  const { sent } = await renderSignedIn(<Clients />);
  await screen.findByText('loaded');
  const countLoads = () => sent.filter((line) => line.startsWith('GET client/me')).length;
  const comeBack = () => act(async () => document.dispatchEvent(new Event('visibilitychange')));

  // The value is still fresh here, so coming back must not send a second request.
  await comeBack();
  expect(countLoads()).toBe(1);
  // Only `Date` is faked and moved on by an hour. The real timers keep running, as `waitFor` needs
  // them to poll.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 3_600_000 });
  onTestFinished(() => void vi.useRealTimers());
  await comeBack();
  await waitFor(() => expect(countLoads()).toBe(2));
});
