import { StyleSheet, View, type ViewProps } from 'react-native';

const chosenBySpace = ['checkbox', 'radio', 'switch', 'tab'];

/** Ticks and chooses by the space bar, as every page does. The library knows it for buttons only. */
const pressBySpace: ViewProps['onKeyDown'] = ({ nativeEvent }) => {
  const event = nativeEvent as unknown as KeyboardEvent;
  const { key, target, repeat } = event;
  if (key !== ' ' || !(target instanceof HTMLElement)) return;
  if (!chosenBySpace.includes(target.getAttribute('role') ?? '')) return;
  event.preventDefault(); // Otherwise the page would scroll.
  if (!repeat) target.click();
};

/** A browser finds gestures without a root of their own. */
export const GestureRoot = (props: ViewProps) => (
  <View onKeyDown={pressBySpace} {...props} style={[styles.root, props.style]} />
);

const styles = StyleSheet.create({ root: { flex: 1 } });
