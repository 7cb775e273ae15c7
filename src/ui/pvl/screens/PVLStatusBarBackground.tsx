/*
 * Draws a band behind the status bar in the raw colour of a shade, `s1` by default, or nothing
 * when `show` is false.
 */
import { StatusBarBand } from '@/ui/shared/layout/StatusBarBand';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';

type PVLStatusBarBackgroundProps = { show?: boolean; themeShade?: PVLShade };

export function PVLStatusBarBackground({
  show = true,
  themeShade = 's1',
}: PVLStatusBarBackgroundProps) {
  const { palette } = useContextTheme();
  return show ? <StatusBarBand color={palette[themeShade].raw} /> : null;
}
