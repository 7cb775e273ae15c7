import { Accelerometer } from 'expo-sensors';
import { type DeviceOrientation, heldOrientation } from './heldOrientation';

/**
 * Calls `listener` with the way the device is held, first as it is and then at each change. Returns
 * a function that unsubscribes.
 */
export function followDeviceOrientation(listener: (held: DeviceOrientation) => void): () => void {
  // Android reports no rotation to an app that is locked, as this one always is.
  let last: DeviceOrientation | undefined;
  Accelerometer.setUpdateInterval(250);
  const subscription = Accelerometer.addListener((gravity) => {
    const held = heldOrientation(gravity);
    if (!held || held === last) return;
    last = held;
    listener(held);
  });
  return () => subscription.remove();
}
