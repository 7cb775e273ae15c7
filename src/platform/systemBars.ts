import { NavigationBar } from 'expo-navigation-bar';
import { StatusBar } from 'react-native';

/** Draws the status bar's icons dark, for a bright surface under them, or light. */
export const setStatusBarIcons = (tone: 'dark' | 'light'): void =>
  StatusBar.setBarStyle(`${tone}-content`, true);

/** The buttons at the screen's foot lie on the app: `mode` says how bright it is there. */
export function setNavigationBarMode(mode: 'dark' | 'light'): void {
  // The library skips the style that it set last, though a renewed window has the system's again. So
  // it is told the other one first.
  NavigationBar.setStyle(mode);
  // It takes the colour of the buttons, whatever its types say.
  NavigationBar.setStyle(mode === 'dark' ? 'light' : 'dark');
}

export const setStatusBarHidden = (isHidden: boolean): void => StatusBar.setHidden(isHidden);
