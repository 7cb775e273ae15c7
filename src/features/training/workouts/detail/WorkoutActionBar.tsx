/*
 * Offers the actions for the workout on show as a centred row of buttons. useWorkoutActions
 * decides whether the member may edit it and whether there is a further menu, and the bar leaves
 * out the buttons that do not apply. Only the button to the reports shows in every case.
 */
import { StyleSheet, View } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLActionBarButton } from '@/ui/pvl/buttons/PVLActionBarButton';
import { PVLActionBarButtonFavorite } from '@/ui/pvl/buttons/PVLActionBarButtonFavorite';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';
import { useTrainingFavorite } from '../../shared/useTrainingFavorite';
import { useWorkoutActions } from './useWorkoutActions';
import type { ShownWorkout } from './workoutIdentity';

export function WorkoutActionBar({ workoutData }: { workoutData: ShownWorkout }) {
  const { localText } = useTranslation('WorkoutActionBar');
  // May be missing; the favorite and edit buttons, which both need an id, are then left out.
  const { workoutId } = workoutData;
  // `isBusy` shows as loading on the button that opens the menu, so that button stands for the
  // progress of these actions.
  const { isOwn, hasMore, openMore, isBusy } = useWorkoutActions(workoutData);
  return (
    <View style={styles.row}>
      {workoutId ? <CourseFavoriteActionButtonBar workoutId={workoutId} themeShade="s2" /> : null}
      <PVLActionBarButton
        themeShade="s2"
        icon="history"
        title={localText.myReport}
        onPress={() => openRoute('WorkoutReportListScreen')}
      />
      {isOwn && workoutId ? (
        <PVLActionBarButton
          themeShade="s2"
          icon="pencil-outline"
          title={localText.editWorkout}
          onPress={() => openRoute('WorkoutEditorScreen', { workoutId })}
        />
      ) : null}
      {hasMore ? (
        <PVLActionBarButton
          themeShade="s2"
          icon="dots-horizontal"
          title={localText.more}
          loading={isBusy}
          onPress={() => openMore()}
        />
      ) : null}
    </View>
  );
}

/**
 * A separate component because hooks cannot be called under a condition: useTrainingFavorite runs
 * only when there is a workoutId and this is rendered.
 */
function CourseFavoriteActionButtonBar({
  workoutId,
  themeShade,
}: {
  workoutId: string;
  themeShade: PVLShade;
}) {
  return (
    <PVLActionBarButtonFavorite
      {...useTrainingFavorite('workout')}
      itemId={workoutId}
      themeShade={themeShade}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 4 },
});
