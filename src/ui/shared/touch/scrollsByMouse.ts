import type { ScrollViewProps } from 'react-native';

/** To be spread over a horizontal scroll view. A phone needs nothing. */
export const scrollsByMouse: ScrollViewProps = {};
