import { type ComponentRef, type MouseEvent, useEffect, useEffectEvent, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { useReducedMotion, useSharedValue } from 'react-native-reanimated';
import { rowAt, rowHeight } from './wheelGeometry';
import type { WheelMotion, WheelMotionOptions } from './wheelMotion';

/** A page learns of no end of scrolling: a pause of this length is taken for it. */
const restInMs = 120;
/** A mouse that moves less than this far while pressed is a click. */
const clickReach = 4;

type Turn = {
  /** The row on which the wheel has last come to rest. */
  restsAt: number;
  isMoving: boolean;
  /** A finger or the mouse holds the wheel, which can't come to rest then. */
  isHeld: boolean;
  /** The row that a key has sent the wheel to, until it is there: the next key counts from it. */
  goal?: number;
  pause?: ReturnType<typeof setTimeout>;
};

/** Follows the wheel's turning by mouse wheel, finger, mouse, key and click. */
export function useWheelMotion(options: WheelMotionOptions): WheelMotion {
  const { startIndex, lastIndex, onStart, onRest } = options;
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const turn = useRef<Turn>({ restsAt: startIndex, isMoving: false, isHeld: false });
  const offset = useSharedValue(startIndex * rowHeight);
  const animated = !useReducedMotion();

  const drum = () => list.current?.getScrollableNode() as unknown as HTMLElement;
  const scrollToRow = (index: number) => list.current?.scrollTo({ y: index * rowHeight, animated });
  const within = (index: number) => Math.min(Math.max(index, 0), lastIndex);

  useEffect(() => () => clearTimeout(turn.current.pause), []);

  const rest = useEffectEvent(() => {
    // A busy browser may not have begun to turn the wheel to its goal, or pause on the way.
    const top = drum().scrollTop;
    const index = turn.current.goal ?? within(rowAt(top));
    const goal = isOnRow(top, index) ? undefined : turn.current.goal;
    turn.current = { restsAt: index, isMoving: false, isHeld: false, goal };
    scrollToRow(index);
    onRest(index);
  });

  /** Called at every sign of motion: the wheel rests when they stay away. */
  const keepMoving = () => {
    clearTimeout(turn.current.pause);
    if (!list.current) return; // a late event of a wheel that has gone
    if (!turn.current.isMoving) {
      turn.current.isMoving = true;
      onStart();
    }
    if (!turn.current.isHeld) turn.current.pause = setTimeout(rest, restInMs);
  };

  const hold = () => {
    clearTimeout(turn.current.pause);
    turn.current.isHeld = true;
    turn.current.goal = undefined;
  };
  const letGo = () => {
    turn.current.isHeld = false;
    if (turn.current.isMoving) keepMoving();
  };

  const turnTo = (index: number) => {
    turn.current.goal = within(index);
    scrollToRow(turn.current.goal);
    keepMoving();
  };

  const follow = (top: number) => {
    offset.set(top);
    const { restsAt, isMoving, isHeld, goal } = turn.current;
    if (!isMoving && goal !== undefined) {
      if (isOnRow(top, goal)) turn.current.goal = undefined;
      return;
    }
    // At rest the wheel only centres its row; any other motion is the member's, told late.
    const leavesRow = Math.abs(top - restsAt * rowHeight) > rowHeight / 2;
    if (isMoving || isHeld || leavesRow) keepMoving();
  };

  const press = (event: MouseEvent<HTMLElement>) => {
    if (event.button !== 0) return;
    const pressed = drum();
    const start = event.clientY;
    const from = pressed.scrollTop + start;
    const row = event.target as HTMLElement;
    let isDragged = false;
    const move = ({ clientY }: globalThis.MouseEvent) => {
      if (Math.abs(clientY - start) > clickReach) isDragged = true;
      if (isDragged) pressed.scrollTop = from - clientY;
    };
    const release = () => {
      window.removeEventListener('mousemove', move);
      letGo();
      if (!isDragged) turnTo(rowOf(row, pressed));
    };
    hold();
    window.addEventListener('mousemove', move);
    window.addEventListener('mouseup', release, { once: true });
  };

  const domProps: object = {
    tabIndex: -1, // The frame takes the keys.
    onWheel: () => {
      turn.current.goal = undefined;
      keepMoving();
    },
    onTouchStart: hold,
    onTouchEnd: letGo,
    onTouchCancel: letGo,
    onMouseDown: press,
  };
  return {
    offset,
    turnBy: (rows) => turnTo((turn.current.goal ?? rowAt(drum().scrollTop)) + rows),
    placeAt: (index) => {
      drum().scrollTop = index * rowHeight;
    },
    scrollProps: {
      ...domProps,
      ref: list as unknown as WheelMotion['scrollProps']['ref'],
      scrollEventThrottle: 1,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        follow(nativeEvent.contentOffset.y),
    },
  };
}

const isOnRow = (top: number, index: number) => Math.abs(top - index * rowHeight) < 1;

/** The row that was pressed: the one whose element holds the pressed one. */
function rowOf(pressed: HTMLElement, drum: HTMLElement): number {
  let row = pressed;
  while (row.parentElement && row.parentElement.parentElement !== drum) row = row.parentElement;
  const emptyBand = drum.clientHeight / 2 - rowHeight / 2;
  return rowAt(row.offsetTop - emptyBand);
}
