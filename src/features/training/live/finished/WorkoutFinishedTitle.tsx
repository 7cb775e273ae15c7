/*
 * Shows a glowing flag, the workout's name and its report date as the heading of the finished
 * report.
 */
import { StyleSheet, View } from 'react-native';
import { DateUtils } from '@/localization/DateUtils';
import type { WorkoutReport } from '@/stores/workout-report/workoutReport';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';

export function WorkoutFinishedTitle({ workoutReport }: { workoutReport: WorkoutReport }) {
  const { palette } = useContextTheme();
  // Without a `reportDate` the second label is still drawn, but empty.
  const { name, reportDate } = workoutReport;
  return (
    <View style={styles.column}>
      <View style={styles.flag}>
        <View style={[styles.glow, { boxShadow: `0px 0px 60px 30px ${palette.ms.raw}` }]} />
        <PVLIcon name="flag-checkered" size={56} themeShadeAlt="ms" />
      </View>
      <PVLLabel empty tag="h4" headingLevel={1} textAlign="center">
        {name}
      </PVLLabel>
      <PVLLabel empty odd="t2" textAlign="center">
        {reportDate ? DateUtils.format(reportDate, 'LL') : ''}
      </PVLLabel>
    </View>
  );
}

/**
 * `glow` has no size of its own, so only its shadow is seen, with 60 of blur and 30 of spread.
 * Being absolute, it takes no room from the icon, and `flag` centres it behind.
 */
const styles = StyleSheet.create({
  column: {
    alignItems: 'center',
    gap: 4,
    paddingTop: 56,
    paddingBottom: 16,
    paddingHorizontal: 16,
  },
  flag: { alignItems: 'center', justifyContent: 'center', marginBottom: 20 },
  glow: { position: 'absolute', width: 0, height: 0 },
});
