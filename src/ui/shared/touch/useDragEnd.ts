import type { ScrollViewProps } from 'react-native';

/** Tells where the member has left a horizontal scroll view: to be spread over its properties. */
export const useDragEnd = (onDragEnd: (offset: number) => number | undefined): ScrollViewProps => ({
  onScrollEndDrag: ({ nativeEvent }) => onDragEnd(nativeEvent.contentOffset.x),
});
