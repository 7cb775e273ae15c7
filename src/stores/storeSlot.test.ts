/*
 * Drives a store slot through sharing, freshness, changes, retries and club switches, with the
 * responses given by hand. Calls of `load` queue up in `requests`, and a test settles them in the
 * order it needs, while `requestCount` tells how often the slot really asked. Timers and clock are
 * fake, so expiry and retries run without waiting. Since the slot works through promises, a test
 * calls `settle` where a follow-up request has to be queued before it can be answered.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { RequestPair } from '@/app/http/QueryManager';
import { isCancelError } from '@/app/loading/pending';
import { clearSession, setMainClubId } from '@/app/session';
import { createStoreSlot } from './storeSlot';

/** The requests that wait for their response, the oldest first. */
let requests: { answer(value: string): void; fail(error: unknown): void; clubId: string }[] = [];
/**
 * Counts loads apart from `requests`, which shrinks as responses are given.
 */
let requestCount = 0;

/**
 * An abort rejects the answer with the signal's reason, an `AbortError`, but leaves the entry in
 * `requests`. After an abort the oldest entry is therefore a dead one.
 */
function load({ mainClubId: clubId }: { mainClubId: string }): RequestPair<string> {
  const request = new AbortController();
  requestCount += 1;
  const answer = new Promise<string>((answer, fail) => {
    requests.push({ answer, fail, clubId });
    request.signal.addEventListener('abort', () => fail(request.signal.reason));
  });
  return [answer, request];
}

const accepted: RequestPair<unknown> = [Promise.resolve(), new AbortController()];
/**
 * Built per call, because a rejected promise made once at module level would count as unhandled
 * before a test gets to it.
 */
const failed = (error: unknown): RequestPair<unknown> => [
  Promise.reject(error),
  new AbortController(),
];
/**
 * The slot consults this only after a failed request, so with `accepted` its result plays no part.
 */
const isDone = (value: string) => value === 'changed';

const openSlot = () => createStoreSlot({ dependsOn: ['mainClubId'], load });
const answerNext = (value: string) => requests.shift()?.answer(value);
/** Lets the responses so far reach their readers. */
const settle = () => vi.advanceTimersByTimeAsync(0);

// The session is shared by the tests, and some end at another club or signed out, so the club is
// set anew each time.
beforeEach(async () => {
  vi.useFakeTimers();
  requests = [];
  requestCount = 0;
  await setMainClubId('halle');
});
afterEach(() => vi.useRealTimers());

test('readers share one request, and one who leaves takes nothing from the others', async () => {
  const slot = openSlot();
  const heard: string[] = [];
  slot.addListener((value) => heard.push(value));
  const [first] = slot.read();
  // Even with `force` this joins the request under way, which is why the count stays at 1.
  // Cancelling rejects only this reader's own race.
  const [second, reader] = slot.read(true);
  reader.cancel();
  expect(isCancelError(await second.catch((error) => error))).toBe(true);
  answerNext('a');
  expect(await first).toBe('a');
  expect(heard).toEqual(['a']);
  expect(requestCount).toBe(1);
  slot.addListener((value) => heard.push(`late ${value}`));
  expect(heard).toEqual(['a', 'late a']);
});

test('a value lasts ten minutes, and longer where the server fails', async () => {
  const slot = openSlot();
  slot.read();
  answerNext('a');
  await settle();
  // Exactly at the limit the time left is 0, which still counts as fresh.
  vi.advanceTimersByTime(600_000);
  expect(await slot.read()[0]).toBe('a');
  expect(requestCount).toBe(1);

  const [refreshed] = slot.read(true);
  requests.shift()?.fail({ statusCode: 500 });
  await expect(refreshed).rejects.toEqual({ statusCode: 500 });
  // A failed refresh leaves the held value and its expiry untouched, so this is answered from
  // memory.
  expect(await slot.read()[0]).toBe('a');

  // One millisecond more makes the time left -1, and the next read has to ask.
  vi.advanceTimersByTime(1);
  const [later] = slot.read();
  answerNext('b');
  expect(await later).toBe('b');
});

test('a value is renewed after the clock was set back', async () => {
  const slot = openSlot();
  slot.read();
  answerNext('a');
  await settle();
  // An hour back leaves 600,000 + 3,600,000 = 4,200,000 ms, more than a whole lifetime, so the
  // value isn't taken for fresh.
  vi.setSystemTime(Date.now() - 3_600_000);
  const [renewed] = slot.read();
  answerNext('b');
  expect(await renewed).toBe('b');
  expect(await slot.read()[0]).toBe('b');
});

test('after a change nobody gets the state from before it', async () => {
  const slot = openSlot();
  const heard: string[] = [];
  slot.addListener((value) => heard.push(value));
  const [running] = slot.read();
  const [changed] = slot.change(accepted, isDone);
  await settle();
  expect(requestCount).toBe(1);
  // The change marked the running load as outdated, so this response is thrown away and the same
  // load asks again. Both readers wait on and get 'after', and the listener never hears 'before'.
  answerNext('before');
  await settle();
  answerNext('after');
  expect(await Promise.all([running, changed])).toEqual(['after', 'after']);
  expect(heard).toEqual(['after']);

  // The change went through, its reload did not: what is held is known to be old.
  const [unseen] = slot.change(accepted, isDone);
  const [applied] = slot.change(accepted, isDone, (held) => `${held}+1`);
  // The second change marks the first one's reload as outdated, so that load asks twice before it
  // fails for both.
  for (const _attempt of [1, 2]) {
    await settle();
    requests.shift()?.fail({ statusCode: 500 });
  }
  expect(await Promise.all([unseen, applied])).toEqual([undefined, 'after+1']);
  expect(heard).toEqual(['after', 'after+1']);
  // An applied value is held with `freshUntil` 0, so a plain read goes to the server.
  const [next] = slot.read();
  answerNext('newest');
  expect(await next).toBe('newest');
});

test.each([
  { statusCode: 503, isListenedTo: true, expected: 2 },
  { statusCode: 503, isListenedTo: false, expected: 1 },
  { statusCode: 404, isListenedTo: true, expected: 1 },
])('an empty slot asks again only while that can help somebody: %o', async (row) => {
  const slot = openSlot();
  slot.read()[0].catch(() => {});
  requests.shift()?.fail({ statusCode: row.statusCode });
  // With nobody listening, a retry timer that runs out sends nothing. A listener who comes later
  // starts a new one, as long as the last failure was temporary.
  await vi.advanceTimersByTimeAsync(10_000);
  if (row.isListenedTo) slot.addListener(() => {});
  await vi.advanceTimersByTimeAsync(4000);
  expect(requestCount).toBe(row.expected);
});

test('nothing of a former club is rendered or applied at the next one', async () => {
  const slot = openSlot();
  slot.read();
  answerNext('of halle');
  await settle();
  const response = Promise.withResolvers();
  const [changed] = slot.change([response.promise, new AbortController()], isDone, () => 'changed');
  await setMainClubId('quai');
  // Checked before the slot has followed the session: `getState` compares the owners itself.
  expect(slot.getState().value).toBeUndefined();
  response.resolve(undefined);
  // The sender was the former club, so the change resolves with nothing, without a reload and
  // without calling `apply`.
  expect(await changed).toBeUndefined();
  expect(slot.getState().value).toBeUndefined();
});

test('a refused change reloads nothing', async () => {
  const slot = openSlot();
  const refusal = { reason: 'FULL' };
  await expect(slot.change(failed(refusal), isDone)[0]).rejects.toBe(refusal);
  expect(requestCount).toBe(0);
});

test('a change whose response was lost counts as made when the value shows it', async () => {
  const slot = openSlot();
  slot.read();
  answerNext('a');
  await settle();
  const lost = { statusCode: 503 };
  // Each round loses the response and reloads. 'unchanged' fails `isDone`, so the change rejects
  // with its own error, yet the reloaded value is kept.
  for (const value of ['unchanged', 'changed']) {
    const [change] = slot.change(failed(lost), isDone);
    const outcome = change.catch((error) => error);
    await settle();
    answerNext(value);
    expect(await outcome).toBe(value === 'changed' ? 'changed' : lost);
    expect(slot.getState().value).toBe(value);
  }
});

test('a change that was made while the connection broke is no failure when it is refused', async () => {
  const slot = openSlot();
  slot.read();
  answerNext('a');
  await settle();
  const lost = { statusCode: 503 };
  const [first] = slot.change(failed(lost), isDone);
  // Attached before the failure arrives, so that the rejection has a handler in time.
  const isLost = expect(first).rejects.toBe(lost);
  await settle();
  requests.shift()?.fail(lost);
  await isLost;
  expect(slot.getState().value).toBe('a');

  // A 404 alone would fail at once. The reload before it failed and left `freshUntil` at 0, so the
  // slot looks whether the change had been made after all.
  const [second] = slot.change(failed({ statusCode: 404 }), isDone);
  await settle();
  answerNext('changed');
  expect(await second).toBe('changed');
});

test('what belongs to a former club is dropped, even when it was on its way', async () => {
  const slot = openSlot();
  const heard: string[] = [];
  slot.addListener((value) => heard.push(value));
  const [former] = slot.read();
  const aborted = expect(former).rejects.toMatchObject({ name: 'AbortError' });
  await setMainClubId('quai');
  const [present] = slot.read();
  await aborted;
  // The aborted request of the former club is still first in the queue, so the new one is taken
  // from the end.
  expect(requests.at(-1)?.clubId).toBe('quai');
  requests.at(-1)?.answer('of quai');
  expect(await present).toBe('of quai');
  expect(heard).toEqual(['of quai']);

  await clearSession();
  // Without a club there is no owner, and the read rejects with no reason instead of asking.
  await expect(slot.read()[0]).rejects.toBeUndefined();
  slot.addListener((value) => heard.push(value));
  expect(heard).toEqual(['of quai']);
});
