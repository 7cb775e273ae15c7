// Stands in for React Native in the gallery. A browser knows neither a phone's text size nor, in a
// wide window, its screen.
import { type ComponentProps, createContext, use } from 'react';
import * as ReactNative from 'react-native';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

export * from 'react-native';

export const phoneScreen = { width: 412, height: 760 };

/** How much larger than designed the member wants texts. */
export const TextSizeContext = createContext(1);

export const useWindowDimensions = () => ({
  ...phoneScreen,
  scale: devicePixelRatio,
  fontScale: use(TextSizeContext),
});

type Scalable = {
  allowFontScaling?: boolean;
  maxFontSizeMultiplier?: number | null;
  style?: StyleProp<TextStyle>;
};

function useTextSize({ allowFontScaling = true, maxFontSizeMultiplier, style }: Scalable) {
  const chosen = use(TextSizeContext);
  const scale = Math.min(chosen, maxFontSizeMultiplier || chosen);
  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  if (scale === 1 || !allowFontScaling) return style;
  return [
    style,
    fontSize ? { fontSize: fontSize * scale } : undefined,
    lineHeight ? { lineHeight: lineHeight * scale } : undefined,
  ];
}

export const Text = (props: ComponentProps<typeof ReactNative.Text>) => (
  <ReactNative.Text {...props} style={useTextSize(props)} />
);

export const TextInput = (props: ComponentProps<typeof ReactNative.TextInput>) => (
  <ReactNative.TextInput {...props} style={useTextSize(props)} />
);
