/*
 * Centres a turning arc in the free space of its parent.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TurningArc, type TurningArcProps } from './TurningArc';

/**
 * The arc's props are spread after the defaults, so one that is passed as `undefined` still
 * replaces its default.
 */
type MediumProgressProps = Partial<TurningArcProps> & { containerStyle?: StyleProp<ViewStyle> };

const colors = ['red', 'green', 'blue'];

/** Says that a whole screen or widget is loading. */
export const MediumProgress = ({ containerStyle, ...arc }: MediumProgressProps) => (
  <View style={[styles.container, containerStyle]}>
    <TurningArc size={85} thickness={3} color={colors} {...arc} />
  </View>
);

const styles = StyleSheet.create({
  container: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
