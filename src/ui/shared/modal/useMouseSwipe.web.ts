import { type RefObject, useEffect } from 'react';
import type { HostInstance } from 'react-native';
import { swipeStart } from './usePanelMotion';

const draggedByMouse = 'input, textarea, [role="slider"]';

/**
 * Makes a swipe with the mouse behave like one with a finger. The panel follows the mouse, so the
 * browser would take the swipe for a click on whatever it began on.
 */
export function useMouseSwipe(panel: RefObject<HostInstance | null>, canSwipe: boolean): void {
  useEffect(() => {
    const element = panel.current as unknown as HTMLElement | null;
    if (!element || !canSwipe) return;
    let start: PointerEvent | undefined;
    let isSwiped = false;

    const press = (event: PointerEvent) => {
      isSwiped = false;
      start = event.pointerType === 'touch' ? undefined : event;
      // Hides the press from the swipe gesture. Fields and wheels go by the mouse events.
      if (start && (event.target as Element).closest(draggedByMouse)) event.stopPropagation();
    };
    const move = ({ buttons, clientX, clientY }: PointerEvent) => {
      if (!start || buttons === 0) return;
      const distance = Math.hypot(clientX - start.clientX, clientY - start.clientY);
      if (distance >= swipeStart) isSwiped = true;
    };
    const click = (event: MouseEvent) => {
      const isByKeyboard = event.detail === 0;
      if (isSwiped && !isByKeyboard) event.stopPropagation();
    };

    const listening = new AbortController();
    const options = { capture: true, signal: listening.signal };
    element.addEventListener('pointerdown', press, options);
    element.addEventListener('pointermove', move, options);
    element.addEventListener('click', click, options);
    return () => listening.abort();
  }, [panel, canSwipe]);
}
