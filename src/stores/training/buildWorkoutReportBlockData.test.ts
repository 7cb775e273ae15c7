/*
 * Checks how the blocks of a report become list sections: a superset gives one item for each loop,
 * and any other block gives its exercises as they are.
 */
import { expect, test } from 'vitest';
import { buildWorkoutReportBlockData } from './buildWorkoutReportBlockData';

const squat = {
  id: 'e',
  exercise: { id: 'squat' },
  exerciseReports: [{ id: 'one' }, { id: 'two' }],
};

const sectionOf = (supersetRepetition?: number) =>
  buildWorkoutReportBlockData({
    id: 'report',
    name: '',
    blocks: [{ id: 'abc', name: 'Legs', supersetRepetition, exercises: [squat] }],
  })[0];

// The squat has two series but the block three loops, so the third loop still lists it, with an
// undefined report.
test('a superset is listed by loop, also where an exercise lacks a series', () => {
  expect(sectionOf(3)).toMatchObject({
    workoutReportId: 'report',
    title: 'Legs',
    data: [
      { id: 'abc_0', exercises: [{ id: 'e', exerciseReport: { id: 'one' } }] },
      { id: 'abc_1', exercises: [{ exerciseReport: { id: 'two' } }] },
      { id: 'abc_2', supersetLoopIndex: 2, exercises: [{ exerciseReport: undefined }] },
    ],
  });
});

test.each([undefined, 0, 1, 2.5])('a block with %s loops is a plain one', (loops) => {
  expect(sectionOf(loops).data).toEqual([squat]);
});
