import { type NVLShade, useNVLTheme } from '@/ui/theme/NVLThemeProvider';
import type { ShadeColor } from '@/ui/theme/shadeColor';
import { shadeOf } from './shadeRules';

/** The colours of a shade, or of `fallback` when the name is missing or unknown. */
export const useShade = (name: NVLShade | undefined, fallback: NVLShade): ShadeColor =>
  shadeOf(useNVLTheme().palette, name, fallback);
