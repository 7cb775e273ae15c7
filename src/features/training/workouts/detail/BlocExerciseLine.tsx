/*
 * Shows an exercise of a block as a row with its thumbnail, its name and a one-line preview of its
 * series. A press reports the exercise to the parent, which decides what happens next. The preview
 * is a component of its own that reads the training data and texts it needs.
 */
import { StyleSheet, View } from 'react-native';
import { getExerciseThumbnailSync } from '@/app/media/getExerciseThumbnail';
import { useTranslation } from '@/localization/LocalizationProvider';
import { measureSeparator } from '@/stores/reference/measureDisplay';
import { useTrainingData } from '@/stores/reference/useTrainingData';
import type { BlockExercise } from '@/stores/workout/workout';
import { PictureThumbnail } from '@/ui/pvl/pictures/PictureThumbnail';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useIsTextLarge } from '@/ui/shared/text/useIsTextLarge';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { previewSeries } from './previewSeries';

type BlocExerciseLineProps = {
  exercise: BlockExercise;
  exerciseIndex: number;
  /**
   * Gets the index as passed in by the parent, together with the id of the exercise within its
   * block.
   */
  onPress(exerciseIndex: number, blockExerciseId: string): void;
};

export function BlocExerciseLine({ exercise, exerciseIndex, onPress }: BlocExerciseLineProps) {
  // Large text gets a second line for the name, since fewer characters fit on one.
  const isTextLarge = useIsTextLarge();
  const uri = getExerciseThumbnailSync(exercise.pictureFileName, exercise.videoLink);
  return (
    <Touchable onPress={() => onPress(exerciseIndex, exercise.id)} style={styles.row}>
      <PictureThumbnail source={{ uri }} style={styles.picture} />
      <View style={styles.texts}>
        <PVLLabel tag="s1" numberOfLines={isTextLarge ? 2 : 1}>
          {exercise.name}
        </PVLLabel>
        <SeriesFormatPreview exercise={exercise} />
      </View>
    </Touchable>
  );
}

/**
 * previewSeries returns separate pieces, which are joined with measureSeparator into one string.
 * What does not fit on the single line is cut off.
 */
function SeriesFormatPreview({ exercise }: { exercise: BlockExercise }) {
  const { localText } = useTranslation('SeriesFormatPreview');
  const trainingData = useTrainingData();
  return (
    <PVLLabel tag="c1Mono" odd="t2" numberOfLines={1}>
      {previewSeries(exercise, trainingData, localText.commented).join(measureSeparator)}
    </PVLLabel>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 48, height: 48, borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
});
