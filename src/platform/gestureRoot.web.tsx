import { useEffect } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { moveBetweenTabs, prepareTabStops } from './browser/tabLists';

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

/** A browser finds gestures without a root of their own, but not all that keys do on a page. */
export function GestureRoot(props: ViewProps) {
  useEffect(() => {
    // A text field keeps its keys to itself.
    document.addEventListener('keydown', prepareTabStops, true);
    document.addEventListener('keydown', moveBetweenTabs);
    return () => {
      document.removeEventListener('keydown', prepareTabStops, true);
      document.removeEventListener('keydown', moveBetweenTabs);
    };
  }, []);
  return <View onKeyDown={pressBySpace} {...props} style={[styles.root, props.style]} />;
}

const styles = StyleSheet.create({ root: { flex: 1 } });
