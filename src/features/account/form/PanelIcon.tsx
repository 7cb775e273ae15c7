/*
 * Draws a named icon centred over a faint rounded square of the c1 shade.
 */
import { StyleSheet, View } from 'react-native';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';

/** Opens a panel that has no picture. */
export function PanelIcon({ name }: { name: string }) {
  return (
    <View style={styles.frame}>
      <PVLViewSurface themeShade="c1" style={[StyleSheet.absoluteFill, styles.tint]} />
      <PVLIcon name={name} size={36} themeShadeAlt="c1" />
    </View>
  );
}

/**
 * Only the tint layer is faded, so the icon over it keeps full strength, with 18 free on each
 * side: (72 - 36) / 2.
 */
const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', width: 72, height: 72 },
  tint: { borderRadius: 24, opacity: 0.14 },
});
