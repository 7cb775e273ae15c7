/*
 * Stacks a picture of fixed height above a padded block with a title and an optional subtitle, all
 * on one pressable surface. The texts stand below the picture, so they take the surface shade and
 * need none of the white styling used on pictures.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NVLPicture } from '@/ui/nvl/pictures/NVLPicture';
import { NVLTouchableSurface } from '@/ui/nvl/surfaces/NVLSurface';
import type { PictureSource } from '@/ui/shared/pictures/usePicture';
import { TileText, tileStyles } from './TileText';

type NVLButtonSplitImageProps = {
  imageSource?: PictureSource | null;
  title?: string | null;
  subTitle?: string | null;
  onPress?: () => void;
  /** Of each of the two texts. */
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
};

/** A tile with a banner above its texts. */
export function NVLButtonSplitImage({
  imageSource,
  title,
  subTitle,
  onPress,
  numberOfLines,
  style,
}: NVLButtonSplitImageProps) {
  return (
    <NVLTouchableSurface onPress={onPress} style={[styles.tile, style]}>
      <NVLPicture source={imageSource} style={styles.picture} />
      <View style={styles.texts}>
        <TileText
          themeShade="surface"
          numberOfLines={numberOfLines}
          style={[tileStyles.title, styles.title]}
        >
          {title}
        </TileText>
        {subTitle ? (
          <TileText themeShade="surface" numberOfLines={numberOfLines} style={tileStyles.subTitle}>
            {subTitle}
          </TileText>
        ) : null}
      </View>
    </NVLTouchableSurface>
  );
}

/**
 * The title's 12 follows the shared 14 in the style list and wins. TileText measures with the
 * merged style, so an uppercase word of 8 letters counts as 8 * 12 * 0.8 = 76.8 wide.
 */
const styles = StyleSheet.create({
  tile: { flex: 1, overflow: 'hidden' },
  picture: { height: 72 },
  texts: { paddingHorizontal: 16, paddingVertical: 12 },
  title: { fontSize: 12 },
});
