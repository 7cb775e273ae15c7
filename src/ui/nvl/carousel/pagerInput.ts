import type { ScrollViewProps } from 'react-native';
import type { PagerControls } from './pagerControls';

/** The properties through which the member works a pager. A phone's own paging does the rest. */
export const pagerInput = ({ onTouch }: PagerControls): ScrollViewProps => ({
  onTouchStart: onTouch,
  onScrollBeginDrag: onTouch,
});
