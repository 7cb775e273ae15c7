import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture';

/** Keeps the app out of screenshots and recordings until the answer is called. */
export function preventScreenCapture(): () => void {
  const prevented = preventScreenCaptureAsync().catch(() => {});
  return () => void prevented.then(() => allowScreenCaptureAsync()).catch(() => {});
}
