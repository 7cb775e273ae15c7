/*
 * Draws the top of a workout's page: an image with the name and a few facts laid over its lower
 * part. The facts are turned into texts first and the empty ones dropped, so the row holds only
 * what is known. Whether an image source exists decides the height of the whole.
 */
import { StyleSheet, View } from 'react-native';
import { useThumbnailPictureVideo } from '@/app/media/useThumbnailPictureVideo';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { useTrainingData } from '@/stores/reference/useTrainingData';
import { ImagePlaceHolder } from '@/ui/pvl/pictures/ImagePlaceHolder';
import { PVLImageShadow } from '@/ui/pvl/pictures/PVLImageShadow';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';
import type { ShownWorkout } from './workoutIdentity';

type WorkoutPictureTitleProps = { workoutData: ShownWorkout; themeShade: PVLShade };

export function WorkoutPictureTitle({ workoutData, themeShade }: WorkoutPictureTitleProps) {
  const { localText } = useTranslation('WorkoutPictureTitle');
  const { TrainingDifficultyMap } = useTrainingData();
  const { name, pictureFileName, videoLink, duration, calories, difficulty } = workoutData;
  const [sources] = useThumbnailPictureVideo({ picture: pictureFileName, videoUrl: videoLink });
  // The duration is in seconds and rounds up to whole minutes: 600 gives 10, 601 gives 11. A
  // missing or zero duration or calorie count becomes an empty text, and an absent difficulty
  // looks up entry 0. The filter then drops whatever is empty or undefined.
  const facts = [
    duration ? fillPluralRules(localText.inMinutes, Math.ceil(duration / 60)) : '',
    calories ? fillString(localText.inCalories, calories) : '',
    TrainingDifficultyMap[difficulty ?? 0]?.name,
  ].filter(Boolean);

  // An empty list of sources selects the low style. Sources that are still undefined keep the tall
  // one, so the two cases must stay distinct.
  return (
    <PVLImageShadow
      imageSource={sources}
      fallbackImageElement={<ImagePlaceHolder hideIcon themeShade="s3" style={styles.blank} />}
      themeShade={themeShade}
      opacities={[0.15, 1]}
      style={sources?.length === 0 ? styles.low : styles.tall}
      containerStyle={styles.texts}
    >
      <PVLLabel empty tag="h4" themeShade={themeShade}>
        {name}
      </PVLLabel>
      <View style={styles.facts}>
        {facts.map((fact) => (
          <PVLLabel key={fact} themeShade={themeShade}>
            {fact}
          </PVLLabel>
        ))}
      </View>
    </PVLImageShadow>
  );
}

/**
 * These are minimum heights, so a long name or wrapped facts can still make the block grow.
 */
const styles = StyleSheet.create({
  tall: { minHeight: 376 },
  low: { minHeight: 192 },
  blank: { flex: 1, borderRadius: 0 },
  texts: {
    justifyContent: 'flex-end',
    gap: 4,
    paddingHorizontal: 16,
    paddingTop: 88,
    paddingBottom: 8,
  },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
});
