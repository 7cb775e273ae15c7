/*
 * Shows one picture with a close button and turns with the device. The zoomable part is loaded on
 * demand, with a progress indicator in its place until then.
 */
import { Suspense } from 'react';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/app/navigation/routes';
import { PVLButtonRound } from '@/ui/pvl/buttons/PVLButtonRound';
import { MediumProgress } from '@/ui/pvl/progress/PVLProgress';
import { lazyComponent } from '@/ui/shared/progress/lazyComponent';
import { MediaFrame, type OrientationRule, useFollowedOrientation } from './MediaFrame';

const ZoomablePicture = lazyComponent(
  async () => (await import('./ZoomablePicture')).ZoomablePicture,
);

/**
 * Any reading other than PORTRAIT gives landscape. The rule is a constant outside the component
 * because useFollowedOrientation subscribes anew whenever its identity changes.
 */
const unlessUpright: OrientationRule = (held) => (held === 'PORTRAIT' ? 'portrait' : 'landscape');

export function ImageViewerScreen({ route, navigation }: ScreenProps<'ImageViewerScreen'>) {
  const { uri } = route.params.imageSource;
  const [orientation] = useFollowedOrientation(unlessUpright);
  // The picture's key joins orientation and address, so a turn or another picture mounts it afresh
  // and drops the zoom of the one before.
  return (
    <MediaFrame orientation={orientation} themeShade="s1">
      <Suspense fallback={<MediumProgress />}>
        <ZoomablePicture key={`${orientation} ${uri}`} uri={uri} />
      </Suspense>
      <PVLButtonRound
        icon="close"
        themeShade="s2"
        onPress={() => navigation.isFocused() && navigation.goBack()}
        style={styles[orientation]}
      />
    </MediaFrame>
  );
}

const styles = StyleSheet.create({
  portrait: { position: 'absolute', top: 60, right: 30 },
  landscape: { position: 'absolute', top: 30, right: 60 },
});
