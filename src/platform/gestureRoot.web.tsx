import { StyleSheet, View, type ViewProps } from 'react-native';

/** A browser finds gestures without a root of their own. */
export const GestureRoot = (props: ViewProps) => (
  <View {...props} style={[styles.root, props.style]} />
);

const styles = StyleSheet.create({ root: { flex: 1 } });
