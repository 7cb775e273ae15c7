import { colorMerge } from './colors';
import { luminancePVL } from './pvlPalette';
import type { ResolvedMode } from './shadeColor';

export const labelShadeOddList = ['t0', 't1', 't2', 't3', 't4'] as const;
export type LabelShadeOdd = (typeof labelShadeOddList)[number];

/** The share of the colour itself that each tone keeps. */
const odds = {
  light: { t1: 1, t2: 0.505, t3: 0.32, t4: 0.22 },
  dark: { t1: 1, t2: 0.78, t3: 0.68, t4: 0.098 },
};

/** Fades a colour to a tone, from "t1", the colour itself, to "t4". */
export const oddColor = (mode: ResolvedMode, tone: LabelShadeOdd, color: string): string =>
  tone === 't0' ? '#00000000' : colorMerge(color, luminancePVL(color), odds[mode][tone]);
