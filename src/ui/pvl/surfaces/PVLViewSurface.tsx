/*
 * Gives a plain View the common surface look; the caller's style comes last and wins where both
 * set the same property.
 */
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { type SurfaceProps, useSurfaceStyle } from './useSurfaceStyle';

type PVLViewSurfaceProps = SurfaceProps &
  Omit<ViewProps, 'style'> & {
    style?: StyleProp<ViewStyle>;
  };

export function PVLViewSurface({
  themeShade,
  themeShadeBorder,
  style,
  ...view
}: PVLViewSurfaceProps) {
  const surface = useSurfaceStyle({ themeShade, themeShadeBorder });
  return <View {...view} style={[surface, style]} />;
}
