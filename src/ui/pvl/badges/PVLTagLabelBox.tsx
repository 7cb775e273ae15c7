/*
 * Draws a bordered box with a caption row, a row of values and whatever the caller adds as
 * children. The one shade given colours the surface, the icon and the labels alike, while the
 * border has its own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';

type PVLTagLabelBoxProps = {
  label?: string;
  icon?: string;
  texts?: string | string[];
  themeShade?: PVLShade;
  themeShadeBorder?: PVLShade;
  children?: ReactNode;
};

/** One figure of a programme under its caption: how long, how hard, how often. */
export function PVLTagLabelBox({
  label,
  icon,
  texts = [],
  themeShade = 's1',
  themeShadeBorder = 'b1',
  children,
}: PVLTagLabelBoxProps) {
  // The default of texts is an empty list, which leaves the row of values in place without labels.
  // A string is wrapped first, since map needs a list.
  return (
    <PVLViewSurface themeShade={themeShade} themeShadeBorder={themeShadeBorder} style={styles.box}>
      <View style={styles.caption}>
        {icon && <PVLIcon name={icon} size={16} odd="t2" themeShade={themeShade} />}
        <PVLLabel tag="c2" odd="t2" themeShade={themeShade}>
          {label}
        </PVLLabel>
      </View>
      <View style={styles.texts}>
        {[texts].flat().map((text, place) => (
          <PVLLabel key={place} tag="b2" themeShade={themeShade}>
            {text}
          </PVLLabel>
        ))}
      </View>
      {children}
    </PVLViewSurface>
  );
}

/**
 * With flex 1, boxes side by side in a row share its width equally.
 */
const styles = StyleSheet.create({
  box: { flex: 1, borderWidth: 1, padding: 12, gap: 8 },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  texts: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
});
