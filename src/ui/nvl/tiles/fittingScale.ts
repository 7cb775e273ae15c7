import type { TextStyle } from 'react-native';

/** Letter widths as a share of the font size, well over their average. */
const capitalWidth = 0.8;
const letterWidth = 0.64;
const largestScale = 1.5;

/** How far a text may be enlarged before its longest word would break in `width`. */
export function fittingScale(
  text: string,
  { fontSize = 16, textTransform }: TextStyle,
  width: number,
): number {
  const letters = Math.max(1, ...text.split(/\s/).map((word) => word.length));
  const wordWidth =
    letters * fontSize * (textTransform === 'uppercase' ? capitalWidth : letterWidth);
  return Math.min(Math.max(width / wordWidth, 1), largestScale);
}
