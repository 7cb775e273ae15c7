import { StyleSheet } from 'react-native';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';

/** The small bar that says: this panel can be swiped away. */
export function PVLGrabModal() {
  return <PVLViewSurface themeShade="b1" style={styles.bar} />;
}

const styles = StyleSheet.create({
  bar: { width: 40, height: 3, margin: 8, alignSelf: 'center' },
});
