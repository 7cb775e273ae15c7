/*
 * Loads the workouts a member can see, filters them and lists them as lines that open the detail
 * screen. Two searches are merged into one value marked with its club; the shared filter setting
 * and the favourites then narrow it on the device. The number of rows left goes back to the
 * parent, which can show it elsewhere.
 */
import { useLayoutEffect } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { mapAnswer } from '@/app/http/mapAnswer';
import { allOf } from '@/app/loading/pending';
import { useFocusLoad } from '@/app/loading/useLoad';
import { openRoute } from '@/app/navigation/openRoute';
import { useContextSession } from '@/app/session/session';
import { WorkoutLine } from '@/features/shared/training/WorkoutLine';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextWorkoutFilter } from '@/stores/workout/WorkoutFilterSettingProvider';
import type { Workout } from '@/stores/workout/workout';
import { getWorkoutSearch } from '@/stores/workout/workoutApi';
import { FilteredRows } from '../../shared/FilteredRows';
import { useFilteredList } from '../../shared/useFilteredList';
import { filterWorkouts } from './filterWorkouts';

type WorkoutListProps = { style?: StyleProp<ViewStyle>; onSizeChange(count: number): void };

/**
 * The club id travels with the workouts, so the component can tell which club a held value belongs
 * to.
 */
const loadWorkouts = (clubId: string) =>
  mapAnswer(
    allOf(
      getWorkoutSearch({ client: true }, { limit: false }),
      getWorkoutSearch({ clubs: clubId }, { limit: false }),
    ),
    ([ofMember, ofClub]) => ({ clubId, workouts: [...ofMember, ...ofClub] }),
  );

const openWorkout = ({ id }: Workout) => openRoute('WorkoutDetailScreen', { workoutId: id });

/** The member's own workouts, those sent to them and those of their club, after the filters. */
export function WorkoutList({ style, onSizeChange }: WorkoutListProps) {
  const { localText } = useTranslation('WorkoutList');
  const { mainClubId } = useContextSession();
  const { filterWorkoutSetting, resetWorkoutFilterSetting } = useContextWorkoutFilter();
  // Without a club nothing is requested. The setting is compared as JSON text, so a new object
  // with the same content doesn't start another load.
  const load = useFocusLoad(
    () => (mainClubId ? loadWorkouts(mainClubId) : null),
    [mainClubId, JSON.stringify(filterWorkoutSetting)],
    { keepsValue: true },
  );
  // What is held serves a new filter at once, but never another club.
  const value = load.value?.clubId === mainClubId ? load.value?.workouts : undefined;
  // Replaces only the load's value and keeps its other fields, so workouts held from another club
  // count as not loaded. The hook supplies the favourite ids that the filter needs.
  const rows = useFilteredList({ ...load, value }, 'workout', (workouts, favoriteIds) =>
    filterWorkouts(workouts, filterWorkoutSetting, favoriteIds),
  );

  const count = rows.data.length;
  // Reported from an effect, since React doesn't allow a parent's state to be set while a child
  // renders. It runs before the paint, so the count doesn't lag visibly behind the rows.
  useLayoutEffect(() => onSizeChange(count), [onSizeChange, count]);

  // An error counts as a failure only when there is no value to show. With workouts held for the
  // current club, the rows stay.
  return (
    <FilteredRows
      rows={rows}
      hasFailed={!value && Boolean(load.error)}
      renderRow={(item) => <WorkoutLine item={item} onPress={openWorkout} style={styles.row} />}
      emptyTitle={localText.emptyTitle}
      emptySubTitle={localText.emptySubTitle}
      resetFilter={resetWorkoutFilterSetting}
      filterSetting={filterWorkoutSetting}
      style={style}
    />
  );
}

const styles = StyleSheet.create({ row: { marginBottom: 12 } });
