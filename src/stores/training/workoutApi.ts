import { createSharedValue } from '@/app/events';
import { apiPath } from '@/app/http/apiPath';
import {
  asList,
  queryDeletion,
  queryList,
  queryRecord,
  type Shape,
  withId,
} from '@/app/http/checkedQueries';
import { initQueryManager, type QueryOptions, type RequestPair } from '@/app/http/QueryManager';
import { mapAnswer, type ReadPair } from '@/app/loading/pending';
import { sendOnce } from '@/app/loading/sendOnce';
import type { SeriesFormat } from '@/stores/reference/trainingData';
import { contentTexts, type ExerciseContent } from './exerciseApi';

const { query, queryFile } = initQueryManager();

/** An exercise placed in a block. */
export type BlockExercise = ExerciseContent & {
  /** Of this place in the block, not of the exercise. */
  id: string;
  exerciseId: string;
  /** In a superset, one for each loop. */
  seriesFormats: SeriesFormat[];
};

export type WorkoutBlock = {
  id: string;
  name: string;
  exercises: BlockExercise[];
  /** Seconds of rest after each exercise; in a superset, after each loop. */
  exerciseRecoveryTime?: number | null;
  /** The number of loops, see `isSuperset`. */
  supersetRepetition?: number | null;
};

export type Workout = {
  id: string;
  name: string;
  info?: string | null;
  pictureFileName?: string | null;
  videoLink?: string | null;
  /** In seconds. */
  duration?: number | null;
  calories?: number | null;
  /** 1 to 3. */
  difficulty?: number | null;
  tags: string[];
  blocks: WorkoutBlock[];
  clubId?: string | null;
  /** Only on the member's own workouts, which they may edit and delete. */
  athleteId?: string | null;
  /** On the member's own workouts and on those sent to them. */
  clientId?: string | null;
  createdByUser?: boolean | null;
  createdAt?: string | null;
  /** The address of a document that the club has attached. */
  pdf?: string | null;
  /** "premiumUser" marks a premium workout. */
  visibilityTag?: string | null;
};

export const workoutShape = {
  needs: ['id'],
  ids: ['id', 'clubId', 'athleteId', 'clientId'],
  optionalTexts: [
    'name',
    'info',
    'pictureFileName',
    'videoLink',
    'createdAt',
    'pdf',
    'visibilityTag',
  ],
  holds: {
    blocks: {
      optionalTexts: ['name'],
      holds: { exercises: { ...contentTexts, ids: ['id', 'exerciseId'] } },
    },
  },
} as const satisfies Shape<Workout>;

export type WorkoutSource = 'sent' | 'client' | 'club';

/** Sent by a coach, made by the member, or offered to the whole club. */
export function getWorkoutSource({ clientId, createdByUser }: Workout): WorkoutSource {
  if (!clientId) return 'club';
  return createdByUser ? 'client' : 'sent';
}

/** Fills in the names and lists that the type promises and the server may leave out. */
export const completeWorkout = <Sent extends Workout>(workout: Sent): Sent => ({
  ...workout,
  name: workout.name ?? '',
  tags: asList(workout.tags),
  blocks: asList(workout.blocks).map((block) => ({
    ...block,
    name: block.name ?? '',
    exercises: asList(block.exercises).map((exercise) => ({
      ...exercise,
      seriesFormats: asList(exercise.seriesFormats),
    })),
  })),
});

/** A block is a superset when it has a whole number of loops, at least two. */
export const isSuperset = <Block extends { supersetRepetition?: number | null }>(
  block: Block,
): block is Block & { supersetRepetition: number } =>
  Number.isInteger(block.supersetRepetition) && Number(block.supersetRepetition) > 1;

/** The exercise at a position of a workout or a report. Throws when there is none. */
export function getBlockExerciseAt<Entry>(
  { blocks }: { blocks: { exercises: Entry[] }[] },
  blockIndex: number,
  exerciseIndex: number,
): Entry {
  const block = blocks[blockIndex];
  if (!block) throw new Error('Invalid blocks index');
  const exercise = block.exercises[exerciseIndex];
  if (!exercise) throw new Error('Invalid exercise index');
  return exercise;
}

/** What the member can change of a workout besides its blocks. */
export const infoOf = ({ name, info, difficulty, duration, calories }: Workout) => ({
  name,
  info,
  difficulty,
  duration,
  calories,
});

export type WorkoutInfo = Partial<ReturnType<typeof infoOf>>;

/** The fields that are present change, and null clears one. */
export type WorkoutChanges = WorkoutInfo & { blocks?: WorkoutBlock[] };

type EmptyWorkout = { clubId: string; name: string; defaultBlockName: string };

/** The workouts of a club or, with `client`, the member's own and those sent to them. */
export function getWorkoutSearch(
  filter: { clubs?: string | null; client?: boolean; createdByUser?: boolean } = {},
  { limit = 5, sortDescending }: { limit?: number | false; sortDescending?: boolean } = {},
): RequestPair<Workout[]> {
  const { clubs, client, createdByUser } = filter;
  const path = apiPath('workout', {
    ...(client ? { client } : { clubs: clubs ?? false }),
    createdByUser,
    limit: limit || undefined,
    sortDescending: sortDescending || undefined,
  });
  return mapAnswer(queryList<Workout>(path, {}, workoutShape), (workouts) =>
    workouts.map(completeWorkout),
  );
}

export const getWorkout = (workoutId: string, options?: QueryOptions): RequestPair<Workout> =>
  mapAnswer(
    queryRecord<Workout>(apiPath('workout', workoutId, {}), {}, { ...workoutShape, ...options }),
    completeWorkout,
  );

/** How often the member has changed a workout, for what keeps showing some of them. */
export const workoutChanges = createSharedValue(0);

/** Counts a failed change too: its response may have been lost, not the request. */
export const countChange = <T>([answer, request]: RequestPair<T>): RequestPair<T> => [
  answer.finally(() => workoutChanges.set(workoutChanges.get() + 1)),
  request,
];

/** The workouts that the member has made. */
export const getOwnWorkouts = (): RequestPair<Workout[]> =>
  getWorkoutSearch({ client: true, createdByUser: true }, { limit: false });

const isEmpty = ({ blocks }: Workout) => blocks.length === 1 && blocks[0]?.exercises.length === 0;

/** Makes an empty workout of the member's own. An equal one from before is as good as a new one. */
export const createWorkout = (body: EmptyWorkout): ReadPair<{ id: string }> =>
  sendOnce<{ id: string }>(
    `workout ${body.clubId} ${body.name}`,
    () => countChange(queryRecord<{ id: string }>('workout', { method: 'POST', body }, withId)),
    () =>
      mapAnswer(getOwnWorkouts(), (workouts) =>
        workouts.find(
          (workout) =>
            workout.name === body.name && workout.clubId === body.clubId && isEmpty(workout),
        ),
      ),
  );

export const patchWorkout = (workoutId: string, body: WorkoutChanges): RequestPair<Response> =>
  countChange(query(apiPath('workout', workoutId), { method: 'PATCH', body }));

export const deleteWorkout = (workoutId: string): RequestPair<unknown> =>
  countChange(queryDeletion(apiPath('workout', workoutId)));

/** Resolves with the path of the downloaded file. */
export async function getWorkoutPdf(workoutId: string): Promise<string> {
  const file = await queryFile(apiPath('workout', workoutId, 'pdf'), { fileExtension: 'pdf' });
  return file.path;
}

export const getExerciceWorkout = (
  workoutId: string,
  blockIndex: number,
  exerciseIndex: number,
): RequestPair<BlockExercise> =>
  mapAnswer(getWorkout(workoutId), (workout) =>
    getBlockExerciseAt(workout, blockIndex, exerciseIndex),
  );
