/*
 * Draws the head picture of a class from a picture or a video address, shaded, with the children
 * at its foot. One hook turns the addresses into sources, a second turns those into an image, and
 * without an image the coloured surface remains.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useThumbnailPictureVideo } from '@/app/media/useThumbnailPictureVideo';
import { PVLShadowInside } from '@/ui/pvl/pictures/PVLShadowInside';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { usePicture } from '@/ui/shared/pictures/usePicture';

type CourseThumbnailProps = {
  picture?: string | null;
  videoUrl?: string | null;
  children?: ReactNode;
};

const shadeOpacities = [0, 0.05, 0.85];

/** The picture at the head of a class, with its children laid over its foot. */
export function CourseThumbnail({ picture, videoUrl, children }: CourseThumbnailProps) {
  const [sources] = useThumbnailPictureVideo({ picture, videoUrl });
  const image = usePicture(sources);
  // An empty source list lowers the minimum height to 192. Undefined sources keep 320, as does a
  // filled list, so the head doesn't start small and then grow.
  return (
    <PVLViewSurface
      themeShade="c1"
      style={[styles.block, { minHeight: sources?.length === 0 ? 192 : 320 }]}
    >
      <PVLShadowInside opacities={shadeOpacities} style={StyleSheet.absoluteFill}>
        {image ? <Image {...image} style={StyleSheet.absoluteFill} /> : null}
      </PVLShadowInside>
      {children}
    </PVLViewSurface>
  );
}

const styles = StyleSheet.create({
  block: { justifyContent: 'flex-end', borderRadius: 0, paddingTop: 56 },
});
