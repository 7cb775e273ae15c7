import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';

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
      <PVLLabel tag="s1" odd="t2" headingLevel={2} themeShade={themeShade} style={styleLabel}>
        {title}
      </PVLLabel>
    </PVLViewSurface>
  );
}

const styles = StyleSheet.create({
  header: { borderRadius: 0, paddingTop: 16, paddingBottom: 8 },
});
