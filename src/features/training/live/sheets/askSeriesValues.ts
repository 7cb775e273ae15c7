import type { SeriesValues } from '@/stores/reference/trainingData';
import type { ExerciseReportModalsHandle } from '../../shared/set-editor/ExerciseReportModals';

/** Opens the values sheet on a series. A null measure is left out, or the sheet would fill it. */
export function askSeriesValues(
  sheet: ExerciseReportModalsHandle,
  values: SeriesValues | null | undefined,
): Promise<SeriesValues> {
  const fields = Object.entries(values ?? {}).map(([key, value]) => ({ key, value }));
  return sheet.displayExerciseReport({ fields: fields.filter(({ value }) => value != null) });
}
