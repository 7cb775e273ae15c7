import type { ScreenProps } from '@/app/navigation/routes';
import { VideoPlayer } from '@/platform/VideoPlayer';
import { MediumProgress } from '@/ui/pvl/progress/MediumProgress';
import { PlayerFrame } from './PlayerFrame';
import { useVideoAddress } from './useVideoAddress';

/** Plays an exercise's video, a video of a library or the club's live stream. */
export function IntegratedVideoPlayerScreen({ route }: ScreenProps<'IntegratedVideoPlayerScreen'>) {
  const address = useVideoAddress(route.params.provider);
  return (
    <PlayerFrame>
      {address ? <VideoPlayer url={address} /> : <MediumProgress color="#ffffff" />}
    </PlayerFrame>
  );
}
