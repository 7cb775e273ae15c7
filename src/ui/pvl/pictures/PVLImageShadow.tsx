import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ViewRatio } from '@/ui/shared/layout/ViewRatio';
import { type PictureSource, usePicture } from '@/ui/shared/pictures/usePicture';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { ImagePlaceHolder } from './ImagePlaceHolder';
import { PVLShadowInside, type PVLShadowInsideProps } from './PVLShadowInside';

type PVLImageShadowProps = Pick<
  PVLShadowInsideProps,
  'styleGradient' | 'direction' | 'opacities' | 'themeShade'
> & {
  imageSource?: PictureSource | null;
  /** Shown where there is no picture, or only a broken address. */
  fallbackImageElement?: ReactNode;
  /** Without it the picture takes the room that its parent has. */
  aspectRatio?: number;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  hideShadow?: boolean;
  children?: ReactNode;
};

export function PVLImageShadow({
  imageSource,
  fallbackImageElement,
  aspectRatio = -1,
  style,
  containerStyle,
  hideShadow = false,
  children,
  ...shadow
}: PVLImageShadowProps) {
  const picture = usePicture(imageSource);
  const { modeTheme } = useContextTheme();
  // Dark in both modes, like the shade over a picture: the texts on it are white.
  const placeHolder = <ImagePlaceHolder themeShade={modeTheme === 'dark' ? 's2' : 'sb'} />;
  return (
    <ViewRatio aspectRatio={aspectRatio} style={[styles.frame, style]}>
      <PVLShadowInside {...shadow} hide={hideShadow} style={StyleSheet.absoluteFill}>
        {picture ? (
          <Image {...picture} style={styles.picture} />
        ) : (
          (fallbackImageElement ?? placeHolder)
        )}
      </PVLShadowInside>
      <View style={[styles.front, containerStyle]}>{children}</View>
    </ViewRatio>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  front: { flexGrow: 1 },
});
