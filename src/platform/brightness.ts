import { restoreSystemBrightnessAsync, setBrightnessAsync } from 'expo-brightness';

/**
 * Makes the app's window as bright as the screen gets until the returned function is called. Other apps keep
 * their brightness meanwhile, and afterwards the window follows the member's setting again.
 */
export function brightenScreen(): () => void {
  setBrightnessAsync(1).catch(() => {});
  return () => void restoreSystemBrightnessAsync().catch(() => {});
}
