import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { outOfReach } from '@/ui/shared/touch/PressReach';
import { useContextKeyboard } from './KeyboardProvider';

type ViewKeyboardHiderProps = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Shows or collapses the content whatever the keyboard does. */
  forceVisible?: boolean;
  /** Shows the content only while the keyboard is there. */
  inverseVisible?: boolean;
};

/** Makes room for the keyboard: its content takes no height while the keyboard is shown. */
export function ViewKeyboardHider({
  children,
  style,
  forceVisible,
  inverseVisible = false,
}: ViewKeyboardHiderProps) {
  const { isKeyboardShown } = useContextKeyboard();
  const isVisible = forceVisible ?? isKeyboardShown === inverseVisible;
  return (
    <View {...outOfReach(!isVisible)} style={isVisible ? style : styles.collapsed}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ collapsed: { height: 0, overflow: 'hidden' } });
