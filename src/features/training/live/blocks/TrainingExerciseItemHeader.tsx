/*
 * Draws the top of an exercise's card for plain blocks and superset rounds alike. What it shows
 * comes from `itemData`, while its two buttons call functions of the context. History receives the
 * whole item; the actions receive just the entry's id and whether the card belongs to a superset.
 */
import { StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { useThumbnailPicture } from '@/app/media/useThumbnailPicture';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { WorkoutReportBlockExercise } from '@/stores/workout-report/workoutReport';
import { PVLButtonRound } from '@/ui/pvl/buttons/PVLButtonRound';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { PVLLabelCollapse } from '@/ui/pvl/text/PVLLabelCollapse';
import { PictureThumbnailVideo } from '../../shared/PictureThumbnailVideo';
import { TrainingRestTime } from '../../shared/series/TrainingRestTime';
import { useTrainingBlocks } from './TrainingBlocksContext';

/**
 * `isSuperset` does not change the drawing. It is only passed on to `displayExerciseActions`, and
 * counts as false when left out.
 */
type HeaderProps = { itemData: WorkoutReportBlockExercise; isSuperset?: boolean };

/** The top of an exercise's card: its picture, name, rest and buttons, then the coach's note. */
export function TrainingExerciseItemHeader({ itemData, isSuperset = false }: HeaderProps) {
  // Both buttons show just an icon, so their spoken labels are built from these titles.
  const historyTitle = useTranslation('ModalExerciseHistory').localText.title;
  const actionsTitle = useTranslation('ScreenReader').localText.actions;
  const { displayExerciseHistory, displayExerciseActions } = useTrainingBlocks();
  // This id is that of the block's entry. The new name keeps it from being mistaken for the id of
  // the exercise itself.
  const { id: blockExerciseId, exercise } = itemData;
  const [picture] = useThumbnailPicture(exercise.pictureFileName, exercise.videoLink);
  const [showHistory] = useAction(() => displayExerciseHistory(itemData));
  const [offerActions] = useAction(() => displayExerciseActions({ blockExerciseId, isSuperset }));
  // A missing name becomes an empty string, so that the labels never read "undefined" or "null".
  // The name is part of the labels because the same two buttons appear on each card: "History,
  // Squat" tells them apart.
  const name = exercise.name ?? '';
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <PictureThumbnailVideo
          source={picture}
          videoUrl={exercise.videoLink}
          provider={exercise.provider}
          themeShade="s4"
          style={styles.picture}
        />
        <View style={styles.body}>
          <PVLLabel empty tag="h6" numberOfLines={2}>
            {name}
          </PVLLabel>
          <TrainingRestTime duration={exercise.seriesRecoveryTime} />
        </View>
        <PVLButtonRound
          icon="history"
          themeShade="s2"
          aria-label={`${historyTitle}, ${name}`}
          onPress={() => showHistory()}
        />
        <PVLButtonRound
          icon="dots-horizontal"
          themeShade="s2"
          aria-label={`${actionsTitle}, ${name}`}
          onPress={() => offerActions()}
        />
      </View>
      <PVLLabelCollapse text={exercise.formatComment} />
    </View>
  );
}

/**
 * `body` takes the width that the picture and buttons leave, so a long name wraps to its second
 * line and does not push the buttons out of the row.
 */
const styles = StyleSheet.create({
  header: { gap: 8, padding: 12, paddingBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: { width: 56, height: 56, borderRadius: 8 },
  body: { flex: 1, gap: 2, paddingLeft: 4 },
});
