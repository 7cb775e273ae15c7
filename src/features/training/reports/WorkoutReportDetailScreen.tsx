/*
 * Shows the workout report named by the route. The load yields a value and a loading flag, and the
 * screen chooses between the report body and LoadState by whether there is a value. The edit
 * button exported beside it needs nothing but a report id, which it passes on to the
 * WorkoutPerformScreen route.
 */
import { StyleSheet } from 'react-native';
import { readAfterSaves } from '@/app/loading/requestTurns';
import { useFocusLoad } from '@/app/loading/useLoad';
import { openRoute } from '@/app/navigation/openRoute';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { getWorkoutReport } from '@/stores/training/workoutReportApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLProgress';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { WorkoutReportBody } from './WorkoutReportBody';

export function WorkoutReportDetailScreen({ route }: ScreenProps<'WorkoutReportDetailScreen'>) {
  const { workoutReportId } = route.params;
  const load = useFocusLoad(
    // The live workout may just have been left in the middle of a save.
    () => readAfterSaves(workoutReportId, getWorkoutReport),
    [workoutReportId],
    { retriesOffline: true },
  );
  const { value, isLoading } = load;
  // The value is tested before the loading flag, so a reload that still holds a value keeps the
  // body mounted inside the loader wrapper. The key remounts the body when a report with another
  // id arrives, so state kept inside it does not carry over.
  return (
    <PVLScreen themeShade="s1">
      {value ? (
        <PVLLoaderWrapper isLoading={isLoading} style={styles.fill}>
          <WorkoutReportBody key={value.id} workoutReport={value} />
        </PVLLoaderWrapper>
      ) : (
        <LoadState load={load} />
      )}
    </PVLScreen>
  );
}

/** Reopens a report in the live workout. */
export function WorkoutReportEditButton({ workoutReportId }: { workoutReportId: string }) {
  const { localText } = useTranslation('WorkoutReportDetailScreen');
  return (
    <PVLButton
      tag="t"
      iconL="clipboard-edit-outline"
      title={localText.editWorkoutReport}
      onPress={() => openRoute('WorkoutPerformScreen', { workoutReportId })}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
