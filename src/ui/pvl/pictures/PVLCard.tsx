/*
 * Draws a bordered card with a picture across its top and the children in a padded column below.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import type { PictureSource } from '@/ui/shared/pictures/usePicture';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';
import { PictureThumbnail } from './PictureThumbnail';

type PVLCardProps = {
  /**
   * Without one the thumbnail shows its placeholder at the same height, so the content doesn't
   * move.
   */
  imageSource?: PictureSource | null;
  imageHeight?: number;
  themeShade?: PVLShade;
  themeShadeBorder?: PVLShade;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function PVLCard({
  imageSource,
  imageHeight = 120,
  themeShade = 's1',
  themeShadeBorder = 'b1',
  style,
  children,
}: PVLCardProps) {
  return (
    <PVLViewSurface
      themeShade={themeShade}
      themeShadeBorder={themeShadeBorder}
      style={[styles.card, style]}
    >
      <PictureThumbnail source={imageSource} style={{ height: imageHeight }} />
      <View style={styles.content}>{children}</View>
    </PVLViewSurface>
  );
}

/**
 * The thumbnail has square corners of its own; `overflow` cuts it to the card's radius.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: 24 },
  content: { padding: 16, gap: 16 },
});
