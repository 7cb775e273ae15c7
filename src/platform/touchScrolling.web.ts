import type { HostInstance } from 'react-native';

/**
 * Keeps a finger from scrolling while `isHeld` says so: a page would otherwise take the finger away from
 * whatever it is dragging.
 */
export function holdTouchScrolling(view: HostInstance | null, isHeld: () => boolean): () => void {
  const element = view as unknown as HTMLElement | null;
  const hold = (event: TouchEvent) => {
    if (isHeld() && event.cancelable) event.preventDefault();
  };
  element?.addEventListener('touchmove', hold, { passive: false });
  return () => element?.removeEventListener('touchmove', hold);
}
