import type { MouseEvent } from 'react';
import type { ScrollViewProps } from 'react-native';
import { dragWithMouse } from './dragWithMouse';

const domEvents: object = {
  onMouseDown(press: MouseEvent<HTMLElement>) {
    const view = press.currentTarget;
    const from = view.scrollLeft;
    dragWithMouse(press, {
      onMove: (distance) => {
        view.scrollLeft = from - distance;
      },
    });
  },
};

/** Lets a mouse drag a row that shows no scroll bar: its wheel doesn't turn sideways. */
export const scrollsByMouse: ScrollViewProps = domEvents;
