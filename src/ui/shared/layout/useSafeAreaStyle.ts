/*
 * Flattens a style and adds the device's insets to the spacing it already has, instead of
 * replacing it.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type KeyStyle = 'paddingBottom' | 'paddingTop' | 'paddingVertical' | 'bottom';

/** The style with the device's safe area added to one of its properties. */
export function useSafeAreaStyle(
  style?: StyleProp<ViewStyle>,
  { keyStyle = 'paddingBottom' }: { keyStyle?: KeyStyle } = {},
): ViewStyle {
  const insets = useSafeAreaInsets();
  const flat = StyleSheet.flatten(style) ?? {};
  // The more specific property wins: with a `padding` of 8 and an inset of 34, `paddingBottom`
  // becomes 42.
  const added = (key: 'paddingBottom' | 'paddingTop' | 'bottom', inset: number) => {
    const general = key === 'bottom' ? undefined : (flat.paddingVertical ?? flat.padding);
    return { [key]: Number(flat[key] ?? general ?? 0) + inset };
  };
  if (keyStyle === 'bottom') return { ...flat, ...added('bottom', insets.bottom) };
  // `paddingVertical` passes both checks and gets each end by itself, since the two insets can
  // differ.
  return {
    ...flat,
    ...(keyStyle !== 'paddingTop' && added('paddingBottom', insets.bottom)),
    ...(keyStyle !== 'paddingBottom' && added('paddingTop', insets.top)),
  };
}
