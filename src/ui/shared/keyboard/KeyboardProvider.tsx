/*
 * Tells the components below whether the on-screen keyboard is shown, and dismisses it on a tap
 * that nothing else takes. One subscription to the platform feeds both the listeners, which are
 * called directly, and the state, which rerenders the readers of the context.
 */
import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { createListenerList, type Subscription } from '@/app/events';
import { dismissKeyboard, followKeyboard } from '@/platform/keyboard';

type KeyboardContextValue = {
  isKeyboardShown: boolean;
  /** Set while a screen makes room for the keyboard itself. */
  avoidKeyboardSpacing: boolean;
  setAvoidKeyboardSpacing: (isAvoided: boolean) => void;
  /** Calls `listener` each time the keyboard has appeared or gone. */
  addKeyboardListener: (listener: (isShown: boolean) => void) => Subscription;
};

/**
 * Lives outside the component, so `add` stays the same function across renders and also works from
 * the default context.
 */
const listeners = createListenerList<boolean>();

const KeyboardContext = createContext<KeyboardContextValue>({
  isKeyboardShown: false,
  avoidKeyboardSpacing: false,
  setAvoidKeyboardSpacing: () => {},
  addKeyboardListener: listeners.add,
});

export const useContextKeyboard = (): KeyboardContextValue => use(KeyboardContext);

export function KeyboardProvider({ children }: { children?: ReactNode }) {
  const [isKeyboardShown, setIsKeyboardShown] = useState(false);
  const [avoidKeyboardSpacing, setAvoidKeyboardSpacing] = useState(false);

  // Subscribes once per mount; what `followKeyboard` returns becomes the cleanup of the effect.
  useEffect(
    () =>
      followKeyboard((isShown) => {
        // Listeners run before the state is set, so one that reads the context still finds the old
        // value.
        listeners.call(isShown);
        setIsKeyboardShown(isShown);
      }),
    [],
  );

  return (
    <KeyboardContext
      value={{
        isKeyboardShown,
        avoidKeyboardSpacing,
        setAvoidKeyboardSpacing,
        addKeyboardListener: listeners.add,
      }}
    >
      <DismissKeyboardPressable style={styles.screen}>{children}</DismissKeyboardPressable>
    </KeyboardContext>
  );
}

type DismissKeyboardPressableProps = { style?: StyleProp<ViewStyle>; children?: ReactNode };

/** Dismisses the keyboard on a tap beside everything that can be pressed. */
function DismissKeyboardPressable({ style, children }: DismissKeyboardPressableProps) {
  // Touches are offered to the innermost view first, so this one is asked only if no child claims
  // them. It declines while the keyboard is hidden.
  const { isKeyboardShown } = useContextKeyboard();
  return (
    <View
      accessible={false}
      style={style}
      onStartShouldSetResponder={() => isKeyboardShown}
      onResponderRelease={dismissKeyboard}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
