/*
 * Holds the fixed choices for a shared picture: its proportions, the places where the statistics
 * can stand, and the statistics to choose from. The look-ups at the end accept any string as a
 * key. For an unknown one the icon and the colour fall back to those of the first option,
 * distance, while the label is empty.
 */
import type { Translations } from '@/localization/loadTranslations';

/** Width over height of the two shared pictures. */
export const RATIO_SQUARE = 1;
/**
 * 9 / 16, so a picture 1080 wide is 1920 high.
 */
export const RATIO_STORY = 0.5625;

export type ShareLayout = Readonly<{
  type: 'smallText' | 'centeredCard' | 'smallBox';
  /**
   * Repeats the position as flags: `top-left` has both `top` and `left` true. The centred card has
   * `top` false, and `left` is given for the small boxes only.
   */
  top: boolean;
  left?: boolean;
}>;

export type ShareFilter = Readonly<{
  type: 'position';
  /**
   * Expands to seven positions, and `filters` has one entry for each.
   */
  position: 'center' | `${'top' | 'bottom'}${'' | '-left' | '-right'}`;
  layoutType: ShareLayout;
}>;

const at = (position: ShareFilter['position'], layoutType: ShareLayout): ShareFilter => ({
  type: 'position',
  position,
  layoutType,
});

/** Where the statistics can stand on a shared picture. The first is the default. */
export const filters: readonly ShareFilter[] = [
  at('bottom', { type: 'smallText', top: false }),
  at('top', { type: 'smallText', top: true }),
  at('center', { type: 'centeredCard', top: false }),
  at('top-left', { type: 'smallBox', top: true, left: true }),
  at('bottom-left', { type: 'smallBox', top: false, left: true }),
  at('top-right', { type: 'smallBox', top: true, left: false }),
  at('bottom-right', { type: 'smallBox', top: false, left: false }),
];

/** The statistics that the member can put forward. */
export const statOptions = [
  { key: 'distance', iconL: 'road-variant', themeShadeAlt: 'training.distance' },
  { key: 'repetition', iconL: 'restart', themeShadeAlt: 'training.repetition' },
  { key: 'duration', iconL: 'timelapse', themeShadeAlt: 'training.duration' },
  { key: 'load', iconL: 'dumbbell', themeShadeAlt: 'training.load' },
] as const;

export type StatKey = (typeof statOptions)[number]['key'];

/**
 * Undefined for an unknown key. The callers below each choose their own fallback.
 */
const findStat = (key: string) => statOptions.find((option) => option.key === key);

export const getStatIcon = (key: string) => (findStat(key) ?? statOptions[0]).iconL;

export const getStatIconColor = (key: string) => (findStat(key) ?? statOptions[0]).themeShadeAlt;

export function getStatLabelForKey(key: string, texts: Translations['StatShare']): string {
  const stat = findStat(key);
  if (!stat) return '';
  // The load is the one statistic whose text has another key than its own.
  return texts[stat.key === 'load' ? 'totalLoad' : stat.key];
}
