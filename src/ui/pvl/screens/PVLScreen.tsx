/*
 * Adds the theme to the shared screen frame: a background from the palette and a band behind the
 * status bar. Everything else passes through to `ScreenFrame`, which does the layout.
 */
import { ScreenFrame, type ScreenFrameProps } from '@/ui/shared/layout/ScreenFrame';
import { StatusBarBand } from '@/ui/shared/layout/StatusBarBand';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';

type PVLScreenProps = ScreenFrameProps & {
  themeShade?: PVLShade;
  /** Only together with `disableSafeViewArea`. */
  showStatusBarBackground?: boolean;
};

/** The root of a screen of the first kit. */
export function PVLScreen({
  themeShade,
  style,
  showStatusBarBackground = false,
  ...frame
}: PVLScreenProps) {
  const { palette } = useContextTheme();
  // Without a `themeShade` no background is set here, and the caller's `style` comes last, so it
  // can replace the shade's colour.
  return (
    <ScreenFrame
      {...frame}
      style={[themeShade && { backgroundColor: palette[themeShade].raw }, style]}
      statusBarBackground={
        <PVLStatusBarBackground show={showStatusBarBackground} themeShade={themeShade} />
      }
    />
  );
}

type PVLStatusBarBackgroundProps = { show?: boolean; themeShade?: PVLShade };

/**
 * An undefined shade falls back to `s1`, so the band has a colour even where the screen sets none.
 */
function PVLStatusBarBackground({ show = true, themeShade = 's1' }: PVLStatusBarBackgroundProps) {
  const { palette } = useContextTheme();
  return show ? <StatusBarBand color={palette[themeShade].raw} /> : null;
}
