import { DefaultTheme, type Theme } from '@react-navigation/native';
import { useContextTheme } from './PVLThemeProvider';

/** The colours of whatever the navigators render themselves. */
export function useNavigationTheme(): Theme {
  const { modeTheme, palette } = useContextTheme();
  return {
    ...DefaultTheme,
    dark: modeTheme === 'dark',
    colors: {
      primary: palette.s1.on,
      background: palette.s1.raw,
      card: palette.s1.raw,
      text: palette.s1.on,
      border: palette.b1.raw,
      notification: palette.c1.raw,
    },
  };
}
