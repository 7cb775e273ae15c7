/*
 * Renders a short text in a pill, with surface and label sharing one shade and an optional border.
 */
import { StyleSheet } from 'react-native';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';
import { PVLLabel } from './PVLLabel';
import { PVLViewSurface } from './PVLViewSurface';

type PVLTagLabelProps = { text?: string; themeShade?: PVLShade; themeShadeBorder?: PVLShade };

export function PVLTagLabel({ text = '', themeShade = 's2', themeShadeBorder }: PVLTagLabelProps) {
  return (
    <PVLViewSurface themeShade={themeShade} themeShadeBorder={themeShadeBorder} style={styles.pill}>
      <PVLLabel tag="s1" themeShade={themeShade}>
        {text}
      </PVLLabel>
    </PVLViewSurface>
  );
}

/**
 * The pill never exceeds its parent's width, and its radius replaces the surface's smaller one.
 */
const styles = StyleSheet.create({
  pill: { maxWidth: '100%', borderRadius: 32, paddingHorizontal: 12, paddingVertical: 6 },
});
