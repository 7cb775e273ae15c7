/*
 * Draws the shared spinner in a colour of the current theme, picked by `themeShade` and `shade`.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Spinner } from '@/ui/shared/progress/Spinner';
import { type LabelShadeOdd, oddColor } from '@/ui/theme/oddColor';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';

type LittleProgressProps = {
  themeShade?: PVLShade;
  /** Which colour of the shade to draw in. */
  shade?: 'raw' | 'alt' | 'on';
  /**
   * With `t1` the palette colour is used as it is; other values send it through `oddColor`, which
   * also depends on the light or dark mode.
   */
  odd?: LabelShadeOdd;
  size?: 'small' | 'large';
  style?: StyleProp<ViewStyle>;
};

export function LittleProgress({
  themeShade = 'c1',
  shade = 'alt',
  odd = 't1',
  size,
  style,
}: LittleProgressProps) {
  const { palette, modeTheme } = useContextTheme();
  const color = palette[themeShade][shade];
  return (
    <Spinner
      color={odd === 't1' ? color : oddColor(modeTheme, odd, color)}
      size={size}
      style={style}
    />
  );
}
