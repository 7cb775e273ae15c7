import { useWindowDimensions } from 'react-native';

export const largestTextGrowth = 1.5;

/** By how much a box of a fixed width widens with the system's text. */
export const useTextGrowth = (): number =>
  Math.min(Math.max(useWindowDimensions().fontScale, 1), largestTextGrowth);

/** A header's title has one line, which the largest system text would leave room for one word in. */
export const largestTitleScale = 1.4;

/** The text scale above which a layout gives way, by how much room it has to spare. */
const largestScales = { roomy: 1.3, tight: 1.15 };

/** Whether the system's text is so large that rows should stack and names need another line. */
export const useIsTextLarge = (layout: keyof typeof largestScales = 'roomy'): boolean =>
  useWindowDimensions().fontScale > largestScales[layout];
