/*
 * Draws dues as a vertical timeline, as a screen of its own and as a plain list for pages that
 * already scroll. The screen loads a subscription's schedule and keeps the dues that lie ahead;
 * the plain list draws its data in the order given, so filtering and sorting come before it. A row
 * learns from its index whether it is first or last, and then drops the line that would lead
 * beyond the timeline.
 */
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Circle, Line } from 'react-native-svg';
import { mapAnswer } from '@/app/loading/pending';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { type DueScheduleItem, duesScheduleGet } from '@/stores/member-area/paymentApi';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { AreaScreen } from '../common/AreaScreen';
import { useClubId } from '../common/area';
import { CentsPriceDisplay } from '../common/CentsPriceDisplay';
import { formatDay, timeOf } from '../common/dates';

/**
 * The clock is read when the answer is mapped, not when the request starts.
 */
const loadUpcoming = (clubId: string, subscriptionId: string) =>
  mapAnswer(duesScheduleGet(clubId, subscriptionId), (dues) => listUpcoming(dues, Date.now()));

export function DueListScreen({ route }: ScreenProps<'DueListScreen'>) {
  const { subscriptionId } = route.params;
  const clubId = useClubId();
  const load = useLoad(() => loadUpcoming(clubId, subscriptionId), [clubId, subscriptionId]);
  // Until there is a value the list is empty, and its empty component shows a failure if there is
  // one and otherwise nothing.
  const dues = load.value ?? [];

  return (
    <AreaScreen isLoading={load.isLoading}>
      <FlatList
        tabIndex={0}
        data={dues}
        renderItem={({ item, index }) => (
          <DueItem
            item={item}
            hideTopLine={index === 0}
            hideBottomLine={index === dues.length - 1}
          />
        )}
        ListEmptyComponent={load.error ? <LoadState as="card" load={load} /> : undefined}
        contentContainerStyle={styles.list}
      />
    </AreaScreen>
  );
}

/** A timeline of dues inside of a page that scrolls. */
export const DueSchedulesList = ({ data }: { data: DueScheduleItem[] }) => (
  <View>
    {data.map((item, index) => (
      <DueItem
        key={index}
        item={item}
        hideTopLine={index === 0}
        hideBottomLine={index === data.length - 1}
      />
    ))}
  </View>
);

type Lines = { hideTopLine: boolean; hideBottomLine: boolean };

/**
 * Base of the dot's measures. At a font scale of 1 the factor 0.75 is raised to 1, so the drawing
 * is 65 high; a scale of 2 gives 1.5 and a height of 97.5.
 */
const size = 65;

function DueItemDot({ hideTopLine, hideBottomLine }: Lines) {
  const { b1, b2 } = useContextTheme().palette;
  // The dot sets the row's height, so its lines grow with the text.
  const height = size * Math.max(1, useWindowDimensions().fontScale * 0.75);
  // This is also the outer circle's radius, so the dot just touches the left edge of the drawing.
  const x = size / 6;
  const line = { x1: x, x2: x, stroke: b1.raw, strokeWidth: 2, strokeDasharray: '3' };
  // Later shapes are painted over earlier ones, so the circles must follow the lines to cover
  // their ends.
  return (
    <Svg aria-hidden width={size / 2} height={height}>
      {hideTopLine ? null : <Line {...line} y1={0} y2={height * 0.5} />}
      {hideBottomLine ? null : <Line {...line} y1={height * 0.45} y2={height} />}
      <Circle cx={x} cy={height * 0.45} r={size / 6} fill={b1.raw} />
      <Circle cx={x} cy={height * 0.45} r={size / 14} fill={b2.raw} />
    </Svg>
  );
}

/** One row of a timeline of dues. */
function DueItem({ item, ...lines }: Lines & { item: DueScheduleItem }) {
  return (
    <View style={styles.row}>
      <DueItemDot {...lines} />
      <View style={styles.texts}>
        <PVLLabel tag="c1" odd="t2">
          {formatDay(item.date)}
        </PVLLabel>
        <PVLLabel numberOfLines={1}>{item.articleName}</PVLLabel>
      </View>
      <CentsPriceDisplay value={item.finalAmount} />
    </View>
  );
}

/** The dues that lie ahead, the nearest first. */
export const listUpcoming = (dues: DueScheduleItem[], now: number): DueScheduleItem[] =>
  dues.filter(({ date }) => timeOf(date) > now).sort((a, b) => timeOf(a.date) - timeOf(b.date));

/**
 * Copies first, because `sort` works in place and would reorder the caller's array. A time of NaN
 * counts as 0, which keeps the comparison a number.
 */
export const sortLatestFirst = (dues: DueScheduleItem[]): DueScheduleItem[] =>
  [...dues].sort((a, b) => (timeOf(b.date) || 0) - (timeOf(a.date) || 0));

const styles = StyleSheet.create({
  list: { padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  texts: { flex: 1 },
});
