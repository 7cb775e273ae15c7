import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/app/navigation/routes';
import { VideoPlayer } from '@/platform/VideoPlayer';
import { PVLLoadFailure } from '@/ui/pvl/lists/PVLLoadFailure';
import { MediumProgress } from '@/ui/pvl/progress/MediumProgress';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PlayerFrame } from './PlayerFrame';
import { useVideoAddress } from './useVideoAddress';

/** Plays an exercise's video, a video of a library or the club's live stream. */
export function IntegratedVideoPlayerScreen({ route }: ScreenProps<'IntegratedVideoPlayerScreen'>) {
  const { address, hasFailed, reload } = useVideoAddress(route.params.provider);
  const placeholder = hasFailed ? (
    <PVLViewSurface themeShade="s2" style={styles.failure}>
      <PVLLoadFailure onRetry={reload} />
    </PVLViewSurface>
  ) : (
    <MediumProgress color="#ffffff" />
  );
  return <PlayerFrame>{address ? <VideoPlayer url={address} /> : placeholder}</PlayerFrame>;
}

const styles = StyleSheet.create({ failure: { flex: 1, justifyContent: 'center' } });
