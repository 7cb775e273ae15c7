import { newObjectId } from '@/app/http/newObjectId';
import type { SeriesFormat } from '@/stores/reference/trainingData';
import type {
  BlockExercise,
  Workout,
  WorkoutBlock,
  WorkoutInfo,
} from '@/stores/training/workoutApi';
import type { WorkoutReportBlock } from '@/stores/training/workoutReportApi';

/** An emptied description is cleared on the server too. */
export const cleanWorkoutData = (body: WorkoutInfo): WorkoutInfo => ({
  ...body,
  info: body.info || null,
});

export const getWorkoutBlockExerciseSeries = ({ blocks }: Workout, seriesId: string) =>
  blocks
    .flatMap(({ exercises }) => exercises)
    .flatMap(({ seriesFormats }) => seriesFormats)
    .find(({ id }) => id === seriesId);

export const mapExercises = (
  blocks: WorkoutBlock[],
  change: (exercises: BlockExercise[]) => BlockExercise[],
): WorkoutBlock[] => blocks.map((block) => ({ ...block, exercises: change(block.exercises) }));

export const mapSeries = (
  blocks: WorkoutBlock[],
  change: (series: SeriesFormat[]) => SeriesFormat[],
): WorkoutBlock[] =>
  mapExercises(blocks, (exercises) =>
    exercises.map((entry) => ({ ...entry, seriesFormats: change(entry.seriesFormats) })),
  );

/** Cuts the series, or adds copies of the last one. */
export const withSeriesCount = (entry: BlockExercise, count: number): BlockExercise => ({
  ...entry,
  seriesFormats: Array.from(
    { length: count },
    (_, index) =>
      entry.seriesFormats[index] ?? { ...entry.seriesFormats.at(-1), id: newObjectId() },
  ),
});

/** A series is edited by its id, which the server may leave out. */
export const withSeriesIds = (workout: Workout): Workout => ({
  ...workout,
  blocks: mapSeries(workout.blocks, (series) =>
    series.map((one) => (one.id ? one : { ...one, id: newObjectId() })),
  ),
});

/** A block in the form that the views share with the live workout. */
export const asShownBlock = (block: WorkoutBlock): WorkoutReportBlock => ({
  ...block,
  exercises: block.exercises.map((entry) => ({
    id: entry.id,
    exercise: { ...entry, id: entry.exerciseId },
    exerciseReports: entry.seriesFormats.map((format) => ({ id: format.id ?? '', format })),
  })),
});
