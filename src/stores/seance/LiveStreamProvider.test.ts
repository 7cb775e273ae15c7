/*
 * Runs the watcher against a faked server, on a clock that moves only when a test advances it. One
 * test follows what is reported while a class runs and once it has ended; the other leaves
 * requests unanswered and counts those not yet aborted.
 */
import { connectTo } from '@test/connectTo';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { watchLiveStream } from './LiveStreamProvider';

beforeEach(() => void vi.useFakeTimers({ now: new Date('2030-05-06T10:00:00') }));
afterEach(() => void vi.useRealTimers());

function live(id: string, starts: string, ends: string) {
  const dates = { starts: `2030-05-06T${starts}:00`, ends: `2030-05-06T${ends}:00` };
  return { id, name: 'Yoga', ...dates, dates };
}

test('the first class that is strictly under way is on air, until it ends', async () => {
  // Only the last one counts at 10:00:00: the first has no `dates`, and the second starts at that
  // very moment, which is not after its start. At 10:01:00 the last one has ended too.
  const classes = [
    { ...live('undated', '09:30', '10:01'), dates: null },
    live('begins', '10:00', '10:01'),
    live('runs', '09:30', '10:01'),
  ];
  const sent = connectTo({
    // A null link causes no call of `onChange`, so both calls expected below come from checks.
    fetch: async ({ url }) =>
      Response.json(url.includes('liveLink') ? { liveServerSecureLink: null } : classes),
  });
  const onChange = vi.fn();
  const stop = watchLiveStream('12', onChange);
  await vi.advanceTimersByTimeAsync(0);
  await vi.advanceTimersByTimeAsync(60_000);
  stop();
  expect(sent[0]).toBe(
    'GET live?clubs=12&date_min=2030-05-06T10:00:00&date_max=2030-05-06T11:00:00',
  );
  expect(onChange.mock.calls).toEqual([
    [{ liveOngoing: true, liveSeance: classes[2] }],
    [{ liveOngoing: false }],
  ]);
});

test('checks do not pile up on a slow network, and end when stopped', async () => {
  const requests: Request[] = [];
  connectTo({ fetch: (request) => new Promise(() => requests.push(request)) });
  const countOpen = () => requests.filter(({ signal }) => !signal.aborted).length;
  const stop = watchLiveStream('12', () => {});
  await vi.advanceTimersByTimeAsync(150_000);
  expect(countOpen()).toBe(1);
  stop();
  await vi.advanceTimersByTimeAsync(150_000);
  // Checks at 0, 60 and 120 seconds and one request for the link make four.
  expect([requests.length, countOpen()]).toEqual([4, 0]);
});
