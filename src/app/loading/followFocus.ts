import type { NavigationProp, ParamListBase } from '@react-navigation/native';

/**
 * Calls `onFocus` now if the screen is focused, and whenever it gets the focus back. What is
 * outside of a navigator always counts as focused. Returns a function that unsubscribes.
 */
export function followFocus(
  screen: NavigationProp<ParamListBase> | undefined,
  onFocus: () => void,
  onBlur: () => void = () => {},
): () => void {
  let isFocused = screen?.isFocused() ?? true;
  if (isFocused) onFocus();
  // A new screen gets a focus event right after its mount as well.
  const stopFocus = screen?.addListener('focus', () => {
    if (!isFocused) onFocus();
    isFocused = true;
  });
  const stopBlur = screen?.addListener('blur', () => {
    isFocused = false;
    onBlur();
  });
  return () => {
    stopFocus?.();
    stopBlur?.();
  };
}
