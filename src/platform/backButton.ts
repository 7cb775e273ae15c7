import { BackHandler } from 'react-native';

/** Calls `close` in place of what the back button would do. Returns the unsubscribe function. */
export function takeCloseRequests(close: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    close();
    return true;
  });
  return () => subscription.remove();
}

/** On a phone the navigation library listens to the back button itself. */
export const interceptBrowserBack = (_goBack: () => boolean) => () => {};
