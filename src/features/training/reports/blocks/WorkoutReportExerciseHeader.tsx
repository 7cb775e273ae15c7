/*
 * Draws an exercise's thumbnail and name, either as a plain row or as one that opens the
 * exercise's detail. Both elements are built once and then placed in one of three layouts: without
 * navigation, with the thumbnail beside the button, or with it inside.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useThumbnailPicture } from '@/app/media/useThumbnailPicture';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { WorkoutReportBlockExercise } from '@/stores/workout-report/workoutReport';
import { videoOpener } from '@/ui/pvl/pictures/videoOpener';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { PictureThumbnailVideo } from '../../shared/PictureThumbnailVideo';
import type { BlockItemProps } from './BlockItemProps';

/**
 * The caller's style is applied last and can override the header's padding; the superset card uses
 * it to add space below.
 */
export function WorkoutReportExerciseHeader({
  blockData: { workoutReportId },
  itemData: { id: blockExerciseId, exercise },
  disableNavigation = false,
  style,
}: BlockItemProps<WorkoutReportBlockExercise> & { style?: StyleProp<ViewStyle> }) {
  const { titleDetail } = useTranslation('ExerciseStack').localText;
  const [picture] = useThumbnailPicture(exercise.pictureFileName, exercise.videoLink);
  const thumbnail = (
    <PictureThumbnailVideo
      source={picture}
      videoUrl={exercise.videoLink}
      provider={exercise.provider}
      themeShade="s4"
      style={styles.picture}
    />
  );
  const name = (
    <PVLLabel tag="s2" flex={1} numberOfLines={2}>
      {exercise.name}
    </PVLLabel>
  );

  // This return has to stay below the hooks, which must run in the same order on every render.
  if (disableNavigation) {
    return (
      <View style={[styles.row, styles.header, style]}>
        {thumbnail}
        {name}
      </View>
    );
  }

  // A thumbnail that plays is a button itself, so it stands beside the row's button.
  const { isPlayable } = videoOpener(exercise.provider, exercise.videoLink);
  // The detail is addressed by the report and the entry in it, so the route gets no id of the
  // exercise itself.
  const openDetail = () =>
    openRoute('ExerciseDetailScreen', {
      workoutReportExercise: { workoutReportId, blockExerciseId },
    });
  // The two tests on isPlayable are opposites, so the thumbnail appears exactly once. Inside the
  // button, a press on a still picture opens the detail too.
  return (
    <View style={[styles.row, styles.header, style]}>
      {isPlayable ? thumbnail : null}
      <Touchable
        aria-label={exercise.name ? undefined : titleDetail}
        style={[styles.row, styles.button]}
        onPress={openDetail}
      >
        {isPlayable ? null : thumbnail}
        {name}
        <PVLIcon name="information-outline" odd="t2" />
      </Touchable>
    </View>
  );
}

/**
 * The stretch overrides the centring of the outer row, so the button is as high as a thumbnail
 * beside it and not just as high as its text.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  header: { paddingTop: 12, paddingHorizontal: 12 },
  button: { flex: 1, alignSelf: 'stretch' },
  picture: { width: 56, height: 56, borderRadius: 8 },
});
