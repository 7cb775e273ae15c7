/*
 * Shows a card with a translated title and text and a picture of an adviser. The layout depends on
 * the member's text size: side by side normally, stacked when the text is large.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { usePicture } from '@/ui/shared/pictures/usePicture';
import { useIsTextLarge } from '@/ui/shared/text/useIsTextLarge';
import adviser from '../../../../assets/images/RestrictedArea/Adviser.png';

export function RestrictedAreaNotice() {
  const { localText } = useTranslation('RestrictedAreaNotice');
  const picture = usePicture(adviser);
  // Large text needs the full width. When isRow is false, the style array holds false, which React
  // Native ignores, and the default column direction applies.
  const isRow = !useIsTextLarge();
  return (
    <PVLViewSurface style={[styles.notice, isRow && styles.row]}>
      <View style={styles.texts}>
        <PVLLabel tag="s1" headingLevel={1}>
          {localText.title}
        </PVLLabel>
        <PVLLabel tag="c1" odd="t2">
          {localText.body}
        </PVLLabel>
      </View>
      <Image {...picture} contentFit="contain" style={styles.picture} />
    </PVLViewSurface>
  );
}

/**
 * The texts may shrink, so they wrap beside the picture. The picture takes half of the width up to
 * 200, and its height follows from the ratio: 200 / 1.12 is about 179.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  notice: { alignItems: 'center', gap: 8, padding: 16, borderRadius: 24 },
  texts: { flexGrow: 1, flexShrink: 1, gap: 8 },
  picture: { width: '50%', maxWidth: 200, aspectRatio: 1.12 },
});
