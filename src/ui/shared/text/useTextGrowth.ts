import { useWindowDimensions } from 'react-native';

export const largestTextGrowth = 1.5;

/** By how much a box of a fixed width widens with the system's text. */
export const useTextGrowth = (): number =>
  Math.min(Math.max(useWindowDimensions().fontScale, 1), largestTextGrowth);
