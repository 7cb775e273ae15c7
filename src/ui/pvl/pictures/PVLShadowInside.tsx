import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import {
  LinearGradientBackground,
  type LinearGradientBackgroundProps,
} from '@/ui/pvl/surfaces/LinearGradientBackground';
import { followedCorners } from '@/ui/shared/layout/followedCorners';

export type PVLShadowInsideProps = Pick<
  LinearGradientBackgroundProps,
  'hide' | 'opacities' | 'themeShade'
> & {
  direction?: 'vTop' | 'vBottom';
  style?: StyleProp<ViewStyle>;
  styleGradient?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function PVLShadowInside({
  style,
  styleGradient,
  children,
  ...gradient
}: PVLShadowInsideProps) {
  return (
    <View style={[styles.box, style]}>
      {children}
      <LinearGradientBackground
        {...gradient}
        style={[followedCorners(style, children), styleGradient]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { flexGrow: 1, alignSelf: 'stretch' } });
