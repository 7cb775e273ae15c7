import type Animated from 'react-native-reanimated';
import { useAnimatedRef, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { rowAt, rowHeight } from './wheelGeometry';
import type { WheelMotion, WheelMotionOptions } from './wheelMotion';

/** Follows the wheel's scrolling on the UI thread. */
export function useWheelMotion(options: WheelMotionOptions): WheelMotion {
  const { startIndex, lastIndex, onStart, onRest } = options;
  const list = useAnimatedRef<Animated.ScrollView>();
  const offset = useSharedValue(startIndex * rowHeight);

  const rest = (row: number) => {
    const index = Math.min(Math.max(row, 0), lastIndex);
    const y = index * rowHeight;
    // Arriving there is a rest as well, which must not start the next way.
    if (Math.abs(offset.get() - y) >= 1) list.current?.scrollTo({ y, animated: true });
    onRest(index);
  };

  const onScroll = useAnimatedScrollHandler(
    {
      onScroll: (event) => {
        'worklet';
        offset.set(event.contentOffset.y);
      },
      onBeginDrag: () => {
        'worklet';
        scheduleOnRN(onStart);
      },
      onMomentumEnd: (event) => {
        'worklet';
        scheduleOnRN(rest, rowAt(event.contentOffset.y));
      },
    },
    [offset, onStart, rest],
  );

  return {
    offset,
    turnBy: (rows) => rest(rowAt(offset.get()) + rows),
    placeAt: (index) => {
      // The list has its new height from the next frame on.
      requestAnimationFrame(() => {
        list.current?.scrollTo({ y: index * rowHeight, animated: false });
      });
    },
    scrollProps: { ref: list, onScroll, contentOffset: { x: 0, y: startIndex * rowHeight } },
  };
}
