import { StyleSheet, View } from 'react-native';
import { useFocusLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { getWorkoutPackReport } from '@/stores/workout-pack/workoutPackReportApi';
import { useLeaveScreen } from '@/ui/navigation/useLeaveScreen';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';
import type { RunProps } from '../runFacts';
import { WorkoutPackReportWorkouts } from '../timeline/WorkoutPackReportWorkouts';
import { WorkoutPackReportFinishedTitle } from './WorkoutPackReportFinishedTitle';
import { WorkoutPackReportResume } from './WorkoutPackReportResume';

export function WorkoutPackReportFinishedScreen({
  route,
}: ScreenProps<'WorkoutPackReportFinishedScreen'>) {
  const { workoutPackReportId } = route.params;
  // At each focus, since a session that was missed can still be performed from the timeline.
  const {
    value: run,
    error,
    reload,
  } = useFocusLoad(() => getWorkoutPackReport(workoutPackReportId), [workoutPackReportId], {
    retriesOffline: true,
  });
  return (
    <PVLScreen themeShade="s1">
      <WorkoutPackReportFinishedHeaderBar />
      {run ? (
        <WorkoutPackReportWorkouts
          workoutPackReport={run}
          ListHeaderComponent={<WorkoutPackReportFinishedHeader workoutPackReport={run} />}
        />
      ) : (
        <LoadState error={error} onRetry={reload} />
      )}
    </PVLScreen>
  );
}

function WorkoutPackReportFinishedHeaderBar() {
  const { localText } = useTranslation('WorkoutPackReportFinishedHeaderBar');
  const { close } = useLeaveScreen();
  return (
    <Touchable onPress={close} style={styles.quit}>
      <PVLLabel tag="b2">{localText.quit}</PVLLabel>
    </Touchable>
  );
}

const WorkoutPackReportFinishedHeader = ({ workoutPackReport }: RunProps) => (
  <View style={styles.header}>
    <WorkoutPackReportFinishedTitle workoutPackReport={workoutPackReport} />
    <WorkoutPackReportResume workoutPackReport={workoutPackReport} />
  </View>
);

const styles = StyleSheet.create({
  quit: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: 48, paddingHorizontal: 16 },
  header: { gap: 24 },
});
