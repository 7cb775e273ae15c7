/*
 * Checks that a library exercise becomes a block exercise whose series hold 1 per measure, taken
 * from the latest log, else from the default fields, and that an unknown id gives null.
 */
import { connectTo } from '@test/connectTo';
import { expect, test } from 'vitest';
import type { Exercise } from '@/stores/training/exerciseApi';
import { buildBlockExercise } from './buildBlockExercise';

const plank: Exercise = { id: 'plank', name: 'Plank', info: '', muscles: [], tags: [] };

/**
 * The expected log stands last, behind an older one and an undated one, so taking the first of the
 * answer would fail.
 */
const logs = [
  { id: 'old', reportDate: '2026-01-01T10:00:00Z', format: { distance: 2 } },
  { id: 'never ticked', format: { maxLoadPercent: 80 } },
  { id: 'latest', reportDate: '2026-02-01T10:00:00Z', format: { load: 60, repetition: 10 } },
];

// In the second case `load: 0` is falsy and drops out, which leaves only `{ duration: 1 }`.
test.each([
  ['the latest log', logs, { duration: true }, { load: 1, repetition: 1 }],
  ['the defaults', [], { duration: true, load: 0 }, { duration: 1 }],
  ['nothing', [], null, {}],
])('new series take their measures from %s', async (_, answer, reportFields, measures) => {
  connectTo({ fetch: async () => Response.json(answer) });
  const built = await buildBlockExercise([{ ...plank, reportFields }], 'plank', 2);
  const series = { id: expect.any(String), ...measures };
  expect(built).toEqual({
    id: expect.any(String),
    exerciseId: 'plank',
    name: 'Plank',
    seriesFormats: [series, series],
  });
  expect(built?.seriesFormats[0].id).not.toBe(built?.seriesFormats[1].id);
});

test('an exercise that the library lacks is skipped', async () => {
  expect(await buildBlockExercise([plank], 'gone')).toBeNull();
});
