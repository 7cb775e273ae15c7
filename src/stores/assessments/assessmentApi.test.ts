/*
 * Checks how biometric series and assessment records are read when the server's values are
 * incomplete or come as text.
 */
import { connectTo } from '@test/connectTo';
import { expect, test } from 'vitest';
import {
  clientBiometricGetLastWeight,
  clientBiometricSearch,
  formReportGet,
} from './assessmentApi';

const respondWith = (body: unknown) => connectTo({ fetch: async () => Response.json(body) });

// The offset matters: 00:15 at +02:00 on 11 March is 22:15 UTC on 10 March, which is before
// 'newest' at 23:30, although its text would sort after it.
test('a series is sorted by instant, without the records that are incomplete', async () => {
  const sent = respondWith([
    { id: 'newest', date: '2026-03-10T23:30:00Z', value: 64 },
    { id: 'no-value', date: '2026-03-12T08:00:00Z', value: null },
    { id: 'no-date', value: 70 },
    { id: 'older', date: '2026-03-11T00:15:00+02:00', value: 65 },
  ]);
  const series = await clientBiometricSearch('club', 'TYPE_FAT')[0];
  expect(series.map(({ id }) => id)).toEqual(['older', 'newest']);
  expect(await clientBiometricGetLastWeight('club')[0]).toBe(64);
  expect(sent).toEqual([
    'GET biometric?clubId=club&type=TYPE_FAT',
    'GET biometric?clubId=club&type=TYPE_WEIGHT',
  ]);
});

test('a member who was never weighed has no last weight', async () => {
  respondWith([]);
  expect(await clientBiometricGetLastWeight('club')[0]).toBeUndefined();
});

// An empty text parses to NaN and is read as undefined, whereas null passes through unchanged.
test.each([
  ['175', 175],
  [168, 168],
  [null, null],
  ['', undefined],
  [undefined, undefined],
])('a height of %j is read as %s', async (height, expected) => {
  respondWith({ height });
  expect((await formReportGet('club')[0]).height).toBe(expected);
});
