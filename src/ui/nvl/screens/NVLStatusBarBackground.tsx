/*
 * Colours the band behind the status bar in the given shade, or in `surface` without a known one.
 */
import { useShade } from '@/ui/nvl/shades/useShade';
import { StatusBarBand } from '@/ui/shared/layout/StatusBarBand';
import type { NVLShade } from '@/ui/theme/NVLThemeProvider';

export function NVLStatusBarBackground({ themeShade }: { themeShade?: NVLShade }) {
  const { raw } = useShade(themeShade, 'surface');
  return <StatusBarBand color={raw} />;
}
