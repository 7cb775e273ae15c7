import type { ScrollViewProps } from 'react-native';

/** A phone needs nothing for a row to be dragged. */
export const scrollsByMouse: ScrollViewProps = {};
