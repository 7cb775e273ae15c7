/*
 * Lays out one card of the report: an optional heading over whatever children it gets. The heading
 * nests the title in an outer label whose colour, from `useGreyTitle`, is meant for the subtitle;
 * without a title the card drops the subtitle as well.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet } from 'react-native';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { type LabelStyle, PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { legibleOn } from '@/ui/theme/contrast';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';

type ReportCardProps = { title?: string; subtitle?: string; children?: ReactNode };

export const ReportCard = ({ title, subtitle, children }: ReportCardProps) => (
  <PVLViewSurface themeShade="s1" style={styles.card}>
    {title ? <InbodyTitle title={title} subtitle={subtitle} /> : null}
    {children}
  </PVLViewSurface>
);

type InbodyTitleProps = { title: string; subtitle?: string; style?: StyleProp<LabelStyle> };

export function InbodyTitle({ title, subtitle, style }: InbodyTitleProps) {
  const color = useGreyTitle();
  return (
    <PVLLabel tag="b1" headingLevel={2} style={[styles.line, { color }, style]}>
      <PVLLabel tag="h6" themeShade="s1" headingLevel={null}>
        {`${title}\u00a0\u00a0`}
      </PVLLabel>
      {subtitle}
    </PVLLabel>
  );
}

/** The report's pale grey, darkened where a light card would swallow it. */
export function useGreyTitle(): string {
  // The grey is measured against `s1`, the shade that the card surface itself uses; a change of
  // the card's shade has to be made here too.
  const { palette } = useContextTheme();
  return legibleOn(palette.s1.raw, palette['inbody.greyTitle'].raw, 4.5);
}

const styles = StyleSheet.create({
  card: { gap: 4, paddingHorizontal: 8, paddingVertical: 16, borderRadius: 12 },
  line: { paddingHorizontal: 8, lineHeight: PVLLabel.getStyleTag('h6').lineHeight },
});
