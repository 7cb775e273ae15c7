/*
 * Draws one background choice of the share picture as a small square radio button. The parent owns
 * the selection and is only told of a press.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { type PictureSource, usePicture } from '@/ui/shared/pictures/usePicture';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';

type BackgroundButtonProps = {
  image: PictureSource;
  label: string;
  backgroundColorFilter: string;
  isSelected: boolean;
  onPress(): void;
};

/** A background's thumbnail, over the club's colour as on the picture. */
export function WorkoutShareBackgroundImageFilterButton({
  image,
  label,
  backgroundColorFilter,
  isSelected,
  onPress,
}: BackgroundButtonProps) {
  const { s1 } = useContextTheme().palette;
  // Until there is a picture to draw, the thumbnail shows just its background colour.
  const picture = usePicture(image);
  // The border is transparent, not absent, when unselected, so selecting a button does not shift
  // its content.
  const borderColor = isSelected ? s1.on : 'transparent';
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      aria-label={label}
      onPress={() => onPress()}
      style={[styles.button, { backgroundColor: s1.raw, borderColor }]}
    >
      <View style={[styles.thumbnail, { backgroundColor: backgroundColorFilter }]}>
        {picture ? <Image {...picture} contentFit="cover" style={StyleSheet.absoluteFill} /> : null}
      </View>
    </Touchable>
  );
}

/**
 * Border and padding on both sides leave 48 - 5 - 4 = 39 for the thumbnail. Its hidden overflow
 * clips the absolutely placed image to the rounded corners.
 */
const styles = StyleSheet.create({
  button: { width: 48, height: 48, padding: 2, borderWidth: 2.5, borderRadius: 6 },
  thumbnail: { flex: 1, borderRadius: 3.5, overflow: 'hidden' },
});
