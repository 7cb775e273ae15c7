import { type SeriesValues, trainingSeriesFormatFieldKeys } from '@/stores/reference/trainingData';
import type { ExerciseReportChanges } from '@/stores/training/exerciseApi';
import type {
  WorkoutReport,
  WorkoutReportBlock,
  WorkoutReportBlockDbFormat,
  WorkoutReportBlockExercise,
  WorkoutReportFields,
  WorkoutReportPatchOperation,
} from '@/stores/training/workoutReportApi';
import {
  changeItem,
  countDone,
  findBlock,
  findBlockExercise,
} from '../live-and-editor/blockLookups';

type Blocks = Pick<WorkoutReport, 'blocks'>;

/** A series, with the exercise and the block that hold it. */
export function findSeries({ blocks }: Blocks, exerciseReportId: string) {
  for (const block of blocks) {
    for (const entry of block.exercises) {
      const series = entry.exerciseReports.find(({ id }) => id === exerciseReportId);
      if (series) return { block, entry, series };
    }
  }
  return undefined;
}

/** The ticked series that a superset loses when its last loops are cut. */
export function countDoneInCutLoops(block: WorkoutReportBlock, repetition: number): number {
  const cut = (block.supersetRepetition ?? 0) - repetition;
  if (cut <= 0) return 0;
  return countDone(block.exercises.flatMap(({ exerciseReports }) => exerciseReports.slice(-cut)));
}

/** Only the series measures that are set and not 0. */
const cleanExerciseReportFormats = (format?: SeriesValues | null): SeriesValues =>
  Object.fromEntries(
    trainingSeriesFormatFieldKeys.flatMap((key) => (format?.[key] ? [[key, format[key]]] : [])),
  );

/** The values with which a new series or loop of the exercise starts. */
export const nextSeriesFormat = (entry?: WorkoutReportBlockExercise): SeriesValues =>
  cleanExerciseReportFormats(entry?.exerciseReports.at(-1)?.format);

/** The report after a tick, an untick or new values of one series. */
export function withSeriesChange(
  report: WorkoutReport,
  exerciseReportId: string,
  { reportDate, format }: ExerciseReportChanges,
): WorkoutReport {
  const found = findSeries(report, exerciseReportId);
  if (!found) return report;
  const exerciseReports = changeItem(found.entry.exerciseReports, exerciseReportId, (series) => ({
    ...series,
    ...(reportDate !== undefined && { reportDate, isDone: reportDate !== null }),
    ...(format && { format }),
  }));
  const blocks = changeItem(report.blocks, found.block.id, (block) => ({
    ...block,
    exercises: changeItem(block.exercises, found.entry.id, (one) => ({ ...one, exerciseReports })),
  }));
  return { ...report, blocks };
}

/** Whether the operation sets how many series each exercise of a superset has. */
export const changesLoops = ({ type, payload }: WorkoutReportPatchOperation): boolean =>
  type === 'blocks' && 'supersetRepetition' in payload.data;

/** Whether the operation adds or removes something. All others set values, or loops. */
export const changesParts = ({ type }: WorkoutReportPatchOperation): boolean => type.includes('+');

const hasAll = (entries: WorkoutReportBlockExercise[], exerciseIds: string[]): boolean =>
  exerciseIds.every((exerciseId) => entries.some(({ exercise }) => exercise.id === exerciseId));

/** Whether `report` has all that is added and `shown` lacks, or no longer has what is removed. */
export function isMade(
  { type, payload }: WorkoutReportPatchOperation,
  shown: WorkoutReport,
  report: WorkoutReport,
): boolean {
  switch (type) {
    case 'blocks+add':
      return report.blocks.some(
        ({ id, name, exercises }) =>
          name === payload.data.name &&
          hasAll(exercises, payload.data.exerciseIds) &&
          !findBlock(shown, id),
      );
    case 'blocks.exercises+add': {
      const entries = findBlock(report, payload.location.blockId)?.exercises ?? [];
      const added = entries.filter(({ id }) => !findBlockExercise(shown, id));
      return hasAll(added, payload.data.exerciseIds);
    }
    case 'blocks.exercises.exerciseReport+add':
      return !!findBlockExercise(
        report,
        payload.location.blockExerciseId,
      )?.entry.exerciseReports.some(({ id }) => !findSeries(shown, id));
    case 'blocks+remove':
      return !findBlock(report, payload.location.blockId);
    case 'blocks.exercises+remove':
      return !findBlockExercise(report, payload.location.blockExerciseId);
    case 'blocks.exercises.exerciseReport+remove':
      return !findSeries(report, payload.location.exerciseReportId);
    default:
      return false;
  }
}

/** What starts a planned session and restores a dropped one. A finished one keeps its start. */
export function startChanges(report: WorkoutReport, startDate: string): WorkoutReportFields[] {
  if (report.reportDate) return [];
  return [
    ...(report.startDate ? [] : [{ startDate }]),
    ...(report.deletionDate ? [{ startDate, deletionDate: null }] : []),
  ];
}

export const convertBlockToDbFormat = (block: WorkoutReportBlock): WorkoutReportBlockDbFormat => ({
  id: block.id,
  name: block.name,
  exerciseRecoveryTime: block.exerciseRecoveryTime,
  supersetRepetition: block.supersetRepetition,
  athleteComment: block.athleteComment,
  exercises: block.exercises.map(({ id, exercise, exerciseReports, athleteComment }) => ({
    id,
    exerciseId: exercise.id,
    name: exercise.name,
    exerciseReportIds: exerciseReports.map((series) => series.id),
    formatComment: exercise.formatComment || undefined,
    seriesRecoveryTime: exercise.seriesRecoveryTime || undefined,
    athleteComment: athleteComment || undefined,
  })),
});
