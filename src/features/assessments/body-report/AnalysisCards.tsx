/*
 * Turns one parsed `Analysis` into the cards of a report: the score, a ring chart of the body's
 * composition, two cards of bars and two maps of body segments. `AnalysisCards` decides which
 * cards have data and hands the chart and the maps their translated texts. `BarCard` draws an
 * `InbodyBar` for each of its lines, and `CustomPieChart` draws the ring with its legend.
 * Positions and percentages come from `barGeometry` and `withPercentages`, and the components here
 * turn them into SVG shapes.
 */
import { arc, pie } from 'd3-shape';
import { useId } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Path, Rect, Stop, Text } from 'react-native-svg';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { foundFontFamily } from '@/ui/theme/foundFontFamily';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { InbodyBodyPart } from './InbodyBodyPart';
import type { Analysis, BarLine } from './parseUserReport';
import { InbodyTitle, ReportCard } from './ReportCard';
import { barGeometry, withPercentages } from './reportGeometry';

/** The subtitle of the date, the score and the history, whichever the analyser. */
export const analyserName = 'Inbody';

/**
 * The label is both the key of the translation and the React key, so it has to be unique within a
 * card.
 */
function BarCard({ lines }: { lines: BarLine[] }) {
  const { localText } = useTranslation('InbodyScreen');
  // The SVG needs a width in numbers, so it is derived from the window: 390 gives 326. The margins
  // of the `bar` style take 16 of the 64, so change them together.
  const width = useWindowDimensions().width - 64;
  return (
    <ReportCard>
      {lines.map(({ label, ...line }) => (
        <View key={label} style={styles.bar}>
          <InbodyTitle title={localText[label]} subtitle={line.unit} style={styles.barTitle} />
          <InbodyBar {...line} width={width} />
        </View>
      ))}
    </ReportCard>
  );
}

/**
 * The score, the composition and the segments are left out when absent, while the two bar cards
 * are rendered even for empty lists. The score is tested with a ternary because `&&` would hand a
 * 0 to React Native, which accepts bare text only inside a text element.
 */
export function AnalysisCards({ analysis }: { analysis: Analysis }) {
  const { localText } = useTranslation('InbodyScreen');
  // The name of each share also picks its colour: every share needs an `inbody.` entry in the
  // palette as well as a translation.
  const { palette } = useContextTheme();
  const { score, composition, massBars, ratioBars, leanSegments, fatSegments } = analysis;
  return (
    <>
      {score ? (
        <ReportCard title={localText.myScore} subtitle={analyserName}>
          <PVLLabel tag="h1" headingLevel={null} textAlign="center" style={styles.score}>
            {score}
          </PVLLabel>
        </ReportCard>
      ) : null}
      {composition && (
        <CustomPieChart
          title={localText.bodyComposition}
          accessor="total"
          data={composition.shares.map(({ name, total }) => ({
            name: localText[name],
            total,
            color: palette[`inbody.${name}`].raw,
          }))}
          centerLabel={localText.myWeight}
          centerValue={`${composition.weight}kg`}
        />
      )}
      <BarCard lines={massBars} />
      <BarCard lines={ratioBars} />
      {leanSegments && (
        <InbodyBodyPart
          bodyData={leanSegments}
          title={localText.leanMass}
          subtitle={localText.subtitleBodyPart}
        />
      )}
      {fatSegments && (
        <InbodyBodyPart
          bodyData={fatSegments}
          title={localText.fatMass}
          subtitle={localText.subtitleBodyPart}
        />
      )}
    </>
  );
}

/**
 * The lowest text has its baseline at 58, which leaves 32 units free beneath it.
 */
const height = 90;
/**
 * Taken off the right end of the first two bands, so that the next one still starts exactly at its
 * limit. With limits at 100 and 200 the bands run from 0 to 90, from 100 to 190 and from 200 to
 * the full width.
 */
const gap = 10;
/**
 * The middle is at y = 35, where the marker's circles are centred; a radius of half the height
 * gives round ends.
 */
const band = { y: 30, height: 10, rx: 5 };

/** A value on a scale of three bands: below, within and above the normal range. */
function InbodyBar({ width, unit, ...range }: Omit<BarLine, 'label'> & { width: number }) {
  const { palette } = useContextTheme();
  // On the web, SVG ids count for the whole document, so each bar needs its own for its gradients.
  const id = useId();
  const { value, lowerNumber, upperNumber } = range;
  // `markerX` is the left edge of the marker, not its middle: with a radius of 8, a value of 50
  // covers 50 to 66.
  const { normalStart, normalEnd, markerX, labelX } = barGeometry(width, range);
  // Its length also limits where the label may start: "70.5 kg" has 7 characters, so in a width of
  // 326 it starts at 326 - 63 = 263 at the latest.
  const valueLabel = `${value} ${unit}`;
  const text = { fill: palette.s1.on, fontFamily: foundFontFamily() };
  // Estimated, so that a long label at the right end isn't cut off.
  const lastLabelX = width - valueLabel.length * 9;
  // `outerX` is the end that gets the orange, as a fraction of the band: 0 runs from left to
  // right, 1 from right to left. Yellow thus always faces the normal range.
  const shading = (name: string, outerX: number) => (
    <LinearGradient id={id + name} x1={outerX} y1={0} x2={1 - outerX} y2={0}>
      <Stop offset={0} stopColor={palette['inbody.orange'].raw} />
      <Stop offset={1} stopColor={palette['inbody.yellow'].raw} />
    </LinearGradient>
  );

  // The drawing is hidden from screen readers, which get the value and its limits as one sentence.
  return (
    <View accessible role="img" aria-label={`${valueLabel} (${lowerNumber} – ${upperNumber})`}>
      <Svg aria-hidden width={width} height={height}>
        <Defs>
          {shading('low', 0)}
          {shading('high', 1)}
        </Defs>
        <Rect {...band} x={0} width={normalStart - gap} fill={`url(#${id}low)`} />
        <Rect
          {...band}
          x={normalStart}
          width={normalEnd - normalStart - gap}
          fill={palette['inbody.green'].raw}
        />
        <Rect {...band} x={normalEnd} width={width - normalEnd} fill={`url(#${id}high)`} />
        <Circle cx={markerX + 8} cy={35} r={8} fill={palette['inbody.grey'].raw} />
        <Circle cx={markerX + 8} cy={35} r={4} fill="white" />
        <Text {...text} x={Math.min(labelX, lastLabelX)} y={25} fontSize={15.5}>
          {valueLabel}
        </Text>
        <Text {...text} x={normalStart - 10} y={58} fontSize={13}>
          {String(lowerNumber)}
        </Text>
        <Text {...text} x={normalEnd - 20} y={58} fontSize={13}>
          {String(upperNumber)}
        </Text>
      </Svg>
    </View>
  );
}

/**
 * `Key` ties the accessor to the data: the property it names must exist on each item and be a
 * number.
 */
type CustomPieChartProps<Key extends string> = {
  data: ({ name: string; color: string } & Record<Key, number>)[];
  accessor: Key;
  /** Shows the values themselves in the legend, not their percentages. */
  absolute?: boolean;
  title: string;
  centerLabel: string;
  centerValue: string;
};

/**
 * With the hole of 115 this leaves a ring (148 - 115) / 2 = 16.5 thick.
 */
const diameter = 148;
const holeDiameter = 115;

/**
 * By default d3 lays out the largest value first; `sortValues(null)` keeps the order of the data,
 * so the ring runs in the order of the legend. The values need not add up to 100: 1 and 3 give a
 * quarter and three quarters, less the padding.
 */
const ringSlices = (values: number[]): string[] =>
  pie()
    .sortValues(null)
    .padAngle(0.02)(values)
    .map(
      (slice) =>
        arc()({ ...slice, innerRadius: holeDiameter / 2, outerRadius: diameter / 2 }) ?? '',
    );

function CustomPieChart<Key extends string>(props: CustomPieChartProps<Key>) {
  const { data, accessor, absolute, title, centerLabel, centerValue } = props;
  const items = withPercentages(data, accessor);
  // Made from `items` and not from `data`, so that a slice and its colour share the same index.
  const slices = ringSlices(items.map((item) => item[accessor]));
  // d3 draws around the origin, hence a view box that starts at -74. The names serve as keys and
  // must differ.
  return (
    <ReportCard title={title}>
      <View style={styles.halves}>
        <View style={styles.ring}>
          <Svg
            aria-hidden
            width={diameter}
            height={diameter}
            viewBox={`${-diameter / 2} ${-diameter / 2} ${diameter} ${diameter}`}
          >
            {items.map(({ name, color }, place) => (
              <Path key={name} d={slices[place]} fill={color} />
            ))}
          </Svg>
          <View accessible style={styles.center}>
            <PVLLabel tag="c1" odd="t3" maxFontSizeMultiplier={1.2}>
              {centerLabel}
            </PVLLabel>
            <PVLLabel
              tag="h4"
              headingLevel={null}
              allowFontScaling={false}
              adjustsFontSizeToFit
              numberOfLines={1}
            >
              {centerValue}
            </PVLLabel>
          </View>
        </View>
        <View style={styles.legend}>
          {items.map((item) => (
            <View key={item.name} accessible style={styles.item}>
              <PVLIcon name="circle" size={22} color={item.color} />
              <View style={styles.texts}>
                <PVLLabel tag="s2">
                  {absolute ? String(item[accessor]) : `${item.percentage}%`}
                </PVLLabel>
                <PVLLabel tag="c1" odd="t2">
                  {item.name}
                </PVLLabel>
              </View>
            </View>
          ))}
        </View>
      </View>
    </ReportCard>
  );
}

/**
 * `center` stays 6 narrower than the hole, so the text keeps 3 clear of the ring on either side.
 */
const styles = StyleSheet.create({
  score: { fontSize: 64, lineHeight: 80 },
  // The drawing has an empty margin of its own below its labels.
  bar: { marginHorizontal: 8, marginBottom: -16 },
  barTitle: { paddingHorizontal: 0 },
  halves: { flexDirection: 'row', alignItems: 'center', marginTop: 8 },
  ring: { width: '50%', height: 184, alignItems: 'center', justifyContent: 'center' },
  center: { position: 'absolute', maxWidth: holeDiameter - 6 },
  legend: { width: '50%', gap: 10, paddingLeft: 24 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1 },
});
