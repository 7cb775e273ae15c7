import { Image } from 'expo-image';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type PictureSource, usePicture } from '@/ui/shared/pictures/usePicture';
import { colorMerge } from '@/ui/theme/colors';
import { useContextTheme } from '@/ui/theme/NVLThemeProvider';

type NVLPictureProps = { source?: PictureSource | null; style?: StyleProp<ViewStyle> };

/** A decorative picture that fills its box. Until it loads, or if it never does, a tint stands in. */
export function NVLPicture({ source, style }: NVLPictureProps) {
  const picture = usePicture(source);
  const { palette } = useContextTheme();
  // Dark in both modes: white text may stand on it.
  const backgroundColor = colorMerge(palette.c1.raw, '#3a3a3a', 0.3);
  return (
    <View style={[styles.box, { backgroundColor }, style]}>
      {picture ? <Image {...picture} style={StyleSheet.absoluteFill} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
