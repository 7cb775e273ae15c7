import type { HostInstance } from 'react-native';

/** Keeps a finger from scrolling while `isHeld` says so. On a phone the gesture itself does. */
export const holdTouchScrolling =
  (_view: HostInstance | null, _isHeld: () => boolean): (() => void) =>
  () => {};
