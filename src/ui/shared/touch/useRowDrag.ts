/*
 * Lets a finger reorder equally high rows inside a scroll view. A gesture lifts a row, each move
 * or automatic scroll step puts it under the finger and rearranges the others around it, and
 * letting go settles it and reports the new order. The shared values `order`, `lifted`, `grip` and
 * `finger` carry the drag between the gesture handlers and the frame callback, while `tops` holds
 * the height at which each row is drawn.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { HostInstance, LayoutChangeEvent } from 'react-native';
import {
  type PanGestureActiveEvent,
  useCompetingGestures,
  usePanGesture,
} from 'react-native-gesture-handler';
import Animated, {
  makeMutable,
  type SharedValue,
  scrollTo,
  useAnimatedRef,
  useFrameCallback,
  useScrollOffset,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { holdTouchScrolling } from '@/platform/touchScrolling';

type RowDrag = {
  /** The rows' names, in their order at first. */
  names: readonly string[];
  rowHeight: number;
  /** Where a row can be dragged at once, without a long press: its left end, this wide. */
  handleWidth: number;
  onDrop: (names: readonly string[]) => void;
};

const longPressInMs = 300;
/** Near the list's ends a dragged row scrolls it, so fast. */
const scrollZone = 56;
const scrollSpeed = 0.5;

/** Lets the rows of a scroll view, all equally high, be dragged to other places. */
export function useRowDrag({ names, rowHeight, handleWidth, onDrop }: RowDrag) {
  const list = useAnimatedRef<Animated.ScrollView>();
  const content = useRef<HostInstance>(null);
  const scrolled = useScrollOffset(list);
  const viewHeight = useSharedValue(0);
  const order = useSharedValue(names);
  // Made once, from the first names and height. The layout effect below corrects the tops when
  // `rowHeight` changes, going by the current order.
  const [tops] = useState<Record<string, SharedValue<number>>>(() =>
    Object.fromEntries(names.map((name, place) => [name, makeMutable(place * rowHeight)])),
  );
  /** The row that is being dragged, where the finger took it, and where the finger is now. */
  const lifted = useSharedValue<string | null>(null);
  const grip = useSharedValue(0);
  const finger = useSharedValue(0);

  useLayoutEffect(() => {
    for (const [place, name] of order.get().entries()) tops[name]?.set(place * rowHeight);
  }, [order, tops, rowHeight]);

  useEffect(() => holdTouchScrolling(content.current, () => lifted.get() !== null), [lifted]);

  const arrange = (next: readonly string[]) => {
    'worklet';
    order.set(next);
    for (const [place, name] of next.entries()) {
      // The lifted row is left out, because `follow` sets its top directly and an animation would
      // pull it off the finger.
      if (name !== lifted.get()) tops[name]?.set(withTiming(place * rowHeight, { duration: 160 }));
    }
  };

  const follow = () => {
    'worklet';
    const name = lifted.get();
    if (name === null) return;
    const last = order.get().length - 1;
    // Turns the finger's place in the view into the row's top in the content: finger 130, scrolled
    // 100 and grip 20 give 210. With rows 50 high that is 4.2, so place 4; from 225 on it is place
    // 5.
    const top = finger.get() + scrolled.get() - grip.get();
    const within = Math.min(Math.max(top, 0), last * rowHeight);
    tops[name]?.set(within);
    const place = Math.round(within / rowHeight);
    const before = order.get().indexOf(name);
    if (place !== before) arrange(moveItem(order.get(), before, place));
  };

  // A finger resting near an end sends no updates, so the scrolling and the row's motion are
  // driven from here.
  useFrameCallback(({ timeSincePreviousFrame }) => {
    'worklet';
    if (lifted.get() === null) return;
    const isAbove = finger.get() < scrollZone;
    const isBelow = finger.get() > viewHeight.get() - scrollZone;
    // Both are false in the middle, and both can be true in a view lower than two zones: neither
    // case scrolls.
    if (isAbove === isBelow) return;
    // The speed is per millisecond, so 16 ms make a step of 8 whatever the frame rate.
    const step = scrollSpeed * (timeSincePreviousFrame ?? 16) * (isAbove ? -1 : 1);
    const end = Math.max(0, order.get().length * rowHeight - viewHeight.get());
    const next = Math.min(Math.max(scrolled.get() + step, 0), end);
    if (next === scrolled.get()) return;
    scrollTo(list, 0, next, false);
    follow();
  });

  const onActivate = (event: PanGestureActiveEvent) => {
    'worklet';
    const place = Math.floor(event.y / rowHeight);
    // With rows 50 high, a touch at 130 takes row 2 at a grip of 30.
    grip.set(event.y - place * rowHeight);
    // Kept relative to the view, so it stays true while the content scrolls under a resting
    // finger.
    finger.set(event.y - scrolled.get());
    // A touch below the last row lifts nothing, and the other handlers then do nothing.
    lifted.set(order.get()[place] ?? null);
  };
  const onUpdate = (event: PanGestureActiveEvent) => {
    'worklet';
    finger.set(event.y - scrolled.get());
    follow();
  };
  const onDeactivate = () => {
    'worklet';
    if (lifted.get() === null) return;
    // Must come before `arrange`, which skips the lifted row and would leave this one short of its
    // slot.
    lifted.set(null);
    arrange(order.get());
    scheduleOnRN(onDrop, order.get());
  };
  const byLongPress = usePanGesture({
    activateAfterLongPress: longPressInMs,
    onActivate,
    onUpdate,
    onDeactivate,
  });
  const byHandle = usePanGesture({
    minDistance: 4,
    hitSlop: { left: 0, width: handleWidth },
    onActivate,
    onUpdate,
    onDeactivate,
  });

  return {
    gesture: useCompetingGestures(byHandle, byLongPress),
    tops,
    lifted,
    /** Moves a row by some places, for those who can't drag. */
    moveBy: (name: string, places: number) => {
      // An unknown name gives -1, for which `moveItem` returns the list as it is; `onDrop` is
      // called even so.
      const from = order.get().indexOf(name);
      const to = Math.min(Math.max(from + places, 0), order.get().length - 1);
      const next = moveItem(order.get(), from, to);
      arrange(next);
      onDrop(next);
    },
    listProps: {
      ref: list,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => viewHeight.set(nativeEvent.layout.height),
    },
    contentRef: content,
  };
}

/** The list with one item taken to another place. */
function moveItem<Item>(items: readonly Item[], from: number, to: number): readonly Item[] {
  'worklet';
  const moved = items[from];
  if (from === to || moved === undefined) return items;
  // `to` counts in the list without the item: taking A from 0 to 2 in A, B, C, D gives B, C, A, D.
  const others = items.filter((_, index) => index !== from);
  return [...others.slice(0, to), moved, ...others.slice(to)];
}
