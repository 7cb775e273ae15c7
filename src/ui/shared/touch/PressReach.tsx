import { View } from 'react-native';

/** Lets a small button be pressed a little outside its box, with a finger in a browser too. */
export function PressReach({ by }: { by: number }) {
  return <View aria-hidden style={{ position: 'absolute', inset: -by }} />;
}

/** Takes what a view holds away from screen readers, the Tab key and the pointer while `isOut`. */
export const outOfReach = (isOut: boolean) => ({ 'aria-hidden': isOut, inert: isOut });
