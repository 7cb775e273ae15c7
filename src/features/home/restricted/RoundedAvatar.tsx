/*
 * Draws a picture clipped to a circle, with a placeholder in its place whenever usePicture yields
 * nothing for the given address.
 */
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { RoundedAvatarPlaceholder } from '@/features/account/profile/RoundedAvatarPlaceholder';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { usePicture } from '@/ui/shared/pictures/usePicture';

export function RoundedAvatar({ imageUri }: { imageUri?: string | null }) {
  const picture = usePicture(imageUri);
  return (
    <PVLViewSurface themeShade="s3" themeShadeBorder="b1" style={styles.circle}>
      {picture ? (
        <Image {...picture} style={StyleSheet.absoluteFill} />
      ) : (
        <RoundedAvatarPlaceholder />
      )}
    </PVLViewSurface>
  );
}

/**
 * The radius is half of the 40 point side, which turns the square into a circle; without the
 * hidden overflow the absolutely filled image would show its corners.
 */
const styles = StyleSheet.create({
  circle: { width: 40, height: 40, borderRadius: 20, overflow: 'hidden' },
});
