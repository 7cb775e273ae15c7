import { type ReactNode, use } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LinearGradientBackground } from '@/ui/pvl/surfaces/LinearGradientBackground';
import { useContextKeyboard } from '@/ui/shared/keyboard/KeyboardProvider';
import { IsUnderSystemBarContext } from '@/ui/shared/layout/screenBottom';
import { ScreenFoot } from '@/ui/shared/toast/ScreenFoot';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';

type PVLScreenFootProps = {
  /** That of the screen. */
  themeShade?: PVLShade;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The room that a list leaves at its end, so that its last row can scroll out of the fading. */
export const fadingHeight = 28;

/** Holds a screen's main button below what scrolls, which fades out towards it. */
export function PVLScreenFoot({ themeShade = 's1', style, children }: PVLScreenFootProps) {
  const { palette } = useContextTheme();
  const { isKeyboardShown } = useContextKeyboard();
  const { bottom } = useSafeAreaInsets();
  const paddingBottom = use(IsUnderSystemBarContext) && !isKeyboardShown ? bottom : 0;
  return (
    <View style={{ paddingBottom, backgroundColor: palette[themeShade].raw }}>
      <View style={styles.fading}>
        <LinearGradientBackground
          themeShade={themeShade}
          opacities={[0, 1, 1]}
          locations={[0, 0.75, 1]}
        />
      </View>
      <ScreenFoot style={[styles.foot, style]}>{children}</ScreenFoot>
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { paddingHorizontal: 16, paddingBottom: 16 },
  fading: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: '100%',
    height: fadingHeight,
    pointerEvents: 'none',
  },
});
