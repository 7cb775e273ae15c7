/** How the device is held, whichever way the app is locked. */
export type DeviceOrientation =
  'PORTRAIT' | 'PORTRAIT-UPSIDEDOWN' | 'LANDSCAPE-LEFT' | 'LANDSCAPE-RIGHT';

const minTilt = 0.5;
const minLead = 2;

/**
 * Reads the accelerometer's values, in g. A device that lies flat or is held between two
 * orientations has none, so that a shaky hand does not turn the screen back and forth.
 */
export function heldOrientation({ x, y }: { x: number; y: number }): DeviceOrientation | undefined {
  const leads = (axis: number, other: number) =>
    Math.abs(axis) > Math.max(minTilt, minLead * Math.abs(other));
  if (leads(y, x)) return y > 0 ? 'PORTRAIT' : 'PORTRAIT-UPSIDEDOWN';
  if (leads(x, y)) return x > 0 ? 'LANDSCAPE-LEFT' : 'LANDSCAPE-RIGHT';
  return undefined;
}
