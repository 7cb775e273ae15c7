/*
 * Makes a single label pressable for use in a header, with the caller's style laid over its own.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';

/**
 * The handler is called without arguments, so the press event doesn't reach it.
 */
type HeaderTextButtonProps = { title: string; onPress(): void; style?: StyleProp<ViewStyle> };

/** A word at the end of a header, such as "Quit". */
export const HeaderTextButton = ({ title, onPress, style }: HeaderTextButtonProps) => (
  <Touchable onPress={() => onPress()} style={[styles.button, style]}>
    <PVLLabel tag="b2">{title}</PVLLabel>
  </Touchable>
);

/**
 * The height gives a short word enough room for a finger.
 */
const styles = StyleSheet.create({
  button: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 16 },
});
