/*
 * Draws a large spinner centred in a container that fills its parent, in the `alt` colour of shade
 * `c1`.
 */
import {
  type ActivityIndicatorProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Spinner } from '@/ui/shared/progress/Spinner';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';

type MediumProgressProps = ActivityIndicatorProps & { containerStyle?: StyleProp<ViewStyle> };

/** Says that a whole screen is loading. */
export function MediumProgress({ containerStyle, ...indicator }: MediumProgressProps) {
  const { palette } = useContextTheme();
  // The caller's values come last in both places: `containerStyle` can undo the filling, and a
  // passed `size` or `color` replaces the default.
  return (
    <View style={[styles.container, containerStyle]}>
      <Spinner size="large" color={palette.c1.alt} {...indicator} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
