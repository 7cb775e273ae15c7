/*
 * Draws a pressable picture tile with an icon, two lines of text and a chevron along its lower
 * edge. The picture component holds this content as its children, and the touchable around it
 * makes the whole tile one target.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PVLImageShadow } from '@/ui/pvl/pictures/PVLImageShadow';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';

type PVLButtonImageProps = {
  /**
   * Handed on as it is, null included, so PVLImageShadow decides what a missing picture looks
   * like.
   */
  imageUrl?: string | null;
  aspectRatio?: number;
  hideShadow?: boolean;
  iconName?: string;
  title?: string;
  /**
   * Stands above the title, in smaller type.
   */
  surTitle?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function PVLButtonImage({
  imageUrl,
  aspectRatio,
  hideShadow,
  iconName,
  title,
  surTitle,
  onPress,
  style,
}: PVLButtonImageProps) {
  return (
    <Touchable onPress={onPress} style={[styles.tile, style]}>
      <PVLImageShadow
        imageSource={{ uri: imageUrl }}
        aspectRatio={aspectRatio}
        hideShadow={hideShadow}
        containerStyle={styles.front}
      >
        <View style={styles.row}>
          <View style={styles.texts}>
            {iconName && <PVLIcon name={iconName} size={28} themeShade="sb" />}
            <PVLLabel empty tag="b1" themeShade="sb">
              {surTitle}
            </PVLLabel>
            <PVLLabel empty tag="h6" headingLevel={null} themeShade="sb">
              {title}
            </PVLLabel>
          </View>
          <PVLIcon name="chevron-right" odd="t2" themeShade="sb" />
        </View>
      </PVLImageShadow>
    </Touchable>
  );
}

/**
 * The tile clips the picture to its rounded corners. The texts take all the free width, which
 * pushes the chevron to the far end, and both are aligned at the bottom.
 */
const styles = StyleSheet.create({
  tile: { overflow: 'hidden', borderRadius: 24 },
  front: { justifyContent: 'flex-end' },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, padding: 16 },
  texts: { flex: 1 },
});
