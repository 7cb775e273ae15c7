import { AccessibilityInfo } from 'react-native';

/** Calls `listener` with whether the member wants less motion: once soon, then at every change. */
export function followReduceMotion(listener: (isReduced: boolean) => void): () => void {
  const subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', listener);
  AccessibilityInfo.isReduceMotionEnabled().then(listener, () => {});
  return () => subscription.remove();
}
