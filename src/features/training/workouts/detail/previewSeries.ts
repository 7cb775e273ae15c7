import { buildDisplayLabel, buildSeriesDisplayValue } from '@/stores/reference/measureDisplay';
import type { TrainingData } from '@/stores/reference/trainingData';
import type { BlockExercise } from '@/stores/workout/workout';

/** Sums up what the coach planned. A note that has no room on the line is only announced. */
export function previewSeries(
  { seriesFormats, formatComment }: Pick<BlockExercise, 'seriesFormats' | 'formatComment'>,
  trainingData: TrainingData,
  commented: string,
): string[] {
  const parts = buildSeriesDisplayValue(seriesFormats[0], trainingData);
  if (seriesFormats.length > 1) {
    parts.unshift(
      buildDisplayLabel(seriesFormats.length, trainingData.TrainingReportFieldMap.seriesCount),
    );
  }
  if (formatComment) parts.push(parts.length <= 1 ? formatComment : commented);
  return parts;
}
