/*
 * Draws one pack as a touchable card: the picture on top, then name, description, duration and
 * difficulty. The card holds no state of its own; the pack comes in as item and goes back out
 * unchanged through onPress when the card is pressed.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getURLPicturePath } from '@/app/media/getURLPicturePath';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useTrainingData } from '@/stores/reference/useTrainingData';
import type { WorkoutPack } from '@/stores/workout-pack/workoutPackApi';
import { PictureThumbnail } from '@/ui/pvl/pictures/PictureThumbnail';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLTouchableSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { PVLLabelOverlay } from '@/ui/pvl/text/PVLLabelOverlay';

type WorkoutPackLineProps = {
  item: WorkoutPack;
  /**
   * Receives the pack itself, so a list can hand the same function to all its cards instead of
   * making one for each.
   */
  onPress(item: WorkoutPack): void;
  style?: StyleProp<ViewStyle>;
};

/**
 * The caller's style comes after styles.card and therefore wins where both set the same property.
 * A null difficulty is looked up as 0; if the map has no entry for the number, the optional
 * chaining leaves that label without text instead of throwing.
 */
export function WorkoutPackLine({ item, onPress, style }: WorkoutPackLineProps) {
  const { localText } = useTranslation('WorkoutPackLine');
  const { TrainingDifficultyMap } = useTrainingData();
  return (
    <PVLTouchableSurface
      themeShade="s1"
      themeShadeBorder="b1"
      onPress={() => onPress(item)}
      style={[styles.card, style]}
    >
      <PictureThumbnail
        source={{ uri: getURLPicturePath(item.pictureFileName || null) }}
        themeShade="s3"
        placeHolderIconSize={64}
        placeHolderIconDecorated
        style={styles.picture}
      >
        {item.isPremium ? <PVLLabelOverlay text={localText.premium} /> : null}
      </PictureThumbnail>
      <View style={styles.texts}>
        <PVLLabel tag="h6" headingLevel={null} numberOfLines={2}>
          {item.name}
        </PVLLabel>
        <PVLLabel empty tag="c1" odd="t2" numberOfLines={2}>
          {item.description}
        </PVLLabel>
        <View style={styles.facts}>
          <PVLLabel tag="s1">{fillPluralRules(localText.weekDuration, item.weekDuration)}</PVLLabel>
          <PVLLabel empty tag="s1" odd="t2">
            {TrainingDifficultyMap[item.difficulty ?? 0]?.name}
          </PVLLabel>
        </View>
      </View>
    </PVLTouchableSurface>
  );
}

/**
 * The card needs overflow hidden because the picture reaches its edges and would otherwise cover
 * the rounded corners.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 24, overflow: 'hidden' },
  picture: { height: 208, alignItems: 'flex-start', justifyContent: 'flex-end', padding: 16 },
  texts: { gap: 4, padding: 16 },
  facts: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, marginTop: 8 },
});
