/*
 * Draws the shared spinner in the accent of `c1`, which `contentColor` adjusts until it stands out
 * from the `background` shade as a text must.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { contentColor } from '@/ui/nvl/shades/shadeRules';
import { Spinner } from '@/ui/shared/progress/Spinner';
import { useContextTheme } from '@/ui/theme/NVLThemeProvider';

type LittleProgressProps = { size?: 'small' | 'large'; style?: StyleProp<ViewStyle> };

export function LittleProgress(indicator: LittleProgressProps) {
  const { palette } = useContextTheme();
  return <Spinner {...indicator} color={contentColor(palette, { themeShadeAlt: 'c1' })} />;
}
