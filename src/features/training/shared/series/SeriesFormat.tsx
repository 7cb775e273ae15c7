/*
 * Turns the values of one set into a single line of text, using the training reference data.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import { buildSeriesDisplayValue, measureSeparator } from '@/stores/reference/measureDisplay';
import type { SeriesValues } from '@/stores/reference/trainingData';
import { useTrainingData } from '@/stores/reference/useTrainingData';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

/** The values of one set on a line. */
export function SeriesFormat({ seriesFormat }: { seriesFormat?: SeriesValues | null }) {
  const { localText } = useTranslation('TrainingData');
  const trainingData = useTrainingData();
  // A missing set draws nothing, unlike a set that is there but yields no values: its join is
  // empty and falls back to the noSeriesFormat text.
  if (!seriesFormat) return null;
  const values = buildSeriesDisplayValue(seriesFormat, trainingData);
  return (
    <PVLLabel tag="c1Mono" odd="t2">
      {values.join(measureSeparator) || localText.noSeriesFormat}
    </PVLLabel>
  );
}
