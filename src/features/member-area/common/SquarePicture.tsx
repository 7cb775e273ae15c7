/*
 * Shows a picture as a rounded square of a given width, or nothing when the picture hook yields
 * none.
 */
import { Image, type ImageStyle } from 'expo-image';
import { type StyleProp, StyleSheet } from 'react-native';
import { usePicture } from '@/ui/shared/pictures/usePicture';

type SquarePictureProps = { uri?: string | null; size: number; style?: StyleProp<ImageStyle> };

/** Takes no room when the address is missing or broken. */
export function SquarePicture({ uri, size, style }: SquarePictureProps) {
  const picture = usePicture(uri);
  if (!picture) return null;
  return <Image {...picture} style={[styles.picture, { width: size }, style]} />;
}

/**
 * The height follows the width, so a size of 120 in a parent 90 wide gives 90 by 90.
 */
const styles = StyleSheet.create({
  picture: { maxWidth: '100%', aspectRatio: 1, borderRadius: 8 },
});
