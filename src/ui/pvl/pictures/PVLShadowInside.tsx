/*
 * Lays a gradient over its children by giving `ShadedPicture` a function that draws the shade with
 * the corners it is handed.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import {
  LinearGradientBackground,
  type LinearGradientBackgroundProps,
} from '@/ui/pvl/surfaces/LinearGradientBackground';
import { ShadedPicture } from '@/ui/shared/pictures/ShadedPicture';

export type PVLShadowInsideProps = Pick<
  LinearGradientBackgroundProps,
  'hide' | 'opacities' | 'themeShade'
> & {
  direction?: 'vTop' | 'vBottom';
  style?: StyleProp<ViewStyle>;
  /**
   * Applied after the corners from `ShadedPicture`, so a radius given here would replace theirs.
   */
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
    <ShadedPicture
      style={style}
      renderShade={(corners) => (
        <LinearGradientBackground {...gradient} style={[corners, styleGradient]} />
      )}
    >
      {children}
    </ShadedPicture>
  );
}
