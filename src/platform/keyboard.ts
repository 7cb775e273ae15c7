import { Keyboard } from 'react-native';

/** Calls `listener` when the on-screen keyboard has appeared and when it has gone. */
export function followKeyboard(listener: (isShown: boolean) => void): () => void {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', () => listener(true)),
    Keyboard.addListener('keyboardDidHide', () => listener(false)),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}

/** Also for `onScrollBeginDrag`: in a browser `keyboardDismissMode` acts on scrolling by code too. */
export const dismissKeyboard = (): void => Keyboard.dismiss();
