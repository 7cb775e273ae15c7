import { type MouseEvent, type TouchEvent, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native';
import { dragWithMouse } from './dragWithMouse';

const restInMs = 120;

/**
 * A page learns of no drag's end: a wheel has none, and a finger's swipe runs on after it. So the
 * view counts as left once it has stood still with no finger on it. A mouse drags it like a finger.
 * `onDragEnd` returns the offset to which it sends the view, if any: that motion is no drag.
 */
export function useDragEnd(onDragEnd: (offset: number) => number | undefined): ScrollViewProps {
  const held = useRef(false);
  const reach = useRef<{ least: number; most: number }>(undefined);
  const goal = useRef<number>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const waitForRest = (offset: () => number) => {
    clearTimeout(timer.current);
    if (held.current) return;
    timer.current = setTimeout(() => {
      const { least = -Infinity, most = Infinity } = reach.current ?? {};
      reach.current = undefined;
      goal.current = onDragEnd(Math.min(Math.max(offset(), least), most));
    }, restInMs);
  };

  const followMouse = (press: MouseEvent<HTMLElement>) => {
    const view = press.currentTarget;
    const from = view.scrollLeft;
    dragWithMouse(press, {
      onMove: (distance) => {
        held.current = true;
        goal.current = undefined;
        clearTimeout(timer.current);
        view.scrollLeft = from - distance;
      },
      onDrop: () => {
        held.current = false;
        goal.current = onDragEnd(view.scrollLeft);
      },
    });
  };

  const letGo = ({ currentTarget: view }: TouchEvent<HTMLElement>) => {
    held.current = false;
    waitForRest(() => view.scrollLeft);
  };

  const domEvents: object = {
    onMouseDown: followMouse,
    onWheel: () => {
      goal.current = undefined;
    },
    onTouchStart: ({ currentTarget: { scrollLeft, clientWidth } }: TouchEvent<HTMLElement>) => {
      held.current = true;
      goal.current = undefined;
      // However far the view glides on, the finger has moved it by one width at most.
      reach.current = { least: scrollLeft - clientWidth, most: scrollLeft + clientWidth };
      clearTimeout(timer.current);
    },
    onTouchEnd: letGo,
    onTouchCancel: letGo,
  };
  return {
    ...domEvents,
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      // A busy browser pauses on the way to the goal, which must not be taken for a rest.
      if (goal.current === undefined) waitForRest(() => nativeEvent.contentOffset.x);
      else if (Math.abs(nativeEvent.contentOffset.x - goal.current) < 1) goal.current = undefined;
    },
  };
}
