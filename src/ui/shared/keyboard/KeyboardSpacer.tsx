import { HeaderHeightContext } from '@react-navigation/elements';
import { type ReactNode, use } from 'react';
import { KeyboardAvoidingView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useContextKeyboard } from './KeyboardProvider';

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
export function KeyboardSpacer({ hidden = false, children, ...spacer }: KeyboardSpacerProps) {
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

const styles = StyleSheet.create({ view: { flex: 1 } });
