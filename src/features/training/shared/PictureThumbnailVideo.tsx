/*
 * Draws an exercise thumbnail that can start a video. The provider and URL go to videoOpener,
 * whose isPlayable decides both whether VideoThumbnail takes the press and whether the play badge
 * is drawn, so the two agree. The caller's children come after the badge inside the same picture.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { PictureThumbnail } from '@/ui/pvl/pictures/PictureThumbnail';
import { type VideoProvider, videoOpener } from '@/ui/pvl/pictures/videoOpener';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { VideoThumbnail } from '@/ui/shared/pictures/VideoThumbnail';

type PictureThumbnailVideoProps = ComponentProps<typeof PictureThumbnail> & {
  videoUrl?: string | null;
  provider?: VideoProvider | null;
};

/** An exercise's small picture. With a video it carries a badge, and a press plays it. */
export function PictureThumbnailVideo({
  videoUrl,
  provider,
  style,
  children,
  ...picture
}: PictureThumbnailVideoProps) {
  // Provider and URL may both be null or undefined, so this runs for exercises without a video
  // too.
  const { isPlayable, play } = videoOpener(provider, videoUrl);
  return (
    <VideoThumbnail isPlayable={isPlayable} onPlay={play} playMark={null}>
      <PictureThumbnail {...picture} style={[styles.centred, style]}>
        {isPlayable ? (
          <PVLViewSurface themeShade="o1">
            <PVLIcon name="play" size={24} themeShade="sb" />
          </PVLViewSurface>
        ) : null}
        {children}
      </PictureThumbnail>
    </VideoThumbnail>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
