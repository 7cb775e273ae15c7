import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { dismissKeyboard } from '@/platform/keyboard';
import type { VideoLibraryVideo } from '@/stores/video/videoLibraryApi';
import { RecyclingList } from '@/ui/shared/lists/RecyclingList';
import { VideoLine } from './VideoLine';

function VideoRow({ video }: { video: VideoLibraryVideo }) {
  const videoUrl = video.videoHlsLink || video.videoLink || undefined;
  const play = () =>
    openRoute('IntegratedVideoPlayerScreen', {
      provider: { name: 'vimeo', videoName: video.name, videoUrl },
    });
  return (
    <VideoLine
      name={video.name}
      picture={video.pictureHd || video.pictureLink}
      isPlayable={Boolean(videoUrl)}
      onPress={videoUrl ? play : undefined}
    />
  );
}

export function VideoList({
  videos,
  empty,
}: {
  videos: VideoLibraryVideo[];
  empty?: ReactElement;
}) {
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

const styles = StyleSheet.create({ content: { paddingTop: 16 } });
