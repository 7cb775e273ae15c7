import { StyleSheet, View } from 'react-native';
import { isNetworkError } from '@/app/http/QueryManager';
import { useFocusLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { getWorkoutReport } from '@/stores/workout-report/workoutReportApi';
import { PVLLoadFailure } from '@/ui/pvl/lists/PVLLoadFailure';
import { LoadProgress } from '@/ui/pvl/progress/LoadProgress';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLLoaderWrapper';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { WorkoutReportBody } from './WorkoutReportBody';

export function WorkoutReportDetailScreen({ route }: ScreenProps<'WorkoutReportDetailScreen'>) {
  const { workoutReportId } = route.params;
  const { value, error, isLoading, reload } = useFocusLoad(
    () => getWorkoutReport(workoutReportId),
    [workoutReportId],
    { retriesOffline: true },
  );
  const isOffline = isNetworkError(error);
  return (
    <PVLScreen themeShade="s1">
      {value ? (
        <PVLLoaderWrapper isLoading={isLoading} style={styles.fill}>
          <WorkoutReportBody key={value.id} workoutReport={value} />
        </PVLLoaderWrapper>
      ) : error && !isOffline ? (
        <View style={styles.failure}>
          <PVLLoadFailure onRetry={reload} />
        </View>
      ) : (
        <LoadProgress isOffline={isOffline} />
      )}
    </PVLScreen>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  failure: { flex: 1, justifyContent: 'center' },
});
