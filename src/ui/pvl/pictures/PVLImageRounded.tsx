/*
 * Shows a picture inside a circle, or a placeholder with an icon half as wide as the circle when
 * `usePicture` yields nothing.
 */
import { Image } from 'expo-image';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type PictureSource, usePicture } from '@/ui/shared/pictures/usePicture';
import { ImagePlaceHolder } from './ImagePlaceHolder';

type PVLImageRoundedProps = {
  source?: PictureSource | null;
  size?: number;
  style?: StyleProp<ViewStyle>;
};

export function PVLImageRounded({ source, size = 56, style }: PVLImageRoundedProps) {
  const picture = usePicture(source);
  return (
    <View style={[styles.circle, { width: size, height: size, borderRadius: size }, style]}>
      {picture ? (
        <Image {...picture} contentFit="contain" style={StyleSheet.absoluteFill} />
      ) : (
        <ImagePlaceHolder iconSize={size / 2} />
      )}
    </View>
  );
}

/**
 * The radius equals the full size, which rounds the box completely; without clipping, the
 * picture's corners would stick out.
 */
const styles = StyleSheet.create({ circle: { overflow: 'hidden' } });
