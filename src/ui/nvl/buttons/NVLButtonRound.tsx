/*
 * Draws a round button that holds nothing but an icon, a plus by default, which is why its label
 * is required.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useShade } from '@/ui/nvl/shades/useShade';
import { NVLIcon, type NVLIconProps } from '@/ui/nvl/text/NVLIcon';
import { Touchable } from '@/ui/shared/touch/Touchable';
import type { NVLShade } from '@/ui/theme/NVLThemeProvider';

type NVLButtonRoundProps = {
  onPress: () => void;
  'aria-label': string;
  iconProps?: NVLIconProps;
  themeShade?: NVLShade;
  isDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function NVLButtonRound({
  iconProps = { name: 'plus' },
  themeShade = 'c1',
  isDisabled = false,
  style,
  ...touchable
}: NVLButtonRoundProps) {
  // A disabled button drops the caller's shade for both the circle and the icon, so the two still
  // match.
  const shade = isDisabled ? 'neutral' : themeShade;
  const { alt } = useShade(shade, 'c1');
  return (
    <Touchable
      {...touchable}
      disabled={isDisabled}
      style={[styles.circle, { backgroundColor: alt }, style]}
    >
      <NVLIcon {...iconProps} themeShade={shade} />
    </Touchable>
  );
}

/**
 * A radius of 50 keeps a square button round up to a side of 100.
 */
const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', padding: 10, borderRadius: 50 },
});
