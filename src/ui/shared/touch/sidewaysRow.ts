import type { ScrollViewProps } from 'react-native';
import { scrollsByMouse } from './scrollsByMouse';

/** Makes a `ScrollView` or a `FlatList` a row without a scroll bar, for a finger or a mouse. */
export const sidewaysRow: ScrollViewProps = {
  horizontal: true,
  showsHorizontalScrollIndicator: false,
  ...scrollsByMouse,
};
