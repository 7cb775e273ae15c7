/*
 * Draws one series as a line with an optional numbered bullet, the value cells and a check icon.
 * The done and the planned format go through seriesCells, and each resulting cell supplies a label
 * and a SeriesDifference. Whether the series is done settles one shade, which the surface, labels,
 * differences and icon share.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useTrainingData } from '@/stores/reference/trainingData';
import type { ExerciseReport } from '@/stores/training/exerciseApi';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';
import { ExerciseSeriesBullet } from '../shared/series/ExerciseSeriesBullet';
import { SeriesDifference } from '../shared/series/SeriesDifference';
import { seriesCells } from '../shared/series/seriesTexts';

type SeriesFormatProps = {
  /** With it, the line starts with the series' number. */
  index?: number;
  exerciseReport?: ExerciseReport;
  /** Of a series that was not done. */
  themeShade?: PVLShade;
};

/** One series: the values done, each with its gap to the planned one. */
export function WorkoutReportExerciseSeriesFormat({
  index,
  exerciseReport,
  themeShade = 's2',
}: SeriesFormatProps) {
  const { localText } = useTranslation('TrainingData');
  const planned = exerciseReport?.formatOrigin;
  // A report without a format of its own falls back to the planned one, so both arguments are then
  // the same and the line shows the plan.
  const cells = seriesCells(exerciseReport?.format ?? planned, planned, useTrainingData());
  const isDone = Boolean(exerciseReport?.isDone);
  // Done wins over the caller's shade: with themeShade 's1' a done series still gets
  // 'training.seriesDone'.
  const shade = isDone ? 'training.seriesDone' : themeShade;
  // The index is compared with undefined because 0 is a valid index that a truthiness test would
  // drop. The check icon is rendered in both states, so the cells keep their width when a series
  // becomes done.
  return (
    <PVLViewSurface accessible themeShade={shade} style={styles.line}>
      {index === undefined ? null : <ExerciseSeriesBullet index={index} isDone={isDone} />}
      <View style={styles.cells}>
        {cells.length === 0 ? (
          <PVLLabel tag="s1" themeShade={shade} odd="t2" textAlign="center">
            {localText.noSeriesFormat}
          </PVLLabel>
        ) : null}
        {cells.map((cell) => (
          <View key={cell.key} style={styles.cell}>
            <PVLLabel tag="s1" themeShade={shade} numberOfLines={1}>
              {cell.text}
            </PVLLabel>
            <SeriesDifference cell={cell} ground={shade} />
          </View>
        ))}
      </View>
      <PVLIcon
        name="check"
        aria-label={isDone ? localText.seriesDone : undefined}
        themeShade={shade}
        odd={isDone ? 't1' : 't0'}
      />
    </PVLViewSurface>
  );
}

/**
 * Three cells at 30% take 90% of the width plus two gaps of 4, while a fourth would need 120% and
 * wraps to the next row.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 0,
  },
  cells: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 4 },
  // The least width keeps the values of several lines in columns.
  cell: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: '30%',
  },
});
