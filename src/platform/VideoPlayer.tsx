import { useVideoPlayer, VideoView } from 'expo-video';

/** Plays a video file or an HLS stream at once, with controls. It fills its place. */
export function VideoPlayer({ url }: { url: string }) {
  const player = useVideoPlayer(url, (created) => created.play());
  return (
    <VideoView
      player={player}
      nativeControls
      contentFit="contain"
      // The screen around it has the full-screen button.
      fullscreenOptions={{ enable: false }}
      style={{ flex: 1, backgroundColor: '#000000' }}
    />
  );
}
