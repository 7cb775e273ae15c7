import { Appearance } from 'react-native';

export const getColorScheme = (): 'light' | 'dark' =>
  Appearance.getColorScheme() === 'dark' ? 'dark' : 'light';

/** Calls `listener` at every change of the device's colour scheme until the answer is called. */
export function followColorScheme(listener: () => void): () => void {
  const subscription = Appearance.addChangeListener(listener);
  return () => subscription.remove();
}
