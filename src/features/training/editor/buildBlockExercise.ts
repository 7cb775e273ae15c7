import { newObjectId } from '@/app/http/newObjectId';
import { trainingSeriesFormatFieldKeys } from '@/stores/reference/trainingData';
import type { Exercise } from '@/stores/training/exerciseApi';
import type { BlockExercise } from '@/stores/training/workoutApi';
import { getReportList } from '../shared/sets/reportList';

const copiedFields = ['name', 'instruction', 'info', 'videoLink', 'pictureFileName'] as const;

/**
 * An exercise of the library as a block holds it, or null when the library lacks it. Its series
 * hold 1 for each measure that the member logged last time, or else that it logs by default.
 */
export async function buildBlockExercise(
  exercises: Exercise[],
  exerciseId: string,
  seriesCount = 1,
): Promise<BlockExercise | null> {
  const exercise = exercises.find(({ id }) => id === exerciseId);
  if (!exercise) return null;
  const [latest] = await getReportList(exerciseId)[0];
  const source = latest?.format ?? exercise.reportFields;
  const measures = trainingSeriesFormatFieldKeys.filter((key) => source?.[key]);
  const template = Object.fromEntries(measures.map((key) => [key, 1]));
  const copied = copiedFields.filter((key) => exercise[key]).map((key) => [key, exercise[key]]);
  return {
    id: newObjectId(),
    exerciseId,
    ...Object.fromEntries(copied),
    seriesFormats: Array.from({ length: seriesCount }, () => ({ ...template, id: newObjectId() })),
  };
}
