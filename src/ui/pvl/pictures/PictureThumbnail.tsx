/*
 * Shows a picture over a placeholder that is always rendered; once `usePicture` yields a picture,
 * only the placeholder's icon goes. The surface stays behind a picture that is still loading or
 * partly transparent, and the children are drawn on top of both.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type PictureSource, usePicture } from '@/ui/shared/pictures/usePicture';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';
import { ImagePlaceHolder } from './ImagePlaceHolder';

type PictureThumbnailProps = {
  source?: PictureSource | null;
  themeShade?: PVLShade;
  style?: StyleProp<ViewStyle>;
  /**
   * Left undefined, it takes the default of `ImagePlaceHolder`, 24, as the props are handed on
   * unchanged.
   */
  placeHolderIconSize?: number;
  placeHolderIconDecorated?: boolean;
  children?: ReactNode;
};

export function PictureThumbnail({
  source,
  themeShade,
  style,
  placeHolderIconSize,
  placeHolderIconDecorated,
  children,
}: PictureThumbnailProps) {
  const picture = usePicture(source);
  return (
    <View style={[styles.frame, style]}>
      <ImagePlaceHolder
        themeShade={themeShade}
        iconSize={placeHolderIconSize}
        decorated={placeHolderIconDecorated}
        hideIcon={picture !== undefined}
        style={StyleSheet.absoluteFill}
      />
      {picture && <Image {...picture} style={StyleSheet.absoluteFill} />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
