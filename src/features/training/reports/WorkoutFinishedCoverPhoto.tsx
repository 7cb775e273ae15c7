/*
 * Shows the cover of a workout report, or an invitation to add one, and lets the member replace or
 * delete it. A press opens the photo menu, the choice goes to save, and the parent learns the new
 * path only after the request has succeeded. The parent owns imagePath, so until then the earlier
 * cover stays in view under a progress pill.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { promiseOf } from '@/app/loading/pending';
import { useAction } from '@/app/loading/useAction';
import { usePhotoMenu } from '@/features/shared/usePhotoMenu';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { PickedPicture } from '@/platform/pickedPicture';
import {
  createWorkoutReportCover,
  deleteWorkoutReportCover,
} from '@/stores/training/workoutReportApi';
import { ProgressPill } from '@/ui/pvl/progress/PVLProgress';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { usePicture } from '@/ui/shared/pictures/usePicture';
import { showToast } from '@/ui/shared/toast/toast';
import { toastOnFailure } from '@/ui/shared/toast/toastOnFailure';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';

type CoverPhotoProps = {
  workoutReportId: string;
  mainClubId: string;
  imagePath: string | null;
  /** Called once the server has taken the change. */
  onImageChange: (path: string | null) => void;
};

export function WorkoutFinishedCoverPhoto({
  workoutReportId,
  mainClubId,
  imagePath,
  onImageChange,
}: CoverPhotoProps) {
  const { localText } = useTranslation('WorkoutFinishedCoverPhoto');
  const { palette } = useContextTheme();
  const picture = usePicture(imagePath);
  const choosePhoto = usePhotoMenu(localText, { size: 1080, frame: 'square' });
  // A count instead of a flag, because saves can overlap: with two running, the first to end
  // leaves 1 and the pill stays.
  const [runningSaves, setRunningSaves] = useState(0);
  const showError = () => void showToast(localText.error);

  // Null deletes the cover. The upload sends photo.src, while photo.path goes to the parent for
  // display. The last step runs after a success and after a handled failure alike, so the count
  // goes down in both cases.
  const save = (photo: PickedPicture | null) => {
    setRunningSaves((count) => count + 1);
    promiseOf(
      photo
        ? createWorkoutReportCover(workoutReportId, photo.src, photo.mime, mainClubId)
        : deleteWorkoutReportCover(workoutReportId, mainClubId),
    )
      .then(() => onImageChange(photo?.path ?? null), toastOnFailure(localText.error))
      .then(() => setRunningSaves((count) => count - 1));
  };
  // Deleting is offered only when there is a cover. A menu that ends without a choice shows the
  // error toast and sends nothing. The save is not awaited, so this action ends once the request
  // has started.
  const [edit] = useAction(async () => {
    const choice = await choosePhoto({ canDelete: Boolean(imagePath) });
    if (choice) save(choice === 'delete' ? null : choice);
    else showError();
  }, showError);

  return (
    <Touchable
      aria-label={picture ? localText.editCoverPhoto : undefined}
      aria-busy={runningSaves > 0}
      onPress={() => edit()}
      style={[
        styles.box,
        picture
          ? { backgroundColor: palette.s2.raw }
          : [styles.empty, { backgroundColor: palette.s1.raw, borderColor: palette.b1.raw }],
      ]}
    >
      {picture ? (
        <Image {...picture} contentFit="cover" style={StyleSheet.absoluteFill} />
      ) : (
        <>
          <PVLIcon name="camera-plus-outline" size={48} odd="t3" />
          <PVLLabel odd="t2">{localText.addCoverPhoto}</PVLLabel>
        </>
      )}
      {runningSaves > 0 ? (
        <View style={styles.progress}>
          <ProgressPill themeShadeBorder="b1" />
        </View>
      ) : null}
    </Touchable>
  );
}

/**
 * In this box a square picture keeps its full width, and about 56% of its height stays visible (1
 * / 1.78).
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    width: '100%',
    aspectRatio: 1.78,
    borderRadius: 12,
    overflow: 'hidden',
  },
  empty: { borderWidth: 2, borderStyle: 'dashed' },
  progress: { position: 'absolute', top: 12, right: 12 },
});
