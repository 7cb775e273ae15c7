import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { followAppState } from '@/platform/appState';

type FocusableScreen = Pick<NavigationProp<ParamListBase>, 'isFocused' | 'addListener'> | undefined;

/**
 * Calls `onFocus` now if the screen is focused, and whenever it gets the focus back. What is
 * outside of a navigator always counts as focused. Returns a function that unsubscribes.
 */
export function followFocus(
  screen: FocusableScreen,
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

/**
 * Calls `onOpen` each time the member gets to see the screen: when it is focused, and when the app
 * comes back to the front with it. An app can stay in memory for days.
 */
export function followOpening(
  screen: FocusableScreen,
  onOpen: () => void,
  onBlur?: () => void,
): () => void {
  const stopFocus = followFocus(screen, onOpen, onBlur);
  const stopAppState = followAppState((isActive) => {
    if (isActive && (screen?.isFocused() ?? true)) onOpen();
  });
  return () => {
    stopFocus();
    stopAppState();
  };
}
