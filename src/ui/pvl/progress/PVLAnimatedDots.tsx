/*
 * Gives the shared dot animation a themed full stop to repeat, and passes the number of dots and
 * their visibility straight on.
 */
import { type StyleProp, StyleSheet } from 'react-native';
import { type LabelStyle, PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { AnimatedDots } from '@/ui/shared/progress/AnimatedDots';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';

type PVLAnimatedDotsProps = {
  themeShade?: PVLShade;
  numberOfDots?: number;
  isVisible?: boolean;
  textStyle?: StyleProp<LabelStyle>;
};

/**
 * `fontSize` has to match the drawn dot, so it is read from the flattened `textStyle`; without one
 * it is 14.
 */
export const PVLAnimatedDots = ({
  themeShade = 'c1',
  textStyle,
  ...dots
}: PVLAnimatedDotsProps) => (
  <AnimatedDots
    {...dots}
    fontSize={StyleSheet.flatten(textStyle)?.fontSize ?? 14}
    dot={
      <PVLLabel tag="b1" themeShade={themeShade} style={textStyle}>
        .
      </PVLLabel>
    }
  />
);
