import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { followDeviceOrientation } from '@/platform/deviceOrientation';
import type { DeviceOrientation } from '@/platform/heldOrientation';
import type { Orientation } from '@/platform/orientation';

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
