import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { Blur, BlurBackdrop } from '@/platform/blur';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { addAlpha } from '@/ui/theme/colors';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { InbodyBodyFigure } from './InbodyBodyFigure';
import type { BodyData, Segment } from './parseUserReport';
import { ReportCard } from './ReportCard';
import { useGreyTitle } from './useGreyTitle';

const withUnit = (value: number | undefined, unit: string) =>
  value === undefined ? '–' : `${value}${unit}`;

function SegmentCell({ name, segment }: { name: string; segment: Segment }) {
  const { palette, modeTheme } = useContextTheme();
  const mass = withUnit(segment.value, 'Kg');
  const percent = withUnit(segment.percent, '%');
  return (
    <View accessible role="img" aria-label={`${name}: ${mass}, ${percent}`} style={styles.cell}>
      <Blur amount={10} tint={modeTheme} style={StyleSheet.absoluteFill} />
      <View style={[styles.values, { backgroundColor: addAlpha(palette.s2.raw, 0.7) }]}>
        <PVLLabel tag="s1" maxFontSizeMultiplier={1.3}>
          {mass}
        </PVLLabel>
        <PVLLabel tag="s2" maxFontSizeMultiplier={1.3}>
          {percent}
        </PVLLabel>
      </View>
    </View>
  );
}

function FigureGround() {
  const { localText } = useTranslation('InbodyBodyPart');
  const { palette } = useContextTheme();
  const line = { backgroundColor: palette.s1.on };
  const side = { color: useGreyTitle() };
  return (
    <View aria-hidden style={styles.ground}>
      <View style={[styles.across, line]} />
      <View style={[styles.down, line]} />
      <InbodyBodyFigure fill={palette.s1.on} />
      <PVLLabel tag="c1" textAlign="center" style={[styles.side, styles.left, side]}>
        {localText.left}
      </PVLLabel>
      <PVLLabel tag="c1" textAlign="center" style={[styles.side, styles.right, side]}>
        {localText.right}
      </PVLLabel>
    </View>
  );
}

type InbodyBodyPartProps = { bodyData: BodyData; title: string; subtitle: string };

/** The five segments of the body around a figure, the left limbs on the left. */
export function InbodyBodyPart({ bodyData, title, subtitle }: InbodyBodyPartProps) {
  const { localText } = useTranslation('InbodyScreen');
  const cell = (name: keyof BodyData) => (
    <SegmentCell name={localText[name]} segment={bodyData[name]} />
  );
  const blank = <View style={styles.cell} />;
  return (
    <ReportCard title={title} subtitle={subtitle}>
      <View style={styles.box}>
        <BlurBackdrop backdrop={<FigureGround />} style={StyleSheet.absoluteFill}>
          <View style={[styles.row, styles.limbs]}>
            {cell('leftArm')}
            {blank}
            {cell('rightArm')}
          </View>
          <View style={[styles.row, styles.trunk]}>
            {blank}
            {cell('trunk')}
            {blank}
          </View>
          <View style={[styles.row, styles.limbs]}>
            {cell('leftLeg')}
            {blank}
            {cell('rightLeg')}
          </View>
        </BlurBackdrop>
      </View>
    </ReportCard>
  );
}

const hairline = { position: 'absolute', opacity: 0.3 } as const;

const styles = StyleSheet.create({
  box: { marginHorizontal: 8, marginTop: 16, marginBottom: 4 },
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  across: { ...hairline, left: 20, right: 20, height: StyleSheet.hairlineWidth },
  down: { ...hairline, top: 0, bottom: 0, width: StyleSheet.hairlineWidth },
  side: { position: 'absolute', width: 100 },
  left: { left: -44, transform: [{ rotate: '-90deg' }] },
  right: { right: -44, transform: [{ rotate: '90deg' }] },
  row: { flexDirection: 'row', gap: 20 },
  limbs: { marginHorizontal: 16 },
  trunk: { marginVertical: 4 },
  cell: { flex: 1, borderRadius: 8, overflow: 'hidden' },
  values: { alignItems: 'center', paddingVertical: 6 },
});
