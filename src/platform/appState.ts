import { AppState } from 'react-native';

/** Calls `listener` each time the app comes to the front or leaves it. */
export function followAppState(listener: (isActive: boolean) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => listener(state === 'active'));
  return () => subscription.remove();
}
