/*
 * Checks loadExerciseDetail against a fake club in which every source answers with the same
 * library exercise under a different name. The name in the result thus shows which source was
 * read. visit signs in with that club and gives the list of requests sent, which the tests use to
 * check that the sets are asked for last, or not at all after a cancel.
 */
import { createClub } from '@demo/club';
import { withResponses } from '@test/connectTo';
import { signIn } from '@test/signIn';
import { expect, test } from 'vitest';
import { isCalledOff } from '@/app/loading/pending';
import { type ExerciseDetailIdentity, loadExerciseDetail } from './loadExerciseDetail';

const blocksOf = (entry: object) => [{ id: 'block', exercises: [entry] }];
/**
 * The id of the place differs from the library's id, so a load that asked for the sets by `id`
 * would send 'place' and fail the test.
 */
const placed = (name: string) => ({ id: 'place', exerciseId: 'squat', name });

const visit = () =>
  signIn({
    club: withResponses(createClub(), {
      'GET exerciseReport': () => Response.json([]),
      'GET exercise/': () => Response.json({ id: 'squat', name: 'library' }),
      'GET workout/': () => Response.json({ id: 'w', blocks: blocksOf(placed('workout')) }),
      'GET workoutPack/': () =>
        Response.json({
          id: 'p',
          workoutPlan: [{ workouts: [{ blocks: blocksOf(placed('pack')) }] }],
        }),
      'GET workoutReport/': () =>
        Response.json({
          id: 'r',
          blocks: blocksOf({ id: 'entry', exercise: { id: 'squat', name: 'report' } }),
        }),
    }),
  });

const first = { blockIndex: 0, exerciseIndex: 0 };
const library = { exerciseId: 'squat' };
/**
 * Each identity keeps the forms of the one before, so the tests also check which form wins:
 * `report` still holds the pack and the library id, yet the report must be read.
 */
const pack = {
  ...library,
  workoutPackExercise: { workoutPackId: 'p', weekIndex: 0, workoutIndex: 0, ...first },
};
const report = { ...pack, workoutReportExercise: { workoutReportId: 'r', ...first } };

// The fourth row finds the report's exercise by the id of its entry instead of its position. The
// last row holds all four forms, and the workout wins.
test.each<[string, ExerciseDetailIdentity]>([
  ['library', library],
  ['pack', pack],
  ['report', report],
  ['report', { workoutReportExercise: { workoutReportId: 'r', blockExerciseId: 'entry' } }],
  ['workout', { ...report, workoutExercise: { workoutId: 'w', ...first } }],
])('the exercise of the %s comes with the sets of the library exercise', async (name, identity) => {
  const sent = await visit();
  const { exerciseData } = await loadExerciseDetail(identity)[0];
  expect(exerciseData).toMatchObject({ name, exerciseId: 'squat' });
  expect(sent.at(-1)).toBe('GET exerciseReport?exerciseId=squat');
});

test('a cancelled load does not go on to the sets', async () => {
  const sent = await visit();
  // The exercise is already being requested when this returns, so the cancel below falls between
  // the first request and the one for the sets.
  const [detail, reader] = loadExerciseDetail(library);
  reader.cancel();
  await expect(detail).rejects.toSatisfy(isCalledOff);
  expect(sent.filter((request) => request.includes('exerciseReport'))).toEqual([]);
});
