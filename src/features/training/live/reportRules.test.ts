/*
 * Checks the pure report rules: how a block is stored, what a new series copies, and which changes
 * opening a report causes.
 */
import { expect, test } from 'vitest';
import type { WorkoutReport } from '@/stores/training/workoutReportApi';
import { convertBlockToDbFormat, nextSeriesFormat, startChanges } from './reportRules';

/**
 * Mixes empty, zero and null values with real ones, so that each test can show which of them are
 * left out.
 */
const entry = {
  id: 'entry',
  athleteComment: '',
  exercise: { id: 'squat', name: 'Squat', seriesRecoveryTime: 0, formatComment: 'Slowly' },
  exerciseReports: [
    { id: 'first', format: { load: 10 } },
    { id: 'last', format: { load: 20, repetition: 0, distance: null, seriesCount: 3 } },
  ],
};

test('a block is stored by ids, without what is empty in its exercises', () => {
  const block = { id: 'block', name: 'Legs', athleteComment: '', exercises: [entry] };
  // The JSON round trip drops undefined keys. The entry's empty comment and rest time of 0 vanish,
  // while the block's own empty comment stays.
  expect(JSON.parse(JSON.stringify(convertBlockToDbFormat(block)))).toEqual({
    id: 'block',
    name: 'Legs',
    athleteComment: '',
    exercises: [
      {
        id: 'entry',
        exerciseId: 'squat',
        name: 'Squat',
        exerciseReportIds: ['first', 'last'],
        formatComment: 'Slowly',
      },
    ],
  });
});

test('a new series copies the measures of the last one that are not 0', () => {
  // seriesCount is 3 yet is not copied, so being other than 0 is not enough: the key must also be
  // a series measure.
  expect(nextSeriesFormat(entry)).toEqual({ load: 20 });
  expect(nextSeriesFormat({ ...entry, exerciseReports: [] })).toEqual({});
});

const start = { startDate: 'now' };
const restore = { startDate: 'now', deletionDate: null };

// A skipped report gets two changes in this order, start and then restore. A report date prevents
// both.
test.each<[string, Partial<WorkoutReport>, object[]]>([
  ['in progress', { startDate: 'then' }, []],
  ['planned', {}, [start]],
  ['dropped', { startDate: 'then', deletionDate: 'then' }, [restore]],
  ['skipped', { deletionDate: 'then' }, [start, restore]],
  ['finished and deleted', { startDate: 'then', reportDate: 'then', deletionDate: 'then' }, []],
])('opening a report that is %s', (_, dates, changes) => {
  expect(startChanges({ id: '', name: '', blocks: [], ...dates }, 'now')).toEqual(changes);
});
