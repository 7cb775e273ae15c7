import { createContext, type ReactNode, use, useState } from 'react';
import { addAlpha } from './colors';
import { useContextTheme } from './PVLThemeProvider';

type GeometryContextValue = {
  /** Whether the shown screen wants the system's navigation bar out of its way. */
  hideNavigationBar: boolean;
  setHideNavigationBar: (isHidden: boolean) => void;
  colorStatusBar: string;
  /**
   * Colours the status bar until the returned function is called. The last caller's colour shows.
   */
  setColorStatusBarForce: (color?: string | null) => () => void;
};

type ForcedColor = { color?: string | null };

const statusBarAlpha = 0.8;

const GeometryContext = createContext<GeometryContextValue>({
  hideNavigationBar: false,
  setHideNavigationBar: () => {},
  colorStatusBar: '',
  setColorStatusBarForce: () => () => {},
});

export function GeometryProvider({ children }: { children?: ReactNode }) {
  const { palette } = useContextTheme();
  const [hideNavigationBar, setHideNavigationBar] = useState(false);
  const [forcedColors, setForcedColors] = useState<ForcedColor[]>([]);
  // One function for good: screens force their colour in an effect that depends on it.
  const [setColorStatusBarForce] = useState(() => (color?: string | null) => {
    const entry: ForcedColor = { color };
    setForcedColors((entries) => [...entries, entry]);
    return () => setForcedColors((entries) => entries.filter((other) => other !== entry));
  });
  const colorStatusBar = forcedColors.at(-1)?.color ?? addAlpha(palette.s1.raw, statusBarAlpha);
  return (
    <GeometryContext
      value={{ hideNavigationBar, setHideNavigationBar, colorStatusBar, setColorStatusBarForce }}
    >
      {children}
    </GeometryContext>
  );
}

export const useContextGeometry = (): GeometryContextValue => use(GeometryContext);
