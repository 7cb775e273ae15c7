import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture';

/** Keeps the app out of screenshots and recordings until the returned function is called. */
export function preventScreenCapture(): () => void {
  preventScreenCaptureAsync().catch(() => {});
  return () => void allowScreenCaptureAsync().catch(() => {});
}
