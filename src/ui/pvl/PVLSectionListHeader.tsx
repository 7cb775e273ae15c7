/*
 * Puts a section title with the heading role on a themed surface, giving both the same shade so
 * that text and background match.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';
import { PVLLabel } from './PVLLabel';
import { PVLViewSurface } from './PVLViewSurface';

type PVLSectionListHeaderProps = {
  title?: string;
  themeShade?: PVLShade;
  style?: StyleProp<ViewStyle>;
  styleLabel?: StyleProp<TextStyle>;
};

export function PVLSectionListHeader({
  title,
  themeShade = 's1',
  style,
  styleLabel,
}: PVLSectionListHeaderProps) {
  return (
    <PVLViewSurface themeShade={themeShade} style={[styles.header, style]}>
      <PVLLabel tag="s1" odd="t2" role="heading" themeShade={themeShade} style={styleLabel}>
        {title}
      </PVLLabel>
    </PVLViewSurface>
  );
}

/**
 * The zero radius overrides the surface's default of 12, giving the header square corners across
 * the list.
 */
const styles = StyleSheet.create({
  header: { borderRadius: 0, paddingTop: 16, paddingBottom: 8 },
});
