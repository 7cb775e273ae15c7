/*
 * Resolves the member's choice and the device's scheme to one mode, builds the palette for it and
 * hands both down through a context. The latest palette also sits in the module variable
 * `lastBuild`, which rendering refreshes and `getCurrentPalette` reads, so code outside of
 * components sees what was built last. `setPaletteColors` is the setter of the provider's state,
 * so new club colours take effect with the next render.
 */
import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { setPageColors } from '@/platform/page';
import { computePalette, type PVLPalette, type PVLPaletteColors } from './pvlPalette';
import type { ResolvedMode } from './shadeColor';
import { resolveMode, setThemeMode, type ThemeMode, useThemeSetting } from './themeMode';

export { luminancePVL, type PVLPalette, type PVLPaletteColors } from './pvlPalette';
export { type PVLShade, themeShadeList } from './pvlShades';
export type { ResolvedMode, ShadeColor } from './shadeColor';

type PVLTheme = {
  /** The mode in which the app is shown. */
  modeTheme: ResolvedMode;
  /** The member's choice. */
  selectedTheme: ThemeMode;
  setSelectedTheme: (mode: ThemeMode) => Promise<void>;
  palette: PVLPalette;
  /** Sets the club's own colours. Without an argument the edition's colour comes back. */
  setPaletteColors: (colors?: PVLPaletteColors | null) => void;
};

type Build = { mode: ResolvedMode; colors?: PVLPaletteColors | null; palette: PVLPalette };

let lastBuild: Build = { mode: 'light', palette: computePalette('light') };

function buildPalette(mode: ResolvedMode, colors: Build['colors']): PVLPalette {
  // Colours are compared by identity: an equal but new object builds anew, and one changed in
  // place would leave the old palette standing. Unchanged input gives back the same palette
  // object.
  if (lastBuild.mode !== mode || lastBuild.colors !== colors) {
    lastBuild = { mode, colors, palette: computePalette(mode, colors) };
  }
  return lastBuild.palette;
}

/** The palette on screen, for code outside of components. */
export const getCurrentPalette = (): PVLPalette => lastBuild.palette;

const PVLThemeContext = createContext<PVLTheme>({
  modeTheme: 'light',
  selectedTheme: 'system',
  setSelectedTheme: setThemeMode,
  palette: lastBuild.palette,
  setPaletteColors: () => {},
});

export function PVLThemeProvider({ children }: { children?: ReactNode }) {
  const setting = useThemeSetting();
  const [colors, setPaletteColors] = useState<PVLPaletteColors | null>();
  const modeTheme = resolveMode(setting);
  const palette = buildPalette(modeTheme, colors);
  const surface = palette.s1.raw;
  // Depends on the colour's text instead of the palette, so club colours that leave `s1` alone
  // don't run the effect again.
  useEffect(() => setPageColors(modeTheme, surface), [modeTheme, surface]);
  const theme: PVLTheme = {
    modeTheme,
    selectedTheme: setting.selectedTheme,
    setSelectedTheme: setThemeMode,
    palette,
    setPaletteColors,
  };
  return <PVLThemeContext value={theme}>{children}</PVLThemeContext>;
}

/** The first kit's theme. */
export const useContextTheme = (): PVLTheme => use(PVLThemeContext);
