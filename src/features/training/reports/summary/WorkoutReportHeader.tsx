/*
 * Stacks the name of a report, as the heading of level one, over the line that reportDateLine
 * makes from the same report, with a small gap between them.
 */
import { StyleSheet, View } from 'react-native';
import type { WorkoutReport } from '@/stores/workout-report/workoutReport';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { reportDateLine } from '../reportDateLine';

export function WorkoutReportHeader({ workoutReport }: { workoutReport: WorkoutReport }) {
  return (
    <View style={styles.column}>
      <PVLLabel empty tag="h4" headingLevel={1}>
        {workoutReport.name}
      </PVLLabel>
      <PVLLabel empty odd="t2">
        {reportDateLine(workoutReport)}
      </PVLLabel>
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 4 } });
