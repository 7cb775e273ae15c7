/*
 * Draws one touchable row: a picture or its placeholder, an optional play mark, and a name below.
 * It knows nothing of where the data comes from, so libraries and videos can share it. The caller
 * sets the play mark and the press handler independently.
 */
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { ImagePlaceHolder } from '@/ui/pvl/pictures/ImagePlaceHolder';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLTouchableSurface';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { ViewRatio } from '@/ui/shared/layout/ViewRatio';
import type { PictureSource } from '@/ui/shared/pictures/usePicture';
import { usePicture } from '@/ui/shared/pictures/usePicture';

type VideoLineProps = {
  name?: string | null;
  picture?: PictureSource | null;
  /** A video, as opposed to a library. */
  isPlayable?: boolean;
  /**
   * Without a handler the row is still drawn, but its touch surface is disabled.
   */
  onPress?: () => void;
};

/** The row of a library or of a video: its picture, and its name under it. */
export function VideoLine({ name, picture, isPlayable = false, onPress }: VideoLineProps) {
  const image = usePicture(picture);
  // The play mark comes after the image, so it is painted on top of it. The image fills the
  // surface, whose size follows from ViewRatio.
  return (
    <PVLTouchableSurface
      themeShade="s1"
      activeOpacity={0.7}
      disabled={!onPress}
      onPress={onPress}
      style={styles.row}
    >
      <ViewRatio>
        <PVLViewSurface themeShade="s2" style={styles.picture}>
          {image ? (
            <Image {...image} transition={150} style={StyleSheet.absoluteFill} />
          ) : (
            <ImagePlaceHolder />
          )}
          {isPlayable ? (
            <PVLViewSurface themeShade="o2" style={styles.play}>
              <PVLIcon name="play" size={24} themeShade="o2" />
            </PVLViewSurface>
          ) : null}
        </PVLViewSurface>
      </ViewRatio>
      <PVLLabel tag="s1">{name}</PVLLabel>
    </PVLTouchableSurface>
  );
}

/**
 * Hidden overflow clips the image to the rounded corners. The play mark is 24 + 2 × 8 = 40 wide,
 * so a radius of 20 makes it round.
 */
const styles = StyleSheet.create({
  row: { gap: 8, marginHorizontal: 16, marginBottom: 20 },
  picture: { flex: 1, borderRadius: 16, overflow: 'hidden' },
  play: { position: 'absolute', left: 12, bottom: 12, padding: 8, borderRadius: 20 },
});
