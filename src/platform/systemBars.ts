import { StatusBar } from 'react-native';

/** Draws the status bar's icons dark, for a bright surface under them, or light. */
export const setStatusBarIcons = (tone: 'dark' | 'light'): void =>
  StatusBar.setBarStyle(`${tone}-content`, true);
