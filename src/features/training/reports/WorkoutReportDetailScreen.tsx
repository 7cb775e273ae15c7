import { StyleSheet } from 'react-native';
import { readAfterSaves } from '@/app/loading/requestTurns';
import { useFocusLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { getWorkoutReport } from '@/stores/workout-report/workoutReportApi';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLLoaderWrapper';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { WorkoutReportBody } from './WorkoutReportBody';

export function WorkoutReportDetailScreen({ route }: ScreenProps<'WorkoutReportDetailScreen'>) {
  const { workoutReportId } = route.params;
  const { value, error, isLoading, reload } = useFocusLoad(
    // The live workout may just have been left in the middle of a save.
    () => readAfterSaves(workoutReportId, getWorkoutReport),
    [workoutReportId],
    { retriesOffline: true },
  );
  return (
    <PVLScreen themeShade="s1">
      {value ? (
        <PVLLoaderWrapper isLoading={isLoading} style={styles.fill}>
          <WorkoutReportBody key={value.id} workoutReport={value} />
        </PVLLoaderWrapper>
      ) : (
        <LoadState error={error} onRetry={reload} />
      )}
    </PVLScreen>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
