import { legibleOn } from '@/ui/theme/contrast';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';

/** The report's pale grey, darkened where a light card would swallow it. */
export function useGreyTitle(): string {
  const { palette } = useContextTheme();
  return legibleOn(palette.s1.raw, palette['inbody.greyTitle'].raw, 4.5);
}
