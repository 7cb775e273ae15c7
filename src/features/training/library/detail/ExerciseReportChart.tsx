/*
 * Draws how one measure of an exercise develops over a chosen number of days. The measure follows
 * from the sets themselves, and the points from the sets, the measure and the window, so both are
 * worked out on each render and only the window is state. With too few points an invitation to add
 * a set takes the chart's place. That invitation reads the exercise's context, so the chart has to
 * stay inside its provider.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import type { ExerciseReportDataType } from '@/features/training/shared/sets/reportList';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useTrainingData } from '@/stores/reference/trainingData';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLTabButtons } from '@/ui/pvl/buttons/PVLTabButtons';
import { PVLBezierLineChart } from '@/ui/pvl/charts/PVLBezierLineChart';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useContextExerciseDetail } from './ExerciseDetailProvider';
import { getChartedMeasure, getChartPoints } from './exerciseProgress';

type ExerciseReportChartProps = {
  exerciseReportData: ExerciseReportDataType;
  style?: StyleProp<ViewStyle>;
};

/**
 * Named because it is also the window chosen at first and the one with its own date format.
 */
const week = 7;
/**
 * The order must match the translated filterOptions, which are paired by index: the third label
 * names the window of 90 days. A window without a label gets an empty one.
 */
const windowsInDays = [week, 30, 90, 365];

/** The member's progress on an exercise. */
export function ExerciseReportChart({ exerciseReportData, style }: ExerciseReportChartProps) {
  const { localText } = useTranslation('ExerciseReportChart');
  const { TrainingReportFieldMap } = useTrainingData();
  const [windowInDays, setWindowInDays] = useState(week);

  const measure = getChartedMeasure(exerciseReportData);
  const dateFormat = windowInDays === week ? localText.dateFormatWeek : localText.dateFormatOther;
  // Can hold fewer points than there are sets, because those outside the window are left out. A
  // member with many old sets may thus still see the invitation in a short window.
  const points = getChartPoints(exerciseReportData, measure, windowInDays, dateFormat);

  // A line needs two points, so a single set leads to the invitation as well. The unit and the
  // colour both follow the charted measure.
  return (
    <View style={[styles.block, style]}>
      <PVLTabButtons
        options={windowsInDays.map((value, index) => ({
          value,
          label: localText.filterOptions[index] ?? '',
        }))}
        initialValue={week}
        onValueChange={(days) => setWindowInDays(days)}
      />
      {points.length > 1 ? (
        <PVLBezierLineChart
          data={points}
          yAxisSuffix={` ${TrainingReportFieldMap[measure].unitLabel}`}
          themeShade={`training.${measure}`}
        />
      ) : (
        <Invitation />
      )}
    </View>
  );
}

function Invitation() {
  const { localText } = useTranslation('ExerciseReportChart');
  // Tracks its own run, so this button shows as busy when it was pressed itself, not when another
  // add button was.
  const [add, isAdding] = useAction(useContextExerciseDetail().addExerciseReport);
  return (
    <View style={styles.invitation}>
      <PVLIcon name="triangle-wave" size={24} odd="t2" />
      <PVLLabel odd="t2" textAlign="center">
        {localText.emptyLabel}
      </PVLLabel>
      <PVLButton tag="t" title={localText.addReport} loading={isAdding} onPress={() => add()} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 16 },
  // As high as the chart, so that nothing jumps when the window changes.
  invitation: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 200,
    paddingHorizontal: 24,
  },
});
