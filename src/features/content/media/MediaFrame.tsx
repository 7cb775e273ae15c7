import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { Orientation } from '@/platform/orientation';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { OrientationLock } from '@/ui/shared/layout/OrientationLock';
import type { PVLShade } from '@/ui/theme/pvlShades';

type MediaFrameProps = { orientation: Orientation; themeShade: PVLShade; children: ReactNode };

/** The root of the only screens that leave portrait: the video players and the picture viewer. */
export function MediaFrame({ orientation, themeShade, children }: MediaFrameProps) {
  return (
    <PVLScreen disableSafeViewArea themeShade={themeShade} style={styles.frame}>
      <OrientationLock orientation={orientation} />
      {children}
    </PVLScreen>
  );
}

const styles = StyleSheet.create({ frame: { justifyContent: 'center', overflow: 'hidden' } });
