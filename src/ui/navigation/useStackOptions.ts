import type { StackNavigationOptions } from '@react-navigation/stack';
import { inCurrentLanguage } from '@/localization/LocalizationProvider';
import { useNVLTheme } from '@/ui/theme/NVLThemeProvider';
import { useReduceMotion } from '@/ui/theme/useReduceMotion';
import { headerOptions } from './headerOptions';

/**
 * The props that every stack and group of screens shares: `<Stack.Navigator {...useStackOptions()}>`.
 * Headers take the second kit's palette; with `hasPalette: false`, the navigation theme's colours.
 */
export function useStackOptions(overrides?: StackNavigationOptions, { hasPalette = true } = {}) {
  const { palette } = useNVLTheme();
  const isMotionReduced = useReduceMotion();
  return {
    screenOptions: headerOptions(hasPalette ? palette : null, isMotionReduced, overrides),
    screenLayout: inCurrentLanguage,
  };
}
