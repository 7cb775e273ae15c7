/*
 * Shows the row of buttons under a workout's title and decides which of them apply. The visible
 * buttons depend on the workout's id and on whether it belongs to an athlete; the rarer actions
 * are gathered in a list that the last button opens as a menu. Each entry of that list carries its
 * own function, so the menu needs no further case distinction once a choice is made. Export is
 * offered only after the club's settings have been loaded and allow it.
 */
import { StyleSheet, View } from 'react-native';
import { mapAnswer } from '@/app/loading/pending';
import { useAction } from '@/app/loading/useAction';
import { useLoad } from '@/app/loading/useLoad';
import { openRoute } from '@/app/navigation/openRoute';
import { isRecord } from '@/app/validation';
import { useTranslation } from '@/localization/LocalizationProvider';
import { getClubsCustomView } from '@/stores/club/clubApi';
import { deleteWorkout, getWorkoutPdf } from '@/stores/training/workoutApi';
import { useLeaveScreen } from '@/ui/navigation/useLeaveScreen';
import { PVLActionBarButton } from '@/ui/pvl/buttons/PVLActionBarButton';
import { PVLActionBarButtonFavorite } from '@/ui/pvl/buttons/PVLActionBarButtonFavorite';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import type { ModalAction } from '@/ui/pvl/modal/PVLModalActions';
import { openPdfFile } from '@/ui/shared/links/openPdfFile';
import { openURL } from '@/ui/shared/links/openURL';
import { toastOnFailure } from '@/ui/shared/toast/toastOnFailure';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';
import { useTrainingFavorite } from '../shared/TrainingFavoriteButton';
import type { ShownWorkout } from './workoutIdentity';

export function WorkoutActionBar({ workoutData }: { workoutData: ShownWorkout }) {
  const { localText } = useTranslation('WorkoutActionBar');
  const { workoutId } = workoutData;
  // The hook is called here once, and the button for the menu is left out when no action applies,
  // so an empty menu cannot be opened.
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
 * A component of its own, because the favourites hook must not be called conditionally while the
 * button appears only for a workout with an id.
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

/**
 * A menu entry together with what it does, so that the chosen entry can be run directly.
 */
type WorkoutAction = ModalAction & { run(): Promise<unknown> };

/** The switch is that of the workout's club, which need not be the member's main club. */
const loadAllowsExport = (clubId: string) =>
  mapAnswer(getClubsCustomView(clubId), ([view]) => {
    // The map is checked before it is read, so a club without a view or without a map counts as
    // not allowing the export.
    const switches = view?.customViewMap;
    return isRecord(switches) && Boolean(switches.workoutDetailScreen0ExportPdfWorkout);
  });

/** What the member may do with a workout besides performing it. */
function useWorkoutActions({ workoutId, clubId, athleteId, pdf, isPlannedSession }: ShownWorkout) {
  const { localText } = useTranslation('WorkoutActionBar');
  const { displayActions, displayConfirm } = useContextModal();
  const { close } = useLeaveScreen();
  // A planned session gets no id here, which rules out export, editing and deletion at once. Its
  // attached document can still be opened.
  const id = isPlannedSession ? undefined : workoutId;
  // Without an id or a club nothing is requested. Until the answer is there the value is undefined
  // and the export entry stays out.
  const { value: allowsExport } = useLoad(
    () => (id && clubId ? loadAllowsExport(clubId) : null),
    [id, clubId],
  );

  // The request is sent only once the confirmation has been fulfilled; if that promise rejects,
  // the function ends before it.
  const confirmDeletion = async (ownId: string) => {
    await displayConfirm({
      iconName: 'delete-empty-outline',
      title: localText.confirmDeletionWorkoutTitle,
      text: localText.confirmDeletionWorkoutText,
      confirmLabel: localText.confirmDeletionWorkoutConfirm,
      confirmThemeShade: 'md',
    });
    // The screen closes only after a successful deletion. The message is the second argument of
    // the same call, so it answers a failed deletion but not an error from closing.
    await deleteWorkout(ownId)[0].then(close, toastOnFailure(localText.errorOnDelete));
  };

  const actions: WorkoutAction[] = [];
  if (id && allowsExport) {
    actions.push({
      title: localText.downloadWorkoutPdf,
      iconL: 'download-box',
      run: () => getWorkoutPdf(id).then(openPdfFile, toastOnFailure(localText.errorOnDownload)),
    });
  }
  if (pdf)
    actions.push({
      title: localText.downloadDocument,
      iconL: 'file-pdf-box',
      run: () => openURL(pdf),
    });
  // The same condition as for isOwn below, so the buttons for editing and deleting appear for the
  // same workouts.
  if (id && athleteId) {
    actions.push({
      title: localText.deleteWorkout,
      iconL: 'delete-circle',
      themeShade: 'sd',
      run: () => confirmDeletion(id),
    });
  }

  // The promise covers both the menu and the chosen action, so it settles only when that action
  // has finished.
  const [openMore, isBusy] = useAction(() =>
    displayActions({ actions }).then((action) => action.run()),
  );
  return { isOwn: Boolean(id && athleteId), hasMore: actions.length > 0, openMore, isBusy };
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 4 },
});
