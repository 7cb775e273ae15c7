import * as ScreenOrientation from 'expo-screen-orientation';

export type Orientation = 'portrait' | 'landscape';

const locks = {
  portrait: ScreenOrientation.OrientationLock.PORTRAIT_UP,
  landscape: ScreenOrientation.OrientationLock.LANDSCAPE,
};

/** Turns the app and keeps it so, however the device is held. */
export function lockOrientation(orientation: Orientation): void {
  // A tablet in a split window can't be turned; it shows the app as it stands.
  ScreenOrientation.lockAsync(locks[orientation]).catch(() => {});
}
