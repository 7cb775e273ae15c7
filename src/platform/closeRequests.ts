import { BackHandler } from 'react-native';

/** Calls `close` in place of what the back button would do, until the answer is called. */
export function takeCloseRequests(close: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    close();
    return true;
  });
  return () => subscription.remove();
}
