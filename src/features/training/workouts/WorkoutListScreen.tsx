/*
 * Loads the member's own workouts and the club's, filters them and lists them under a filter
 * header. WorkoutListScreen calls useWorkoutList once and hands the result down, so the header's
 * count and the list come from the same rows. The filter setting is shared through
 * useContextWorkoutFilter: the header can change or reset it, the hook filters by it, and the list
 * gets the reset as well. CreateWorkoutButton stands apart from that flow and leads to the editor
 * after a confirmation.
 */
import { StyleSheet } from 'react-native';
import { allOf, mapAnswer } from '@/app/loading/pending';
import { useAction } from '@/app/loading/useAction';
import { useFocusLoad } from '@/app/loading/useLoad';
import { openRoute } from '@/app/navigation/openRoute';
import { useContextSession } from '@/app/session';
import { WorkoutLine } from '@/features/shared/training/WorkoutLine';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextWorkoutFilter } from '@/stores/training/WorkoutFilterSettingProvider';
import { getWorkoutSearch, type Workout } from '@/stores/training/workoutApi';
import { PVLFilterHeader } from '@/ui/pvl/filter/PVLFilterHeader';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { FilteredRows, useFilteredList } from '../shared/FilteredRows';
import { filterWorkouts } from '../shared/trainingFilters';

export function WorkoutListScreen() {
  const rows = useWorkoutList();
  return (
    <PVLScreen themeShade="s1">
      <WorkoutFilterHeader contentCount={rows.data.length} />
      <WorkoutList rows={rows} />
    </PVLScreen>
  );
}

/**
 * Runs both searches without a limit and joins their results, the member's workouts ahead of the
 * club's. The clubId travels with the answer so that useWorkoutList can tell which club a held
 * value belongs to.
 */
const loadWorkouts = (clubId: string) =>
  mapAnswer(
    allOf(
      getWorkoutSearch({ client: true }, { limit: false }),
      getWorkoutSearch({ clubs: clubId }, { limit: false }),
    ),
    ([ofMember, ofClub]) => ({ clubId, workouts: [...ofMember, ...ofClub] }),
  );

/** The member's own workouts, those sent to them and those of their club, after the filters. */
function useWorkoutList() {
  const { mainClubId } = useContextSession();
  const { filterWorkoutSetting } = useContextWorkoutFilter();
  // Without a main club the loader gives null and neither search is made. The filter enters the
  // keys as JSON text, so a new setting object with equal content yields an equal key.
  const load = useFocusLoad(
    () => (mainClubId ? loadWorkouts(mainClubId) : null),
    [mainClubId, JSON.stringify(filterWorkoutSetting)],
    { keepsValue: true },
  );
  // What is held serves a new filter at once, but never another club.
  const value = load.value?.clubId === mainClubId ? load.value?.workouts : undefined;
  // `value` has to follow the spread: it replaces the one in `load` with the one checked against
  // the current club.
  return useFilteredList(
    { ...load, value },
    'workout',
    filterWorkoutSetting.workoutFavorite,
    (workouts, favoriteIds) => filterWorkouts(workouts, filterWorkoutSetting, favoriteIds),
  );
}

/**
 * Stands outside the components, so each row gets the same function on every render.
 */
const openWorkout = ({ id }: Workout) => openRoute('WorkoutDetailScreen', { workoutId: id });

function WorkoutList({ rows }: { rows: ReturnType<typeof useWorkoutList> }) {
  const { localText } = useTranslation('WorkoutList');
  const { filterWorkoutSetting, resetWorkoutFilterSetting } = useContextWorkoutFilter();
  return (
    <FilteredRows
      rows={rows}
      renderRow={(item) => <WorkoutLine item={item} onPress={openWorkout} style={styles.row} />}
      emptyTitle={localText.emptyTitle}
      emptySubTitle={localText.emptySubTitle}
      resetFilter={resetWorkoutFilterSetting}
      filterSetting={filterWorkoutSetting}
      style={styles.list}
    />
  );
}

function WorkoutFilterHeader({ contentCount }: { contentCount: number }) {
  const { localText } = useTranslation('WorkoutFilterHeader');
  const filters = useContextWorkoutFilter();
  return (
    <PVLFilterHeader
      contentCount={contentCount}
      dataList={filters.dataLists}
      itemLocalText={localText}
      filterSetting={filters.filterWorkoutSetting}
      setFilterSettingValue={filters.setWorkoutFilterSettingValue}
      resetFilterSetting={filters.resetWorkoutFilterSetting}
    />
  );
}

export function CreateWorkoutButton({ tintColor }: { tintColor?: string }) {
  const { localText } = useTranslation('WorkoutListScreen');
  const { displayConfirm } = useContextModal();
  // The editor opens only after displayConfirm has resolved; a rejection ends the action before
  // openRoute. The null workoutId means that no existing workout is named.
  const [create] = useAction(async () => {
    await displayConfirm({ iconName: 'flag-outline', title: localText.confirmCreateWorkout });
    openRoute('WorkoutEditorScreen', { workoutId: null });
  });
  // The arrow keeps the press event from reaching the action as an argument.
  return (
    <Touchable onPress={() => create()} style={styles.button}>
      <PVLLabel tag="b2" numberOfLines={1} style={tintColor ? { color: tintColor } : null}>
        {localText.create}
      </PVLLabel>
      <PVLIcon name="plus-circle-outline" size={20} color={tintColor} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 12, paddingHorizontal: 16 },
  row: { marginBottom: 12 },
  button: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 48, paddingRight: 16 },
});
