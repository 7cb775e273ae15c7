import { Appearance } from 'react-native';

export const getColorScheme = (): 'light' | 'dark' =>
  Appearance.getColorScheme() === 'dark' ? 'dark' : 'light';

/** Calls `listener` when the device's colour scheme changes. Returns an unsubscribe function. */
export function followColorScheme(listener: () => void): () => void {
  const subscription = Appearance.addChangeListener(listener);
  return () => subscription.remove();
}
