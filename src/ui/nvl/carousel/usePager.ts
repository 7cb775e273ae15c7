import {
  type ComponentRef,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
} from 'react-native';
import { useReduceMotion } from '@/ui/theme/useReduceMotion';
import { realPage } from './NVLPagination';
import { pagerInput } from './pagerInput';

type PagerOptions = { total: number; width: number; autoplay: boolean; autoplayTimeout: number };

/** Offsets are rounded to the screen's pixels, and so miss a page by a little. */
const slackInPixels = 1.5;
const longestTurnInMs = 1000;

/** Runs an endless pager whose pages 1 to `total` lie between copies of the last and the first. */
export function usePager({ total, width, autoplay, autoplayTimeout }: PagerOptions) {
  'use no memo'; // The compiler takes the handlers given to `pagerInput` for reads of their refs.
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null);
  const position = useRef(1);
  /** The page that the pager is on its way to: a next turn counts from there. */
  const goal = useRef<number>(undefined);
  const arrival = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [animatedPosition] = useState(() => new Animated.Value(1));
  const [isTouched, setIsTouched] = useState(false);
  const isMotionReduced = useReduceMotion();

  const setPosition = (next: number) => {
    position.current = next;
    animatedPosition.setValue(next);
  };
  const jumpTo = (page: number) => {
    goal.current = undefined;
    setPosition(page);
    // A single page has no copy before it.
    scrollView.current?.scrollTo({ x: total > 1 ? page * width : 0, animated: false });
  };
  const keepPage = () => {
    const last = Math.max(total, 1);
    // A jump ends the turn that is under way, so it goes to where that turn would have led.
    if (goal.current !== undefined) return jumpTo(realPage(goal.current, last));
    jumpTo(Math.min(Math.max(Math.round(position.current), 1), last));
  };

  const turnBy = (step: 1 | -1) => {
    const from = goal.current ?? Math.round(position.current);
    const page = realPage(from, total);
    if (page !== from) jumpTo(page);
    goal.current = page + step;
    scrollView.current?.scrollTo({ x: goal.current * width, animated: !isMotionReduced });
    // A busy browser may lose a turn, or end it on another page.
    clearTimeout(arrival.current);
    arrival.current = setTimeout(() => {
      if (goal.current !== undefined) keepPage();
    }, longestTurnInMs);
  };

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const pageWidth = nativeEvent.layoutMeasurement.width;
    // A hidden or resized pager reports offsets that say nothing of the page.
    if (total < 2 || Math.abs(pageWidth - width) > slackInPixels) return;
    const next = nativeEvent.contentOffset.x / width;
    const slack = slackInPixels / width;
    const original = next >= total + 1 - slack ? 1 : next <= slack ? total : undefined;
    if (original !== undefined) {
      const target = goal.current === undefined ? undefined : realPage(goal.current, total);
      // A browser may finish a turn after the jump, so that the next one begins at the copy.
      if (target !== undefined && target !== original) return;
      jumpTo(original);
      goal.current = target;
      return;
    }
    if (goal.current !== undefined && Math.abs(next - goal.current) <= slack)
      goal.current = undefined;
    setPosition(next);
  };

  const placePages = useEffectEvent(keepPage);
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever the pages have moved
  useLayoutEffect(() => placePages(), [width, total]);

  const isPlaying = autoplay && !isTouched && !isMotionReduced && total > 1 && width > 0;
  const advance = useEffectEvent(() => turnBy(1));
  useEffect(() => {
    if (!isPlaying) return;
    const timer = setInterval(() => advance(), autoplayTimeout);
    return () => clearInterval(timer);
  }, [isPlaying, autoplayTimeout]);

  const contentWidth = useRef(0);
  const onContentSizeChange = (next: number) => {
    // A phone scrolls no further than the content that it has laid out already.
    if (next !== contentWidth.current) keepPage();
    contentWidth.current = next;
  };

  const onTouch = () => {
    goal.current = undefined;
    setIsTouched(true);
  };
  return {
    animatedPosition,
    scrollProps: {
      ...(total > 1 && pagerInput({ onTouch, turnBy })),
      ref: scrollView,
      onScroll,
      onContentSizeChange,
    },
  };
}
