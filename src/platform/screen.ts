import { restoreSystemBrightnessAsync, setBrightnessAsync } from 'expo-brightness';
import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture';

/**
 * Makes the app's window as bright as the screen gets until the returned function is called. Other apps keep
 * their brightness meanwhile, and afterwards the window follows the member's setting again.
 */
export function brightenScreen(): () => void {
  setBrightnessAsync(1).catch(() => {});
  return () => void restoreSystemBrightnessAsync().catch(() => {});
}

/** Keeps the app out of screenshots and recordings until the returned function is called. */
export function preventScreenCapture(): () => void {
  preventScreenCaptureAsync().catch(() => {});
  return () => void allowScreenCaptureAsync().catch(() => {});
}
