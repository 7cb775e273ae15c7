import { useEffect } from 'react';
import { useLoad } from '@/app/loading/useLoad';
import { useContextLiveStream } from '@/stores/seance/LiveStreamProvider';
import { exerciseProviderGet } from '@/stores/video/videoLibraryApi';
import type { VideoSource } from '../contentRoutes';

/** The address that the native player plays, once it is known. */
export function useVideoAddress({
  name,
  type,
  id,
  videoUrl,
}: VideoSource): string | null | undefined {
  const { liveServerPlaylistUrl, keepActive } = useContextLiveStream();
  const isLive = name === 'live';
  useEffect(() => {
    if (isLive) return keepActive();
  }, [isLive, keepActive]);

  const isExercise = name === 'funxtion' && type === 'exercise';
  const { value: exercise } = useLoad(
    () => (isExercise && id ? exerciseProviderGet(id, { name, type }) : null),
    [isExercise, id],
    { retriesOffline: true },
  );

  if (isLive) return liveServerPlaylistUrl;
  return name === 'vimeo' ? videoUrl : exercise?.videoUrl;
}
