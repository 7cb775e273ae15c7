/*
 * Draws one report as a pressable row with its picture, date line and name. A press hands only the
 * report's id to the detail route, not the item itself.
 */
import { StyleSheet, View } from 'react-native';
import { useThumbnailPicture } from '@/app/media/useThumbnailPicture';
import { openRoute } from '@/app/navigation/openRoute';
import type { WorkoutReport } from '@/stores/workout-report/workoutReport';
import { PictureThumbnail } from '@/ui/pvl/pictures/PictureThumbnail';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useIsTextLarge } from '@/ui/shared/text/useIsTextLarge';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { reportDateLine } from '../reportDateLine';

export function WorkoutReportLine({ item }: { item: WorkoutReport }) {
  // The limit holds for the date and the name separately, so a row has at most two lines of text,
  // or four when the text is large.
  const lines = useIsTextLarge() ? 2 : 1;
  const [picture] = useThumbnailPicture(item.pictureFileName, item.videoLink);
  return (
    <Touchable
      style={styles.row}
      onPress={() => openRoute('WorkoutReportDetailScreen', { workoutReportId: item.id })}
    >
      <PictureThumbnail source={picture} placeHolderIconSize={40} style={styles.picture} />
      <View style={styles.texts}>
        <PVLLabel empty odd="t2" numberOfLines={lines}>
          {reportDateLine(item)}
        </PVLLabel>
        <PVLLabel empty tag="s2" numberOfLines={lines}>
          {item.name}
        </PVLLabel>
      </View>
      <PVLIcon name="chevron-right" size={24} odd="t2" />
    </Touchable>
  );
}

/**
 * In a row 360 wide, the paddings take 24, the picture 104 and an icon of 24 the rest of the fixed
 * part, which leaves 208 for the texts.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 6,
    paddingLeft: 16,
    paddingRight: 8,
  },
  picture: { width: 104, height: 64, borderRadius: 4 },
  texts: { flex: 1, gap: 2, paddingLeft: 12 },
});
