import { useWindowDimensions } from 'react-native';

/** The text scale above which a layout gives way, by how much room it has to spare. */
const largestScales = { roomy: 1.3, tight: 1.15 };

/** Whether the system's text is so large that rows should stack and names need another line. */
export const useIsTextLarge = (layout: keyof typeof largestScales = 'roomy'): boolean =>
  useWindowDimensions().fontScale > largestScales[layout];
