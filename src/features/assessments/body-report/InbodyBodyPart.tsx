/*
 * Shows the mass and percentage of five body segments in translucent cells laid over a standing
 * figure. `InbodyBodyPart` arranges the cells in three rows and passes `FigureGround` as the
 * backdrop that lies behind them. The figure is a single path, computed once while the module
 * loads: half an outline and one set of muscles are mirrored about the middle, smoothed by d3 and
 * joined.
 */
import { curveCatmullRomClosed, line } from 'd3-shape';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useTranslation } from '@/localization/LocalizationProvider';
import { Blur, BlurBackdrop } from '@/platform/blur';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { addAlpha } from '@/ui/theme/colors';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import type { BodyData, Segment } from './parseUserReport';
import { ReportCard, useGreyTitle } from './ReportCard';

/**
 * Only undefined gives the dash; a measured 0 is shown as 0 with its unit.
 */
const withUnit = (value: number | undefined, unit: string) =>
  value === undefined ? '–' : `${value}${unit}`;

function SegmentCell({ name, segment }: { name: string; segment: Segment }) {
  const { palette, modeTheme } = useContextTheme();
  const mass = withUnit(segment.value, 'Kg');
  const percent = withUnit(segment.percent, '%');
  // The colour is 70% opaque, so the blur beneath still shows through. The cell is read as one
  // sentence with its name, which isn't visible on screen.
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
  // Hides d3's `line` within this component.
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
  // The keys of `BodyData` double as translation keys, so a new segment needs a text of the same
  // name.
  const cell = (name: keyof BodyData) => (
    <SegmentCell name={localText[name]} segment={bodyData[name]} />
  );
  // Keeps a column free: the cells share the row equally, so without blanks the limbs would
  // stretch to the middle and the trunk to both edges.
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

/**
 * Shared by the two lines that cross behind the figure.
 */
const hairline = { position: 'absolute', opacity: 0.3 } as const;

// Each outline is a row of points "x,y", with x counted from the middle of the body.

/** From the crown down the arm and the leg to the crotch. */
const halfOfBody =
  '0,0.5 4.5,2 6.5,7 6.6,12 5.2,18 3.8,21.5 4.4,25.5 10,28.5 17,30.5 21,35 22.2,42 23.6,51 ' +
  '24.6,58 26.8,65 27.6,75 27.8,82 29.3,88 28.6,94 26.2,96 24.6,91 24,83 21.6,74 19.2,65 18,59 ' +
  '15.8,52 14.6,47.5 13.6,54 12.2,63 12.8,71 15,81 16.2,93 15.2,106 13,117 13.4,124 14.4,133 ' +
  '12.6,145 10.4,156 11.6,162 13.6,166 11,167.3 5.6,167 4.8,162 5.2,156 4.4,145 3.2,134 4.2,124 ' +
  '3.8,116 2.2,104 1,92 0,88';

/**
 * Drawn for positive x only, as `figurePath` adds the mirrored copies. The loops must stay inside
 * the body and clear of each other, or the even-odd rule fills the wrong parts.
 */
const pairedMuscles = {
  shoulder: '12.5,31 16.8,32 19.8,36 20.4,41.5 17,40 15,35',
  chest: '1,33.5 5,31.8 11,32.8 14,38 13,43.5 7.5,46 1.6,44.8 0.8,39',
  biceps: '16.8,42.5 20.6,44.5 22.2,51.5 22.4,57.5 19.6,57.5 17.2,51',
  forearm: '20.4,60.5 23.6,60.5 25.6,66 26.4,74 26.2,80.5 23.2,74 20.8,65.5',
  upperAbs: '0.9,47.6 3.6,47.6 6.2,48.6 6.2,52.6 3.6,52.6 0.9,52.4',
  middleAbs: '0.9,54.4 3.6,54.2 6.2,54.6 6,58.8 3.6,59.2 0.9,58.8',
  lowerAbs: '0.9,60.8 3.6,60.8 6,60.8 5.8,65.4 3.6,65.8 0.9,65.6',
  oblique: '8,48.4 12.4,46.6 12,54 10.8,63 11.2,72 8,74.5 7.6,62',
  outerThigh: '11.6,78 14,85 14.8,94 13.8,106 11,115 8.8,109 8.4,96 9,86',
  innerThigh: '7.6,84 6.9,96 7.3,108 8,116 5.6,114.5 3.8,104 2.8,92',
  calf: '8.8,123 12,126 12.9,133.5 11,145 8,153 6,144.5 4.8,134 5.8,126',
};
/**
 * Crosses the middle and is symmetrical already, so it is kept out of the mirrored set.
 */
const belly = '-5.6,68 0,67.4 5.6,68 5,76 2.4,82.5 0,84 -2.4,82.5 -5,76';

/**
 * Half the width of the figure's view box, 60.
 */
const centerX = 30;
/**
 * The closed curve passes through each point and joins the last to the first; two decimals keep
 * the path short.
 */
const smoothLoop = line().curve(curveCatmullRomClosed).digits(2);

/**
 * With side 1 the point "4.5,2" becomes [34.5, 2], with -1 it becomes [25.5, 2].
 */
const pointsOf = (outline: string, side = 1) =>
  outline.split(' ').map((point): [number, number] => {
    const [x, y] = point.split(',');
    return [centerX + side * Number(x), Number(y)];
  });

/**
 * The first loop goes down one half and back up the other. The mirrored half is reversed so that
 * it starts at the crotch, and loses its first and last points, which lie on the middle line and
 * are there already. All loops share one path because `evenodd` leaves a muscle open only where
 * its loop lies within the body's in the same path.
 */
const figurePath = [
  [...pointsOf(halfOfBody), ...pointsOf(halfOfBody, -1).slice(1, -1).reverse()],
  ...Object.values(pairedMuscles).flatMap((muscle) => [pointsOf(muscle), pointsOf(muscle, -1)]),
  pointsOf(belly),
]
  .map((points) => `${smoothLoop(points)}Z`)
  .join('');

/** A standing figure from the front, in the colour `fill`, with its muscles left open. */
const InbodyBodyFigure = (props: ComponentProps<typeof Svg>) => (
  <Svg width={60} height={168} viewBox="0 0 60 168" {...props}>
    <Path d={figurePath} fillRule="evenodd" />
  </Svg>
);

/**
 * The side labels turn about their own middle: 100 wide and placed at -44, they end up centred 6
 * inside the edge. The trunk's row lacks the limbs' side margins, so its cell is a little wider:
 * in a row of 300 it gets 86.7 against 76.
 */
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
