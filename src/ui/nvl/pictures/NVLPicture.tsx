import { Image } from 'expo-image';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type PictureSource, usePicture } from '@/ui/shared/pictures/usePicture';
import { colorMerge } from '@/ui/theme/colors';
import { useNVLTheme } from '@/ui/theme/NVLThemeProvider';

type NVLPictureProps = {
  source?: PictureSource | null;
  /** White text stands on it, which needs a dark ground where the picture is transparent. */
  isUnderText?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A decorative picture that fills its box. Until it loads, or if it never does, a tint stands in. */
export function NVLPicture({ source, isUnderText = false, style }: NVLPictureProps) {
  const picture = usePicture(source);
  const { palette } = useNVLTheme();
  const [loadedKey, setLoadedKey] = useState<string | null>();
  const hasLoaded = picture !== undefined && picture.recyclingKey === loadedKey;
  // Dark in both modes, so it would also show as a dirty edge around a bright picture.
  const tint = { backgroundColor: colorMerge(palette.c1.raw, '#3a3a3a', 0.3) };
  return (
    <View style={[styles.box, (isUnderText || !hasLoaded) && tint, style]}>
      {picture ? (
        <Image
          {...picture}
          onLoad={() => setLoadedKey(picture.recyclingKey)}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
