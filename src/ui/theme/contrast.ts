import normalizeColor from '@react-native/normalize-colors';
import { colorMerge } from './colors';

/** The least contrast of a text. */
export const textContrast = 4.5;
/** The least contrast of an icon or a large shape. */
export const shapeContrast = 3;

function relativeLuminance(color: string): number {
  const rgba = normalizeColor(color) ?? 0;
  const linear = (shift: number) => {
    const channel = ((rgba >>> shift) & 255) / 255;
    return channel <= 0.04045 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4;
  };
  return 0.2126 * linear(24) + 0.7152 * linear(16) + 0.0722 * linear(8);
}

/** The contrast ratio of WCAG: 1 for equal colours, 21 for black on white. */
export function contrastRatio(colorA: string, colorB: string): number {
  const a = relativeLuminance(colorA) + 0.05;
  const b = relativeLuminance(colorB) + 0.05;
  return Math.max(a / b, b / a);
}

/** Returns `color`, mixed with just enough black or white to stand out from `ground`. */
export function legibleOn(ground: string, color: string, minimumRatio: number): string {
  const ink = contrastRatio(ground, '#000000') > contrastRatio(ground, '#ffffff') ? '#000' : '#fff';
  let mixed = color;
  for (let step = 1; step <= 20 && contrastRatio(ground, mixed) < minimumRatio; step++) {
    mixed = colorMerge(ink, color, step / 20);
  }
  return mixed;
}
