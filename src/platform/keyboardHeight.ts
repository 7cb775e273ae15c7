import { Keyboard } from 'react-native';

/** Calls `listener` with how much of the screen the keyboard covers, above the system's own bar. */
export function followKeyboardHeight(listener: (height: number) => void): () => void {
  listener(Keyboard.metrics()?.height ?? 0);
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', (event) => listener(event.endCoordinates.height)),
    Keyboard.addListener('keyboardDidHide', () => listener(0)),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}
