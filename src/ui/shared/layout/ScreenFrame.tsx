import { HeaderHeightContext } from '@react-navigation/elements';
import { type ReactNode, use } from 'react';
import {
  KeyboardAvoidingView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useContextKeyboard } from '@/ui/shared/keyboard/KeyboardProvider';
import { OrientationLock } from './OrientationLock';
import { IsUnderSystemBarContext, TabBarHeightContext } from './screenBottom';

export type ScreenFrameProps = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  safeAreaStyle?: StyleProp<ViewStyle>;
  /** Lets the content reach under the status bar. */
  disableSafeViewArea?: boolean;
};

/** Keeps a screen upright, and clear of the keyboard and the system's bars. */
export function ScreenFrame({
  children,
  style,
  safeAreaStyle,
  disableSafeViewArea = false,
  statusBarBackground,
}: ScreenFrameProps & { statusBarBackground: ReactNode }) {
  const { isKeyboardShown } = useContextKeyboard();
  const isUnderHeader = Boolean(use(HeaderHeightContext));
  const isOverTabs = use(TabBarHeightContext) > 0;
  const content = (
    <View style={[styles.fill, style]}>
      <OrientationLock orientation="portrait" />
      <IsUnderSystemBarContext value={disableSafeViewArea}>{children}</IsUnderSystemBarContext>
    </View>
  );
  return (
    <KeyboardSpacer>
      {disableSafeViewArea ? (
        <>
          {content}
          {statusBarBackground}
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

type KeyboardSpacerProps = {
  /** Renders the children without any container. */
  hidden?: boolean;
  /** Leaves the stack's header out of account. */
  disabledVerticalOffset?: boolean;
  /** Taken off the offset while the keyboard is hidden. */
  negativeVerticalOffset?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Keeps its content above the on-screen keyboard. */
function KeyboardSpacer({ hidden = false, children, ...spacer }: KeyboardSpacerProps) {
  return hidden ? children : <KeyboardSpacerView {...spacer}>{children}</KeyboardSpacerView>;
}

function KeyboardSpacerView({
  disabledVerticalOffset = false,
  negativeVerticalOffset = 0,
  style,
  children,
}: KeyboardSpacerProps) {
  const { isKeyboardShown, avoidKeyboardSpacing } = useContextKeyboard();
  const headerHeight = use(HeaderHeightContext) ?? 0;
  const offset = disabledVerticalOffset ? 0 : headerHeight;
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={isKeyboardShown && !avoidKeyboardSpacing}
      keyboardVerticalOffset={isKeyboardShown ? offset : offset - negativeVerticalOffset}
      style={[styles.view, style]}
    >
      {children}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, view: { flex: 1 } });
