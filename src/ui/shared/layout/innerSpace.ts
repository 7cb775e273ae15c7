import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

const asNumber = (...spaces: unknown[]): number =>
  spaces.find((space): space is number => typeof space === 'number') ?? 0;

/** The space that a style leaves above and below its content. */
export function innerSpace(style: StyleProp<ViewStyle>): { top: number; bottom: number } {
  const { padding, paddingVertical, paddingTop, paddingBottom } = StyleSheet.flatten(style) ?? {};
  return {
    top: asNumber(paddingTop, paddingVertical, padding),
    bottom: asNumber(paddingBottom, paddingVertical, padding),
  };
}
