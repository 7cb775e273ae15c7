/*
 * Shows one workout as a pressable row with its thumbnail, origin, duration and name, and formats
 * durations for the workout carousel too. The origin text goes from getWorkoutSource through
 * originKeys to a translation. The row opens nothing itself: it hands its item to the caller's
 * onPress.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useThumbnailPicture } from '@/app/media/getExerciseThumbnail';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { getWorkoutSource, type Workout } from '@/stores/training/workoutApi';
import { PictureThumbnail } from '@/ui/pvl/pictures/PictureThumbnail';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { PVLLabelOverlay } from '@/ui/pvl/text/PVLLabelOverlay';
import { useIsTextLarge } from '@/ui/shared/text/useTextGrowth';

type WorkoutLineProps = {
  item: Workout;
  /**
   * Receives the item, so a list can pass one function to all its rows instead of a closure for
   * each.
   */
  onPress: (item: Workout) => void;
  /**
   * Applied after the row's own style, so it wins where both set a property.
   */
  style?: StyleProp<ViewStyle>;
};

/**
 * Maps each workout source to its translation key. The literal types let the compiler check both
 * lookups, so a new source needs an entry here and a text.
 */
const originKeys = {
  club: 'statusClub',
  client: 'statusPersonalWorkout',
  sent: 'statusShareWorkout',
} as const;

/**
 * Calls durationText, a constant declared further down, which works because the call happens at
 * render, after the module has loaded. A part of a minute counts as a whole one: 61 seconds give
 * 2, 60 give 1, and a missing duration gives 0.
 */
export function WorkoutLine({ item, onPress, style }: WorkoutLineProps) {
  const { localText } = useTranslation('WorkoutLine');
  const isTextLarge = useIsTextLarge();
  // A workout may lack a picture file name, so its video link goes along as well.
  const [picture] = useThumbnailPicture(item.pictureFileName, item.videoLink);
  return (
    <PVLTouchableSurface themeShade="s1" onPress={() => onPress(item)} style={[styles.row, style]}>
      <PictureThumbnail source={picture} placeHolderIconSize={40} style={styles.picture}>
        {item.visibilityTag === 'premiumUser' ? (
          <PVLLabelOverlay text={localText.premium} style={styles.premium} />
        ) : null}
      </PictureThumbnail>
      <View style={styles.texts}>
        <View style={styles.facts}>
          <PVLLabel tag="c1" odd="t2" numberOfLines={isTextLarge ? 2 : 1}>
            {localText[originKeys[getWorkoutSource(item)]]}
          </PVLLabel>
          <PVLLabel tag="c1" odd="t2" numberOfLines={1}>
            {durationText(localText.asMinutes, item.duration)}
          </PVLLabel>
        </View>
        <PVLLabel tag="s1" numberOfLines={2}>
          {item.name}
        </PVLLabel>
      </View>
      <PVLIcon name="chevron-right" odd="t3" />
    </PVLTouchableSurface>
  );
}

/** A workout's duration in minutes, rounded up. */
export const durationText = (asMinutes: string, seconds: number | null | undefined): string =>
  fillString(asMinutes, Math.ceil((seconds ?? 0) / 60));

/**
 * The facts wrap, so a long origin text pushes the duration onto the next line instead of
 * squeezing it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, borderRadius: 0 },
  picture: { width: 144, height: 88, borderRadius: 8 },
  premium: { position: 'absolute', right: 8, bottom: 5 },
  texts: { flex: 1, gap: 4 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
});
