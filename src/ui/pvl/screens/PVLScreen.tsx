import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { HeaderHeightContext } from '@react-navigation/elements';
import { type ReactNode, use } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useContextKeyboard } from '@/ui/shared/keyboard/KeyboardProvider';
import { KeyboardSpacer } from '@/ui/shared/keyboard/KeyboardSpacer';
import { OrientationLock } from '@/ui/shared/layout/OrientationLock';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { PVLStatusBarBackground } from './PVLStatusBarBackground';

type PVLScreenProps = {
  children?: ReactNode;
  themeShade?: PVLShade;
  style?: StyleProp<ViewStyle>;
  safeAreaStyle?: StyleProp<ViewStyle>;
  /** Lets the content reach under the status bar. */
  disableSafeViewArea?: boolean;
  /** Only together with `disableSafeViewArea`. */
  showStatusBarBackground?: boolean;
};

/** The root of a screen of the first kit. */
export function PVLScreen({
  children,
  themeShade,
  style,
  safeAreaStyle,
  disableSafeViewArea = false,
  showStatusBarBackground = false,
}: PVLScreenProps) {
  const { palette } = useContextTheme();
  const { isKeyboardShown } = useContextKeyboard();
  const isUnderHeader = Boolean(use(HeaderHeightContext));
  const isOverTabs = Boolean(use(BottomTabBarHeightContext));
  const content = (
    <View style={[styles.fill, themeShade && { backgroundColor: palette[themeShade].raw }, style]}>
      <OrientationLock orientation="portrait" />
      {children}
    </View>
  );
  return (
    <KeyboardSpacer>
      {disableSafeViewArea ? (
        <>
          {content}
          <PVLStatusBarBackground show={showStatusBarBackground} themeShade={themeShade} />
        </>
      ) : (
        // A header, the tabs and the keyboard already keep clear of the system's bars.
        <SafeAreaView
          edges={{
            top: isUnderHeader ? 'off' : 'additive',
            right: 'additive',
            bottom: isOverTabs || isKeyboardShown ? 'off' : 'additive',
            left: 'additive',
          }}
          style={[styles.fill, safeAreaStyle]}
        >
          {content}
        </SafeAreaView>
      )}
    </KeyboardSpacer>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
