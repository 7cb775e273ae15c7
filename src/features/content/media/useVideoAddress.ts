/*
 * Chooses the address for the native player: the live stream's playlist, the address that came
 * with a vimeo source, or the one in an exercise loaded by its id.
 */
import { useEffect } from 'react';
import { useLoad } from '@/app/loading/useLoad';
import { useContextLiveStream } from '@/stores/seance/LiveStreamProvider';
import { exerciseProviderGet } from '@/stores/video/videoLibraryApi';
import type { VideoSource } from '../contentRoutes';

type VideoAddress = { address?: string | null; hasFailed: boolean; reload(): void };

/** The address that the native player plays, once it is known. */
export function useVideoAddress({ name, type, id, videoUrl }: VideoSource): VideoAddress {
  const { liveServerPlaylistUrl, keepActive } = useContextLiveStream();
  const isLive = name === 'live';
  useEffect(() => {
    // What keepActive returns becomes the effect's cleanup, run when the source stops being live
    // or the screen unmounts.
    if (isLive) return keepActive();
  }, [isLive, keepActive]);

  const isExercise = name === 'funxtion' && type === 'exercise';
  const {
    value: exercise,
    error,
    reload,
  } = useLoad(
    () => (isExercise && id ? exerciseProviderGet(id, { name, type }) : null),
    [isExercise, id],
    { retriesOffline: true },
  );

  const givenUrl = name === 'vimeo' ? videoUrl : undefined;
  // For a funxtion exercise with id squat, givenUrl is undefined, so the address stays undefined
  // until the exercise has loaded.
  const address = isLive ? liveServerPlaylistUrl : (givenUrl ?? exercise?.videoUrl);
  return { address, hasFailed: Boolean(error), reload };
}
