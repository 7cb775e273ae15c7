/*
 * Shows the still picture of a video, with a play mark when the video can be played in the app. A
 * hook works out the picture's sources and whether the video is an embedded one; pressing then
 * opens the player's route.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useThumbnailPictureVideo } from '@/app/media/getExerciseThumbnail';
import { openRoute } from '@/app/navigation/openRoute';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { ViewRatio } from '@/ui/shared/layout/ViewRatio';
import { VideoThumbnail } from '@/ui/shared/pictures/VideoThumbnail';
import { NVLPicture } from './NVLPicture';
import { ShadowInside } from './ShadowInside';

type NVLVideoThumbnailProps = {
  picture?: string | null;
  videoUrl?: string | null;
  /** The player's title. */
  name?: string | null;
  /**
   * Takes away the playing only: the picture still shows.
   */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function NVLVideoThumbnail({
  picture,
  videoUrl,
  name,
  disabled = false,
  style,
}: NVLVideoThumbnailProps) {
  const [sources, isEmbed] = useThumbnailPictureVideo({ picture, videoUrl });
  // Covers both a missing and an empty list, so no empty frame is left behind.
  if (!sources?.length) return null;

  const play = () => {
    // A null name is passed on as `undefined`, as if it had been left out.
    if (videoUrl) openRoute('EmbedVideoPlayerScreen', { url: videoUrl, title: name ?? undefined });
  };
  return (
    <VideoThumbnail
      isPlayable={isEmbed && !disabled}
      onPlay={play}
      playMark={<NVLIcon name="play" size={40} color="#ffffff" style={styles.mark} />}
      style={style}
    >
      <ViewRatio>
        <ShadowInside style={StyleSheet.absoluteFill}>
          <NVLPicture source={sources} style={styles.picture} />
        </ShadowInside>
      </ViewRatio>
    </VideoThumbnail>
  );
}

/**
 * The white mark sits in a lower corner, where `ShadowInside` is darkest.
 */
const styles = StyleSheet.create({
  picture: { flex: 1, borderRadius: 8 },
  mark: { position: 'absolute', right: 8, bottom: 8 },
});
