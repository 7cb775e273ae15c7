/*
 * Stacks what stands above the timeline on the detail screen: the run's pack, its next session and
 * the calendar widget. Each part gets the whole run and derives what it needs. The next session
 * may render nothing, and since the spacing is a gap, no empty space is left in its place.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { RunProps } from '../runFacts';
import { WorkoutPackReportWorkoutPackLine } from '../WorkoutPackReportWorkoutPackLine';
import { WorkoutPackReportCalendarWidget } from './WorkoutPackReportCalendarWidget';
import { WorkoutPackReportNextWorkout } from './WorkoutPackReportNextWorkout';

export const WorkoutPackReportHeader = ({ workoutPackReport }: RunProps) => (
  <View style={styles.column}>
    <WorkoutPackReportHeaderWorkoutPack workoutPackReport={workoutPackReport} />
    <WorkoutPackReportNextWorkout workoutPackReport={workoutPackReport} />
    <WorkoutPackReportCalendarWidget workoutPackReport={workoutPackReport} />
  </View>
);

/**
 * The flag makes the row open the pack; without it, the row would lead to the detail screen the
 * user is already on.
 */
function WorkoutPackReportHeaderWorkoutPack({ workoutPackReport }: RunProps) {
  const { localText } = useTranslation('WorkoutPackReportHeaderWorkoutPack');
  return (
    <View style={styles.pack}>
      <PVLLabel tag="o1" odd="t2">
        {localText.title}
      </PVLLabel>
      <WorkoutPackReportWorkoutPackLine
        workoutPackReport={workoutPackReport}
        navigateToWorkoutPack
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 24 }, pack: { gap: 8 } });
