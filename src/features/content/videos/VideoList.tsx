/*
 * Shows videos as rows of a recycling list and opens the player for the one pressed. VideoRow
 * chooses the link and the picture of a video and passes plain props to VideoLine, which can thus
 * draw libraries as well. The row and the empty state are exported for screens that build their
 * own layout.
 */
import { Image } from 'expo-image';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { dismissKeyboard } from '@/platform/keyboard';
import type { VideoLibraryVideo } from '@/stores/content/videoLibraryApi';
import { ImagePlaceHolder } from '@/ui/pvl/pictures/ImagePlaceHolder';
import { PVLTouchableSurface, PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { ViewRatio } from '@/ui/shared/layout/ViewRatio';
import { RecyclingList } from '@/ui/shared/lists/RecyclingList';
import { type PictureSource, usePicture } from '@/ui/shared/pictures/usePicture';
import emptyList from '../../../../assets/images/emptyList.jpeg';

export function VideoList({
  videos,
  empty,
}: {
  videos: VideoLibraryVideo[];
  /**
   * Shown in place of the rows when there are no videos. If it is left out, the list stays blank.
   */
  empty?: ReactElement;
}) {
  // With "handled", a tap on a row works while the keyboard is open instead of only closing it.
  // Dragging the list does close it.
  return (
    <RecyclingList
      data={videos}
      keyboardShouldPersistTaps="handled"
      onScrollBeginDrag={dismissKeyboard}
      contentContainerStyle={styles.content}
      renderItem={({ item }) => <VideoRow video={item} />}
      ListEmptyComponent={empty}
    />
  );
}

function VideoRow({ video }: { video: VideoLibraryVideo }) {
  // The HLS link is preferred. Using || rather than ?? also skips empty strings: an HLS link of ""
  // with a videoLink gives the videoLink, and two empty links give undefined.
  const videoUrl = video.videoHlsLink || video.videoLink || undefined;
  const play = () =>
    openRoute('IntegratedVideoPlayerScreen', {
      provider: { name: 'vimeo', videoName: video.name, videoUrl },
    });
  // A video without a link keeps its row but gets neither play mark nor handler, so the player is
  // never opened from here without a URL. The picture falls back in the same way, from the HD one
  // to the plain one.
  return (
    <VideoLine
      name={video.name}
      picture={video.pictureHd || video.pictureLink}
      isPlayable={Boolean(videoUrl)}
      onPress={videoUrl ? play : undefined}
    />
  );
}

type VideoLineProps = {
  name?: string | null;
  picture?: PictureSource | null;
  /** A video, as opposed to a library. */
  isPlayable?: boolean;
  onPress?: () => void;
};

/** The row of a library or of a video: its picture, and its name under it. */
export function VideoLine({ name, picture, isPlayable = false, onPress }: VideoLineProps) {
  // The result is spread into Image as its props, and a falsy result brings up the placeholder
  // instead.
  const image = usePicture(picture);
  // The surface is disabled when there is no handler, so the row gives no touch feedback that
  // leads nowhere.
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
 * Takes its text from the caller, because a missing library and a library without videos are
 * worded differently.
 */
export function NoVideos({ text }: { text: string }) {
  return (
    <View style={styles.nothing}>
      <Image source={emptyList} accessibilityLabel="" style={styles.emptyPicture} />
      <PVLLabel tag="s1" odd="t2" textAlign="center">
        {text}
      </PVLLabel>
    </View>
  );
}

/**
 * The rows bring their own side margins, so the content adds only space at the top.
 */
const styles = StyleSheet.create({
  content: { paddingTop: 16 },
  row: { gap: 8, marginHorizontal: 16, marginBottom: 20 },
  picture: { flex: 1, borderRadius: 16, overflow: 'hidden' },
  play: { position: 'absolute', left: 12, bottom: 12, padding: 8, borderRadius: 20 },
  nothing: { alignItems: 'center', gap: 20, paddingHorizontal: 32, paddingTop: 64 },
  emptyPicture: { width: 200, height: 200, borderRadius: 100 },
});
