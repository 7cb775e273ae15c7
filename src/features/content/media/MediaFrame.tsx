import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { followDeviceOrientation } from '@/platform/deviceOrientation';
import type { DeviceOrientation } from '@/platform/heldOrientation';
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

/** The orientation that a way of holding the device asks for. Undefined leaves it as it is. */
export type OrientationRule = (held: DeviceOrientation) => Orientation | undefined;

/** An orientation that follows the device, and is portrait again as soon as the screen closes. */
export function useFollowedOrientation(
  rule: OrientationRule,
): [Orientation, (orientation: Orientation) => void] {
  const isFocused = useIsFocused();
  const [orientation, setOrientation] = useState<Orientation>('portrait');

  useEffect(() => {
    if (isFocused)
      return followDeviceOrientation((held) => setOrientation((last) => rule(held) ?? last));
  }, [isFocused, rule]);

  return [isFocused ? orientation : 'portrait', setOrientation];
}

const styles = StyleSheet.create({ frame: { justifyContent: 'center', overflow: 'hidden' } });
