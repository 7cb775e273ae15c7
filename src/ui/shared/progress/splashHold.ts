import { useIsFocused } from '@react-navigation/native';
import { createContext, use, useLayoutEffect } from 'react';

/** Keeps the start's splash up until the returned function is called. */
type HoldSplash = () => () => void;

export const SplashHoldContext = createContext<HoldSplash>(() => () => {});

/**
 * Keeps the start's splash over the screen while `isUnknown`. For what shows nothing until it knows:
 * when it appears, it pushes the rest away from under the finger.
 */
export function useSplashHold(isUnknown: boolean): void {
  const hold = use(SplashHoldContext);
  const isFocused = useIsFocused();
  useLayoutEffect(
    () => (isUnknown && isFocused ? hold() : undefined),
    [hold, isUnknown, isFocused],
  );
}
