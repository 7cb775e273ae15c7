/*
 * Shows a finished run: a quit button, then a title and a summary on top of the same timeline that
 * the detail screen uses. The run is loaded by the id in the route, and the header parts receive
 * it from here and do not load it themselves.
 */
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useLeaveScreen } from '@/ui/navigation/useLeaveScreen';
import { HeaderTextButton } from '@/ui/pvl/buttons/HeaderTextButton';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import type { RunProps } from '../runFacts';
import { WorkoutPackReportWorkouts } from '../timeline/WorkoutPackReportWorkouts';
import { useRun } from '../useRun';
import { WorkoutPackReportFinishedTitle } from './WorkoutPackReportFinishedTitle';
import { WorkoutPackReportResume } from './WorkoutPackReportResume';

export function WorkoutPackReportFinishedScreen({
  route,
}: ScreenProps<'WorkoutPackReportFinishedScreen'>) {
  const { workoutPackReportId } = route.params;
  const { value: run, error, reload } = useRun(workoutPackReportId);
  // The bar stands outside the condition, so the user can leave while the run is loading or after
  // loading has failed. As on the detail screen, the error is only shown while there is no run.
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
  return <HeaderTextButton title={localText.quit} onPress={close} style={styles.quit} />;
}

/**
 * Passed to the list as its header, so the title and summary scroll away with the weeks, unlike
 * the quit bar above the list.
 */
const WorkoutPackReportFinishedHeader = ({ workoutPackReport }: RunProps) => (
  <View style={styles.header}>
    <WorkoutPackReportFinishedTitle workoutPackReport={workoutPackReport} />
    <WorkoutPackReportResume workoutPackReport={workoutPackReport} />
  </View>
);

const styles = StyleSheet.create({
  quit: { alignSelf: 'flex-end' },
  header: { gap: 24 },
});
