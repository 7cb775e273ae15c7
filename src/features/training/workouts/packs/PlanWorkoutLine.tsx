/*
 * Draws one workout of a plan as a touchable row with a thumbnail, three lines of text and a
 * chevron. The row decides nothing about navigation: a press hands the whole slot back to the
 * caller, which knows where it leads.
 */
import { StyleSheet, View } from 'react-native';
import { useThumbnailPicture } from '@/app/media/useThumbnailPicture';
import { durationText } from '@/features/shared/training/durationText';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { PictureThumbnail } from '@/ui/pvl/pictures/PictureThumbnail';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLTouchableSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useIsTextLarge } from '@/ui/shared/text/useIsTextLarge';
import type { PlanSlot } from './packSections';

/**
 * The callback receives the item itself, so one function can serve many rows without a closure
 * made by the caller for each.
 */
type PlanWorkoutLineProps = { item: PlanSlot; onPress(item: PlanSlot): void };

/**
 * The slot's index is zero-based and 1 is added for the reader, so index 0 is shown as 1.
 */
export function PlanWorkoutLine({ item, onPress }: PlanWorkoutLineProps) {
  const { localText } = useTranslation('PlanWorkoutLine');
  // With large text the name may take two lines instead of one, while the number and the duration
  // stay on one.
  const isTextLarge = useIsTextLarge();
  const [picture] = useThumbnailPicture(item.pictureFileName, item.videoLink);
  return (
    <PVLTouchableSurface themeShade="s1" onPress={() => onPress(item)} style={styles.row}>
      <PictureThumbnail source={picture} placeHolderIconSize={40} style={styles.picture} />
      <View style={styles.texts}>
        <PVLLabel tag="o1" odd="t2" numberOfLines={1}>
          {fillString(localText.workoutIndex, item.workoutIndex + 1)}
        </PVLLabel>
        <PVLLabel tag="s1" numberOfLines={isTextLarge ? 2 : 1}>
          {item.name}
        </PVLLabel>
        <PVLLabel tag="c1" odd="t2" numberOfLines={1}>
          {durationText(localText.asMinutes, item.duration)}
        </PVLLabel>
      </View>
      <PVLIcon name="chevron-right" odd="t3" />
    </PVLTouchableSurface>
  );
}

/**
 * The texts take the width left between the picture and the chevron, so a long name is cut off
 * instead of pushing the chevron out of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  picture: { width: 88, height: 56, borderRadius: 8 },
  texts: { flex: 1 },
});
