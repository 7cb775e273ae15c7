import { type MouseEvent, type TouchEvent, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native';

const restInMs = 120;
/** A mouse that moves less than this far while pressed is a click. */
const clickReach = 5;

/**
 * A page learns of no drag's end: a wheel has none, and a finger's swipe runs on after it. So the
 * view counts as left once it has stood still with no finger on it. A mouse drags it like a finger.
 */
export function useDragEnd(onDragEnd: (offset: number) => void): ScrollViewProps {
  const held = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const waitForRest = (offset: () => number) => {
    clearTimeout(timer.current);
    if (held.current) return;
    timer.current = setTimeout(() => onDragEnd(offset()), restInMs);
  };

  const dragWithMouse = (event: MouseEvent<HTMLElement>) => {
    if (event.button !== 0) return;
    const view = event.currentTarget;
    const from = view.scrollLeft + event.clientX;
    const start = event.clientX;
    let isDragged = false;

    const move = ({ clientX }: globalThis.MouseEvent) => {
      isDragged ||= Math.abs(clientX - start) > clickReach;
      if (!isDragged) return;
      held.current = true;
      view.scrollLeft = from - clientX;
    };
    const drop = () => {
      window.removeEventListener('mousemove', move);
      if (!isDragged) return;
      held.current = false;
      // The click that follows belongs to the drag, not to what lies under the mouse.
      const swallow = (click: Event) => click.stopPropagation();
      window.addEventListener('click', swallow, { capture: true, once: true });
      setTimeout(() => window.removeEventListener('click', swallow, { capture: true }));
      onDragEnd(view.scrollLeft);
    };
    window.addEventListener('mousemove', move);
    window.addEventListener('mouseup', drop, { once: true });
  };

  const letGo = ({ currentTarget: view }: TouchEvent<HTMLElement>) => {
    held.current = false;
    waitForRest(() => view.scrollLeft);
  };

  const domEvents: object = {
    onMouseDown: dragWithMouse,
    onTouchStart: () => {
      held.current = true;
      clearTimeout(timer.current);
    },
    onTouchEnd: letGo,
    onTouchCancel: letGo,
  };
  return {
    ...domEvents,
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      waitForRest(() => nativeEvent.contentOffset.x),
  };
}
