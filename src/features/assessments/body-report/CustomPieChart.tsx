/*
 * Draws a card with a ring chart on the left, a label and a value in its hole, and a legend on the
 * right. The items pass through `withPercentages` first; the ring is then built from the raw
 * numbers and the legend from the percentages, or from the numbers too if `absolute` is set.
 */
import { arc, pie } from 'd3-shape';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { ReportCard } from './ReportCard';
import { withPercentages } from './reportGeometry';

type CustomPieChartProps<Key extends string> = {
  data: ({ name: string; color: string } & Record<Key, number>)[];
  /**
   * Names the numeric property to chart, which lets the same chart serve items of different
   * shapes.
   */
  accessor: Key;
  /** Shows the values themselves in the legend, not their percentages. */
  absolute?: boolean;
  title: string;
  centerLabel: string;
  centerValue: string;
};

const diameter = 148;
/**
 * Also limits the width of the text in the middle, through the `center` style.
 */
const holeDiameter = 115;

/**
 * Gives one SVG path for each value, in the order received. The slices are 0.02 radians apart and
 * lie between the radii 57.5 and 74, around the origin.
 */
const ringSlices = (values: number[]): string[] =>
  pie()
    .sortValues(null)
    .padAngle(0.02)(values)
    .map(
      (slice) =>
        arc()({ ...slice, innerRadius: holeDiameter / 2, outerRadius: diameter / 2 }) ?? '',
    );

export function CustomPieChart<Key extends string>(props: CustomPieChartProps<Key>) {
  const { data, accessor, absolute, title, centerLabel, centerValue } = props;
  const items = withPercentages(data, accessor);
  // Paths and items are matched by index below, so both have to come from the same list.
  const slices = ringSlices(items.map((item) => item[accessor]));
  // The ring itself is hidden from screen readers; the middle and each legend entry are read as
  // one element each.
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
 * The ring's box is 184 high for a drawing of 148, which leaves 18 free above and below.
 */
const styles = StyleSheet.create({
  halves: { flexDirection: 'row', alignItems: 'center', marginTop: 8 },
  ring: { width: '50%', height: 184, alignItems: 'center', justifyContent: 'center' },
  center: { position: 'absolute', maxWidth: holeDiameter - 6 },
  legend: { width: '50%', gap: 10, paddingLeft: 24 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1 },
});
