import { useWindowDimensions } from 'react-native';

/** Whether the system's text is so large that rows should stack and names need another line. */
export const useIsTextLarge = (): boolean => useWindowDimensions().fontScale > 1.3;
