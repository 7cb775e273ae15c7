/*
 * Holds the colours set for the second kit and computes its palette from them and the current
 * light or dark mode. The mode comes from the member's selected theme and the device scheme, the
 * latter delayed until it is steady. The setters change state in the provider, which renders again
 * and hands a new palette to all who read the context.
 */
import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { getBundleConfigValue } from '@/app/config/config';
import { computeNVLPalette, type NVLPalette, type NVLSecondaryColors } from './nvlPalette';
import type { ResolvedMode } from './shadeColor';
import { resolveMode, setThemeMode, type ThemeMode, useThemeSetting } from './themeMode';

export type { NVLPalette, NVLSecondaryColors } from './nvlPalette';
export { type NVLShade, nvlThemeShadeList } from './nvlShades';

type NVLTheme = {
  setThemeMode: (mode: ThemeMode) => Promise<void>;
  themeColor: { mainColor: string };
  /** Sets the club's main colour. Without one the edition's comes back. */
  setThemeColor: (color?: string | null) => void;
  palette: NVLPalette;
  /** Sets the four colours beside the main one, and surfaces of the club's own. */
  setPaletteSecondaryColors: (
    paletteColors?: string[] | null,
    secondaryColors?: NVLSecondaryColors | null,
  ) => void;
};

const systemThemeTimeoutTime = 200;

const editionColor = () => getBundleConfigValue('mainColor', '#529496');

/**
 * What useNVLTheme returns outside a provider: a light palette in the edition's colour, with
 * colour setters that do nothing. setThemeMode is the real one even there.
 */
const NVLThemeContext = createContext<NVLTheme>({
  setThemeMode,
  themeColor: { mainColor: editionColor() },
  setThemeColor: () => {},
  palette: computeNVLPalette('light', editionColor()),
  setPaletteSecondaryColors: () => {},
});

/** The device's colour scheme once it has stayed the same for a moment. */
function useCalmScheme(deviceScheme: ResolvedMode): ResolvedMode {
  // Starts with the scheme of the first render, so only later changes wait.
  const [calmScheme, setCalmScheme] = useState(deviceScheme);
  useEffect(() => {
    const timer = setTimeout(() => setCalmScheme(deviceScheme), systemThemeTimeoutTime);
    // Each change cancels the timer before it: light to dark and back within 200 ms never sets
    // dark.
    return () => clearTimeout(timer);
  }, [deviceScheme]);
  return calmScheme;
}

export function NVLThemeProvider({ children }: { children?: ReactNode }) {
  const { selectedTheme, deviceScheme } = useThemeSetting();
  const calmScheme = useCalmScheme(deviceScheme);
  const [mainColor, setMainColor] = useState(editionColor);
  const [paletteColors, setPaletteColors] = useState<string[] | null>();
  const [secondaryColors, setSecondaryColors] = useState<NVLSecondaryColors | null>();

  // Only the device's scheme is delayed; a theme that the member selects goes in at once.
  const mode = resolveMode({ selectedTheme, deviceScheme: calmScheme });
  const theme: NVLTheme = {
    setThemeMode,
    themeColor: { mainColor },
    setThemeColor: (color) => setMainColor(color ?? editionColor()),
    palette: computeNVLPalette(mode, mainColor, paletteColors, secondaryColors),
    // Both values are replaced at each call, so leaving one out clears what was set before.
    setPaletteSecondaryColors: (colors, surfaces) => {
      setPaletteColors(colors);
      setSecondaryColors(surfaces);
    },
  };
  return <NVLThemeContext value={theme}>{children}</NVLThemeContext>;
}

/** The second kit's theme. */
export const useNVLTheme = (): NVLTheme => use(NVLThemeContext);
