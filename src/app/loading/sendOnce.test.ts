/*
 * Plays `sendOnce` against a small club in memory whose network can fail before or after a record
 * is made. Counting sends and records shows whether a press sent, looked or joined. What
 * `sendOnce` remembers outlives a test, and the presses share one name, so each test but the last
 * ends with a press that succeeds and clears it.
 */
import { signIn } from '@test/signIn';
import { beforeEach, expect, test, vi } from 'vitest';
import { isCalledOff } from './pending';
import { sendOnce } from './sendOnce';

const offline = new TypeError('Network request failed');

/** A club that keeps what it is sent, behind a network that can lose requests and responses. */
function openClub() {
  const records: string[] = [];
  const club = {
    records,
    fate: 'answered' as 'answered' | 'lost' | 'unanswered',
    isReadable: true,
    response: Promise.resolve(),
    send: vi.fn(async () => {
      // Comes before the wait and the failure: 'unanswered' leaves a record although the sender
      // gets an error, while 'lost' leaves none.
      if (club.fate !== 'lost') records.push(`record ${records.length}`);
      await club.response;
      if (club.fate !== 'answered') throw offline;
      return records.at(-1) ?? '';
    }),
    find: vi.fn(async () => {
      if (!club.isReadable) throw offline;
      return records.at(-1);
    }),
    press: () => sendOnce('record', club.send, club.find),
  };
  return club;
}

beforeEach(async () => {
  await signIn();
});

test('what the club has done although its response was lost counts as done at once', async () => {
  const club = openClub();
  club.fate = 'unanswered';
  expect(await club.press()[0]).toBe('record 0');
  club.fate = 'answered';
  expect(await club.press()[0]).toBe('record 1');
});

test.each([
  { fate: 'unanswered', sent: 1 },
  { fate: 'lost', sent: 2 },
] as const)('after a failure the next try looks before it sends: $fate', async ({ fate, sent }) => {
  const club = openClub();
  Object.assign(club, { fate, isReadable: false });
  await expect(club.press()[0]).rejects.toBe(offline);
  // This press fails in its look, before sending, so the count stays at one. Once the club is
  // readable, the look finds record 0 for 'unanswered' and nothing for 'lost', which is then sent
  // again.
  await expect(club.press()[0]).rejects.toBe(offline);
  expect(club.send).toHaveBeenCalledTimes(1);
  Object.assign(club, { fate: 'answered', isReadable: true });
  expect(await club.press()[0]).toBe('record 0');
  expect(club.send).toHaveBeenCalledTimes(sent);
  expect(club.records).toHaveLength(1);
});

test('a refusal is passed on, and a refused look has found nothing', async () => {
  const club = openClub();
  const refusal = { statusCode: 409 };
  club.send.mockRejectedValueOnce(refusal);
  await expect(club.press()[0]).rejects.toBe(refusal);
  expect(club.find).not.toHaveBeenCalled();

  club.send.mockRejectedValueOnce(offline);
  club.find.mockRejectedValue({ statusCode: 404 });
  await expect(club.press()[0]).rejects.toBe(offline);
  // The look before this try is refused with 404 and counts as empty, so the request goes out and
  // makes the first record.
  expect(await club.press()[0]).toBe('record 0');
});

test('who leaves before the response and comes back gets what was made', async () => {
  const club = openClub();
  for (const isBackEarly of [true, false]) {
    const response = Promise.withResolvers<void>();
    club.response = response.promise;
    const [left, reader] = club.press();
    const hasLeft = expect(left).rejects.toSatisfy(isCalledOff);
    reader.cancel();
    const early = isBackEarly ? club.press()[0] : undefined;
    response.resolve();
    await hasLeft;
    // Back early, the press joins the running request; back late, it looks and finds the record.
    // Neither sends, hence one record a round.
    expect(await (early ?? club.press()[0])).toBe(club.records.at(-1));
  }
  expect(club.records).toHaveLength(2);
});

test('a request of another member is neither joined nor looked for', async () => {
  const club = openClub();
  Object.assign(club, { fate: 'unanswered', isReadable: false });
  await expect(club.press()[0]).rejects.toBe(offline);
  await signIn({ member: 'sam@club.test' });
  Object.assign(club, { fate: 'answered', isReadable: true });
  // Record 0 could be found by now, so getting record 1 shows that this press sent without
  // looking.
  expect(await club.press()[0]).toBe('record 1');
});
