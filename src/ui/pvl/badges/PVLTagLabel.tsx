/*
 * Draws the small badges that show a text, a captioned figure or a coloured dot in the theme's
 * colours. PVLTagLabel and PVLTagLabelBox hand one shade to the surface and to the labels on it,
 * so that text and background change together. PVLTagCircle has no surface and reads the palette
 * itself, because its SVG outline needs a raw colour rather than a shade name.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';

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
  // A single string and a list take the same path: "30 min" is wrapped to a list of one, and a
  // list is flattened by one level. The position serves as key, so two equal texts don't clash.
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

type PVLTagCircleProps = { color?: string | null; size?: number; themeShade?: PVLShade };

/**
 * An SVG outline is centred on the circle's edge, so the radius leaves room for half of it. With a
 * hairline of 0.5 the stroke is 1, and a size of 12 gives the radius 5.5, whose outline ends
 * exactly at 6.
 */
const stroke = 2 * StyleSheet.hairlineWidth;

export function PVLTagCircle({ color, size = 12, themeShade = 'b1' }: PVLTagCircleProps) {
  const { palette } = useContextTheme();
  // Comes after the hook, so that the hooks stay in order when a colour appears later.
  if (!color) return null;
  return (
    <Svg aria-hidden width={size} height={size}>
      <Circle
        cx={size / 2}
        cy={size / 2}
        r={(size - stroke) / 2}
        fill={color}
        stroke={palette[themeShade].raw}
        strokeWidth={stroke}
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  pill: { maxWidth: '100%', borderRadius: 32, paddingHorizontal: 12, paddingVertical: 6 },
  box: { flex: 1, borderWidth: 1, padding: 12, gap: 8 },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  texts: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
});
