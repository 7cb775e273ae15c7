/*
 * Loads the member's calendar events, turns them into flat rows and shows them in sections by day.
 * The path is calendarEventSearch, then toRows, then toDaySections, and a press on a row opens
 * that workout's detail screen. One load drives the list, its refresh state and the empty view.
 */
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import { openRoute } from '@/app/navigation/openRoute';
import { DateUtils, sortDate } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { type CalendarWorkout, calendarEventSearch } from '@/stores/training/workoutReportApi';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { DaySectionList, toDaySections } from '../DaySectionList';

/**
 * The id is that of the event, so two events of the same workout remain separate rows; workoutId
 * is what the detail screen needs.
 */
type Row = { id: string; workoutId: string; name?: string | null; starts: string };

/**
 * Returning an empty array from flatMap drops an event that lacks a workout or a date: three
 * events, one of them undated, give two rows. The sort works in place on the new array, so the
 * loaded events keep their order.
 */
const toRows = (events: CalendarWorkout[]): Row[] =>
  events
    .flatMap(({ id, workout, date }) =>
      workout && date ? { id, workoutId: workout.id, name: workout.name, starts: date } : [],
    )
    .sort((one, other) => sortDate(DateUtils.date(one.starts), DateUtils.date(other.starts)));

/** The member's dated workouts, the latest first. */
export function CalendarEventList() {
  const { localText } = useTranslation('CalendarEventList');
  // Until a value arrives the list gets no rows, and isLoading tells the empty view that this is
  // not yet a final answer.
  const load = useLoad(() => calendarEventSearch(), [], { retriesOffline: true });
  return (
    <DaySectionList
      sections={toDaySections(toRows(load.value ?? []), ({ starts }) =>
        DateUtils.format(starts, 'LL'),
      )}
      refreshing={load.isReloading}
      onRefresh={load.reload}
      load={load}
      renderRow={(item) => <CalendarEventItem item={item} />}
      ListEmptyComponent={
        <PVLEmptyListView icon="dumbbell" title={localText.emptyList} isLoading={load.isLoading} />
      }
    />
  );
}

function CalendarEventItem({ item: { workoutId, name, starts } }: { item: Row }) {
  return (
    <PVLTouchableSurface
      themeShade="s1"
      themeShadeBorder="b1"
      onPress={() => openRoute('WorkoutDetailScreen', { workoutId })}
      style={styles.row}
    >
      <View style={styles.body}>
        <PVLLabel tag="c1" odd="t2">
          {DateUtils.format(starts, 'LT')}
        </PVLLabel>
        <PVLLabel tag="b2" numberOfLines={1}>
          {name}
        </PVLLabel>
      </View>
      <PVLIcon name="chevron-right" odd="t2" />
    </PVLTouchableSurface>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: 4,
    marginHorizontal: 16,
    paddingVertical: 12,
    paddingLeft: 16,
    paddingRight: 8,
  },
  body: { flex: 1, gap: 2 },
});
