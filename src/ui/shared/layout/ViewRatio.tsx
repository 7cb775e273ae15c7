import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type ViewRatioProps = {
  /** Width ÷ height. With 0 or less the box takes the room that its parent has. */
  aspectRatio?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const wideScreen = 16 / 9;

export function ViewRatio({ aspectRatio = wideScreen, style, children }: ViewRatioProps) {
  return (
    <View style={[aspectRatio > 0 ? { aspectRatio } : { flexGrow: 1 }, style]}>{children}</View>
  );
}
