/*
 * Checks the countdown with three tables: which phases follow a series, which phase is on at a
 * given time, and how a duration is printed. The first compares phases as short strings of type,
 * seconds and label, so that a row can be read at a glance.
 */
import { expect, test } from 'vitest';
import type { SeriesValues } from '@/stores/reference/trainingData';
import type { WorkoutReportBlock } from '@/stores/training/workoutReportApi';
import {
  advanceCountdown,
  type CountdownPhase,
  computeDisplayTime,
  getCountdown,
  startCountdown,
} from './countdown';

/**
 * "A2" is the second and last series of A. Its own rest is 60 seconds and the block's is 90, so
 * the number in an expected rest tells which of them was chosen.
 */
const exerciseOf = (name: string, format: SeriesValues) => ({
  id: name,
  exercise: { id: name, name, seriesRecoveryTime: 60 },
  exerciseReports: [1, 2].map((number) => ({ id: `${name}${number}`, format })),
});

// The last fields override those of the block. With a `supersetRepetition` of 2, A has no rest
// because B follows it at once; with 1 the block behaves like a plain one.
test.each<[string, SeriesValues, Partial<WorkoutReportBlock>, string[]]>([
  ['A1', { repetition: 10 }, {}, ['rest 60 A']],
  ['A2', { repetition: 10 }, {}, ['rest 90 A']],
  ['A2', { repetition: 10 }, { exerciseRecoveryTime: 0 }, []],
  ['A1', { duration: 30 }, {}, ['effort 30 A', 'rest 60 A']],
  ['A1', { duration: 30, repetition: 2 }, {}, ['effort 30 A - 1', 'effort 30 A - 2', 'rest 60 A']],
  ['A2', { duration: 30 }, { supersetRepetition: 2 }, ['effort 30 A']],
  ['B1', {}, { supersetRepetition: 2 }, ['rest 90 B']],
  ['A1', {}, { supersetRepetition: 1 }, ['rest 60 A']],
  ['gone', { duration: 30 }, {}, []],
])('series %s with %j in a block with %j is followed by %j', (id, format, fields, expected) => {
  const exercises = [exerciseOf('A', format), exerciseOf('B', format)];
  const blocks = [{ id: '', name: '', exerciseRecoveryTime: 90, exercises, ...fields }];
  const phases = getCountdown({ exerciseReportId: id }, { blocks });
  expect(phases.map((one) => `${one.type} ${one.duration / 1000} ${one.label}`)).toEqual(expected);
});

// Each phase takes 30 seconds and a margin of one, so they end at 31, 62 and 93 seconds. A phase
// is still on at its exact end, and the last one stays on however late it is.
test.each([
  [31_000, 'first', 31_000],
  [31_001, 'second', 62_000],
  [70_000, 'third', 93_000],
  [600_000, 'third', 93_000],
])('after %i ms, in the background too, the %s phase is on', (now, label, endTimeStamp) => {
  const phases = ['first', 'second', 'third'].map(
    (name): CountdownPhase => ({ type: 'effort', duration: 30_000, label: name }),
  );
  const started = startCountdown(phases, 0);
  expect(started && advanceCountdown(started, now)).toMatchObject({
    phase: { label },
    endTimeStamp,
  });
});

test.each([
  [-5000, '00:00'],
  [5999, '00:05'],
  [3_599_999, '59:59'],
  [3_600_000, '01:00:00'],
  [360_000_000, '99:59:59'],
])('%i ms read %s', (duration, text) => expect(computeDisplayTime(duration)).toBe(text));
