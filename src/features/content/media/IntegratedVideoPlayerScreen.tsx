/*
 * Finds the address of a video from the route's provider and plays it in the native player. A live
 * stream's address comes from the live stream context, a vimeo video's from the route and an
 * exercise's from a request. Until there is one, the frame holds a spinner or, after an error, the
 * state of the load.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { VideoPlayer } from '@/platform/VideoPlayer';
import { exerciseProviderGet } from '@/stores/content/videoLibraryApi';
import { useContextLiveStream } from '@/stores/seance/LiveStreamProvider';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { MediumProgress } from '@/ui/pvl/progress/PVLProgress';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import type { VideoSource } from '../contentRoutes';
import { PlayerFrame } from './PlayerFrame';

/** Plays an exercise's video, a video of a library or the club's live stream. */
export function IntegratedVideoPlayerScreen({ route }: ScreenProps<'IntegratedVideoPlayerScreen'>) {
  const { address, load } = useVideoAddress(route.params.provider);
  const placeholder = load.error ? (
    <PVLViewSurface themeShade="s2" style={styles.failure}>
      <LoadState load={load} />
    </PVLViewSurface>
  ) : (
    <MediumProgress color="#ffffff" />
  );
  return <PlayerFrame>{address ? <VideoPlayer url={address} /> : placeholder}</PlayerFrame>;
}

/** The address that the native player plays, once it is known. */
function useVideoAddress({ name, type, id, videoUrl }: VideoSource) {
  const { liveServerPlaylistUrl, keepActive } = useContextLiveStream();
  const isLive = name === 'live';
  useEffect(() => {
    // What keepActive returns becomes the effect's cleanup, which runs when the screen unmounts or
    // the source is no longer live.
    if (isLive) return keepActive();
  }, [isLive, keepActive]);

  const isExercise = name === 'funxtion' && type === 'exercise';
  // Hooks cannot be called conditionally, so useLoad is called for each source and its function
  // gives null unless there is an exercise with an id.
  const load = useLoad(
    () => (isExercise && id ? exerciseProviderGet(id, { name, type }) : null),
    [isExercise, id],
    { retriesOffline: true },
  );

  const givenUrl = name === 'vimeo' ? videoUrl : undefined;
  // A vimeo source without a videoUrl falls through to the load, which requests nothing for it, so
  // the address stays undefined and the placeholder remains.
  const address = isLive ? liveServerPlaylistUrl : (givenUrl ?? load.value?.videoUrl);
  return { address, load };
}

const styles = StyleSheet.create({ failure: { flex: 1, justifyContent: 'center' } });
