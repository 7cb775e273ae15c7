import { altColor, luminanceThreshold } from './colors';

/** One entry of a palette. */
export type ShadeColor = {
  /** Paints a surface. */
  raw: string;
  /** Text and icons on that surface. */
  on: string;
  /** The accent for text, icons and strokes on neutral surfaces. */
  alt: string;
};

/** What a table or a club gives for a shade. Without `on`, brightness decides. */
export type ShadeEntry = { raw: string; on?: string };

export type ResolvedMode = 'light' | 'dark';

/** Keeps an accent visible: lighter when dark on dark, darker when bright on bright. */
export function computeShadeAlt(mode: ResolvedMode, raw: string, amount: number): string {
  const brightness = luminanceThreshold(raw);
  if (mode === 'dark' && brightness < 55) return altColor(raw, amount, true);
  if (mode === 'light' && brightness > 210) return altColor(raw, amount);
  return raw;
}
