import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type VLGrayscaleProps = {
  /** Leaves the colours alone. The children stay mounted when it changes. */
  hide?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export const VLGrayscale = ({ hide = false, style, children }: VLGrayscaleProps) => (
  <View style={[!hide && styles.grey, style]}>{children}</View>
);

const styles = StyleSheet.create({ grey: { filter: 'grayscale(1)' } });
