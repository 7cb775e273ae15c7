import type { KeyboardEvent, MouseEvent, WheelEvent } from 'react';
import type { ScrollViewProps } from 'react-native';
import { dragWithMouse } from '@/ui/shared/touch/dragWithMouse';
import type { PagerControls } from './pagerControls';

/** A drag of this share of the width turns the page. */
const shareToTurn = 0.15;
const stepOfKey: Record<string, 1 | -1 | undefined> = { ArrowRight: 1, ArrowLeft: -1 };

/** Snapping would pull the pages back at every move, so it is off until they have settled. */
function followMouse(press: MouseEvent<HTMLElement>): void {
  const pager = press.currentTarget;
  const stopSettling = () => {
    pager.onscrollend = null;
  };
  const snapAgain = () => {
    stopSettling();
    pager.style.scrollSnapType = '';
  };
  let moved = 0;
  dragWithMouse(press, {
    onMove: (distance) => {
      stopSettling();
      pager.style.scrollSnapType = 'none';
      // By steps: the pager may have jumped from a copy to its original meanwhile.
      pager.scrollLeft -= distance - moved;
      moved = distance;
    },
    onDrop: () => {
      const width = pager.clientWidth;
      const position = pager.scrollLeft / width;
      const lean = moved < 0 ? 0.5 - shareToTurn : shareToTurn - 0.5;
      const left = Math.round(position + lean) * width;
      if (Math.abs(left - pager.scrollLeft) < 1) return snapAgain();
      pager.onscrollend = () => {
        // The drag's own last step reports an end too.
        const offPage = Math.abs(pager.scrollLeft - Math.round(pager.scrollLeft / width) * width);
        if (offPage < 2) snapAgain();
      };
      // The scroll view has put its own `scrollTo` in place of the element's.
      pager.scroll({ left, behavior: 'smooth' });
    },
  });
}

/** A browser pages by finger and wheel on its own. This adds the mouse and the arrow keys. */
export function pagerInput({ onTouch, turnBy }: PagerControls): ScrollViewProps {
  const domProps: object = {
    tabIndex: 0,
    onTouchStart: onTouch,
    onFocus: onTouch,
    onWheel: ({ deltaX, shiftKey }: WheelEvent) => {
      if (deltaX !== 0 || shiftKey) onTouch();
    },
    onMouseDown: (press: MouseEvent<HTMLElement>) => {
      onTouch();
      followMouse(press);
    },
    onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
      const step = stepOfKey[event.key];
      if (!step || event.altKey || event.metaKey) return;
      event.preventDefault();
      // Enter must not press a tile that has moved out of sight.
      event.currentTarget.focus({ preventScroll: true });
      turnBy(step);
    },
  };
  return domProps;
}
