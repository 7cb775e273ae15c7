import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { dismissKeyboard } from '@/platform/keyboard';
import { useContextKeyboard } from '@/ui/shared/keyboard/KeyboardProvider';
import { useReduceMotion } from '@/ui/theme/useReduceMotion';

const animationBlockTime = 300;

/** The step that a wizard shows, and the position that slides after it. */
export function useWizardStep(initialIndex: number, stepCount: number) {
  const last = Math.max(0, stepCount - 1);
  const [index, setIndex] = useState(() => Math.min(Math.max(0, initialIndex), last));
  const [position] = useState(() => new Animated.Value(index));
  const isMotionReduced = useReduceMotion();
  const { isKeyboardShown } = useContextKeyboard();

  // A screen may drop steps once it knows more of the member.
  if (index > last) setIndex(last);

  // Two quick presses may come before the first one is rendered.
  const current = useRef(index);
  useLayoutEffect(() => {
    current.current = index;
  }, [index]);

  useEffect(() => {
    const duration = isMotionReduced ? 0 : animationBlockTime;
    const slide = Animated.timing(position, { toValue: index, duration, useNativeDriver: false });
    slide.start();
    return () => slide.stop();
  }, [position, index, isMotionReduced]);

  const [reachedIndex, setReachedIndex] = useState(index);
  useEffect(() => {
    const timer = setTimeout(() => setReachedIndex(index), animationBlockTime);
    return () => clearTimeout(timer);
  }, [index]);

  /** Returns whether there was such a step to go to. */
  const moveBy = (steps: number): boolean => {
    const next = current.current + steps;
    if (next < 0 || next > last) return false;
    // Otherwise the member would go on typing into a field that is out of sight.
    if (isKeyboardShown) dismissKeyboard();
    current.current = next;
    setIndex(next);
    return true;
  };

  return { index, isLast: index === last, isMoving: index !== reachedIndex, position, moveBy };
}
