import type { MouseEvent } from 'react';

/** A mouse that moves less than this far while pressed is a click. */
const clickReach = 5;

type MouseDrag = {
  /** `distance` counts from where the button went down, to the right. */
  onMove: (distance: number) => void;
  onDrop?: () => void;
};

/** Follows a sideways drag that begins with this press. A drag presses nothing under the mouse. */
export function dragWithMouse(press: MouseEvent, { onMove, onDrop }: MouseDrag): void {
  if (press.button !== 0) return;
  const start = press.clientX;
  let isDragged = false;

  const move = ({ clientX }: globalThis.MouseEvent) => {
    isDragged ||= Math.abs(clientX - start) > clickReach;
    if (isDragged) onMove(clientX - start);
  };
  // The browser would carry a picture away, or select text.
  const prevent = (event: Event) => event.preventDefault();
  const drop = () => {
    window.removeEventListener('mousemove', move);
    window.removeEventListener('dragstart', prevent);
    window.removeEventListener('selectstart', prevent);
    if (!isDragged) return;
    const swallow = (click: Event) => click.stopPropagation();
    window.addEventListener('click', swallow, { capture: true, once: true });
    setTimeout(() => window.removeEventListener('click', swallow, { capture: true }));
    onDrop?.();
  };
  window.addEventListener('mousemove', move);
  window.addEventListener('dragstart', prevent);
  window.addEventListener('selectstart', prevent);
  window.addEventListener('mouseup', drop, { once: true });
}
