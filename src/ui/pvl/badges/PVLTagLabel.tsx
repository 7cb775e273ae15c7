import { StyleSheet } from 'react-native';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';

type PVLTagLabelProps = {
  text?: string;
  themeShade?: PVLShade;
  themeShadeBorder?: PVLShade;
  maxFontSizeMultiplier?: number;
};

export function PVLTagLabel({
  text = '',
  themeShade = 's2',
  themeShadeBorder,
  maxFontSizeMultiplier,
}: PVLTagLabelProps) {
  return (
    <PVLViewSurface themeShade={themeShade} themeShadeBorder={themeShadeBorder} style={styles.pill}>
      <PVLLabel tag="s1" themeShade={themeShade} maxFontSizeMultiplier={maxFontSizeMultiplier}>
        {text}
      </PVLLabel>
    </PVLViewSurface>
  );
}

const styles = StyleSheet.create({
  pill: { maxWidth: '100%', borderRadius: 32, paddingHorizontal: 12, paddingVertical: 6 },
});
