/*
 * Checks the stopwatch's arithmetic with fixed moments in place of the clock, then its texts and
 * its reading of stored records.
 */
import { expect, test } from 'vitest';
import { elapsedTime, formatDuration, readTimerData, toggled } from './stopwatch';

test('a pause does not count', () => {
  const paused = toggled(toggled({}, 1_000), 6_000);
  expect(elapsedTime(paused, 16_000)).toBe(5_000);
  // Five seconds had passed, so the start moves to 16000 - 5000 = 11000.
  const resumed = toggled(paused, 16_000);
  expect(resumed).toEqual({ start: 11_000 });
  expect(elapsedTime(resumed, 17_000)).toBe(6_000);
});

test('a clock that was set back shows no negative time', () => {
  expect(elapsedTime({ start: 9_000 }, 2_000)).toBe(0);
});

// At one hour the fraction gives way to the hours.
test.each([
  [0, '00:00.000'],
  [247_250, '04:07.250'],
  [3_599_999, '59:59.999'],
  [3_600_000, '01:00:00'],
  [360_007_000, '100:00:07'],
  [-5, '00:00.000'],
])('%i ms read %s', (duration, text) => {
  expect(formatDuration(duration).join('')).toBe(text);
});

// A null `end` means still running. Bad laps are dropped singly, but a bad `start` discards `end`
// too.
test.each([
  [null, {}, []],
  [{ laps: [20, 10] }, {}, [20, 10]],
  [{ timeStamp: { start: 5, end: null }, laps: 'none' }, { start: 5 }, []],
  [{ timeStamp: { start: 5, end: 9 }, laps: [3, 'x'] }, { start: 5, end: 9 }, [3]],
  [{ timeStamp: { start: '5', end: 9 } }, {}, []],
])('the stored record %j opens a working stopwatch', (stored, timeStamp, laps) => {
  expect(readTimerData(stored)).toEqual({ timeStamp, laps });
});
