/*
 * Shows a picture with a play mark over it and opens the matching player when pressed.
 * `videoOpener` decides from the provider and the address whether there is anything to play and
 * which route that takes.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import type { PictureSource } from '@/ui/shared/pictures/usePicture';
import { VideoThumbnail } from '@/ui/shared/pictures/VideoThumbnail';
import { PictureThumbnail } from './PictureThumbnail';
import { type VideoProvider, videoOpener } from './videoOpener';

type PVLVideoThumbnailProps = {
  /** One picture in one or more sizes. Nothing is rendered without one. */
  pictures?: Extract<PictureSource, readonly unknown[]> | null;
  videoUrl?: string | null;
  provider?: VideoProvider | null;
  disabled?: boolean;
  onVideoOpen?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function PVLVideoThumbnail({
  pictures,
  videoUrl,
  provider,
  disabled = false,
  onVideoOpen,
  style,
}: PVLVideoThumbnailProps) {
  // Allowed here because no hook is called in this component; a hook added later has to stand
  // above this line.
  if (!pictures?.length) return null;

  const { isPlayable, play } = videoOpener(provider, videoUrl);
  // The player is opened first, so `onVideoOpen` isn't called if that throws.
  const open = () => {
    play();
    onVideoOpen?.();
  };
  return (
    <VideoThumbnail
      isPlayable={isPlayable && !disabled}
      onPlay={open}
      style={[styles.frame, style]}
      playMark={
        <>
          <PVLIcon name="circle" size={47} themeShade="sw" style={styles.mark} />
          <PVLIcon name="play-circle" size={48} themeShade="sb" style={styles.mark} />
        </>
      }
    >
      <PictureThumbnail source={pictures} style={StyleSheet.absoluteFill} />
    </VideoThumbnail>
  );
}

/**
 * Both marks are absolute so that they lie on top of each other. The lower circle is 1 smaller,
 * which hides its edge behind the play icon.
 */
const styles = StyleSheet.create({
  frame: {
    height: 160,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 24,
  },
  mark: { position: 'absolute' },
});
