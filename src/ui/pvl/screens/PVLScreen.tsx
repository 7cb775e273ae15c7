import { ScreenFrame, type ScreenFrameProps } from '@/ui/shared/layout/ScreenFrame';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { PVLStatusBarBackground } from './PVLStatusBarBackground';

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
