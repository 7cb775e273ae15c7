import type { DeviceOrientation } from './heldOrientation';

/** The shape of the app's window stands for the way the device is held. */
export function followDeviceOrientation(listener: (held: DeviceOrientation) => void): () => void {
  const isWide = matchMedia('(orientation: landscape)');
  const report = () => listener(isWide.matches ? 'LANDSCAPE-LEFT' : 'PORTRAIT');
  report();
  isWide.addEventListener('change', report);
  return () => isWide.removeEventListener('change', report);
}
