/*
 * Draws the head of a finished run: a chequered flag over a soft halo, the run's name as the page
 * heading, and its start and finish dates joined by an arrow. It keeps no state, and takes its
 * facts from the report and its halo colour from the theme.
 */
import { StyleSheet, View } from 'react-native';
import { DateUtils } from '@/localization/DateUtils';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { addAlpha } from '@/ui/theme/colors';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import type { RunProps } from '../runFacts';

export function WorkoutPackReportFinishedTitle({ workoutPackReport: run }: RunProps) {
  const { palette } = useContextTheme();
  // At 0.35 opacity, the one colour serves both the dot and its shadow.
  const glow = addAlpha(palette.ms.raw, 0.35);
  return (
    <View style={styles.column}>
      <View style={styles.flag}>
        <View
          style={[styles.glow, { backgroundColor: glow, boxShadow: `0 0 60px 30px ${glow}` }]}
        />
        <PVLIcon name="flag-checkered" size={56} themeShadeAlt="ms" />
      </View>
      <PVLLabel tag="h4" headingLevel={1} textAlign="center">
        {run.name}
      </PVLLabel>
      <View style={styles.dates}>
        <PVLLabel odd="t2">{DateUtils.format(run.startedAt, 'LL')}</PVLLabel>
        <PVLIcon name="arrow-right" size={16} odd="t2" />
        <PVLLabel odd="t2">{DateUtils.format(run.finishedAt ?? null, 'LL')}</PVLLabel>
      </View>
    </View>
  );
}

/**
 * The halo is the shadow of a 2-point dot; being absolute, the dot takes no room and the flag
 * stays centred.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 8 },
  flag: { alignItems: 'center', justifyContent: 'center', marginTop: 44, marginBottom: 16 },
  glow: { position: 'absolute', width: 2, height: 2, borderRadius: 1 },
  dates: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 8,
  },
});
