/*
 * Plays the server for `pollDues`, holding each request open so that the test decides when, and
 * whether, it is answered.
 */
import { connectTo, refusal } from '@test/connectTo';
import { expect, onTestFinished, test, vi } from 'vitest';
import { duesIntervalInMs, pollDues } from './pollDues';

test('dues are checked at every interval until the poll stops, and a failure changes nothing', async () => {
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  onTestFinished(() => void vi.useRealTimers());
  const checks: { signal: AbortSignal; respond(response: Response): void }[] = [];
  connectTo({ fetch: ({ signal }) => new Promise((respond) => checks.push({ signal, respond })) });
  const amounts: number[] = [];
  const stop = pollDues('club', (amount) => amounts.push(amount));

  checks[0].respond(Response.json({ late: 4490 }));
  await vi.waitUntil(() => amounts.length === 1);
  vi.advanceTimersByTime(duesIntervalInMs);
  checks[1].respond(refusal(500));
  // Two intervals pass at once, so the third check is still unanswered when the fourth starts and
  // aborts it.
  vi.advanceTimersByTime(2 * duesIntervalInMs);
  expect(checks[2].signal.aborted).toBe(true);
  // A negative amount is reported as 0, not as -300.
  checks[3].respond(Response.json({ late: -300 }));
  await vi.waitUntil(() => amounts.length === 2);
  expect(amounts).toEqual([4490, 0]);

  stop();
  vi.advanceTimersByTime(duesIntervalInMs);
  // One check at the start and three by the timer; none follows `stop`.
  expect(checks).toHaveLength(4);
});
