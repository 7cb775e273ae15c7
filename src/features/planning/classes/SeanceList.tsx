/*
 * Loads the classes of the selected day, filters them and lists them, covering the rows while they
 * do not match the current choice. useDaySeances does the data work: it waits for the member's
 * bookings, loads the day for the chosen clubs and applies the filters. SeanceList then reports
 * the count to its parent, returns to the top when the content changes and draws the rows. Rows of
 * the former day stay in place under the loader until new ones arrive.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import { openRoute } from '@/app/navigation/openRoute';
import { useContextSession } from '@/app/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useBookings, useStoreBooking } from '@/stores/booking/StoreBookingProvider';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import { useContextPlanningFilterSetting } from '@/stores/seance/PlanningFilterSettingProvider';
import { useFavoriteCourses } from '@/stores/seance/StoreFavoriteCourseProvider';
import type { Seance } from '@/stores/seance/seanceApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLProgress';
import { PVLSeparator, PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { RecyclingList, type RecyclingListHandle } from '@/ui/shared/lists/RecyclingList';
import { openSeance } from '../seanceFacts';
import { createDayLoader, filterSeances } from './daySeances';
import { PVLSeanceLine } from './PVLSeanceLine';

type SeanceListProps = { selectedDate: string; setContentCount: (count: number) => void };

/**
 * Defined outside the component so that it stays the same component type between renders and the
 * separators are not remounted.
 */
const Separator = () => <PVLSeparator />;

/** The classes of one day in the chosen clubs. */
export function SeanceList({ selectedDate, setContentCount }: SeanceListProps) {
  const { localText } = useTranslation('SeanceList');
  const { filterSetting, resetPlanningFilterSetting } = useContextPlanningFilterSetting();
  const { seances, shownDay, isLoading, load } = useDaySeances(selectedDate);
  // The club's name helps only where classes of several clubs are mixed.
  const displayClub = (filterSetting.club?.length ?? 0) > 1;

  // Reported in an effect because setting the parent's state during this component's render is not
  // allowed.
  useEffect(() => setContentCount(seances.length), [setContentCount, seances.length]);

  // Follows shownDay, not selectedDate, so the jump to the top happens when the new day's rows
  // arrive and not while the old ones are still there.
  const list = useRef<RecyclingListHandle<Seance>>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another list starts from its top
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [shownDay, filterSetting]);

  // The row key joins club and class, so the same class id in two clubs gives two distinct keys.
  // Pulling to refresh reloads whatever load the hook hands over, which after a failure may be the
  // bookings or the favorites.
  return (
    <>
      <LoadState as="line" load={load} />
      <PVLLoaderWrapper isLoading={isLoading} style={styles.list}>
        <RecyclingList
          ref={list}
          testID="seances"
          data={seances}
          keyExtractor={({ id, vlClub }) => `${vlClub?.id} ${id}`}
          drawDistance={600}
          refreshing={false}
          onRefresh={load.reload}
          renderItem={({ item }) => (
            <PVLSeanceLine item={item} displayClub={displayClub} onPress={openSeance} />
          )}
          ItemSeparatorComponent={Separator}
          ListHeaderComponent={OpenSlotHeaderNavigation}
          ListEmptyComponent={
            isLoading ? null : (
              <PVLEmptyListView
                icon="calendar-blank-outline"
                title={localText.noClassesToday1}
                subTitle={localText.noClassesToday2}
                resetFilter={resetPlanningFilterSetting}
              />
            )
          }
        />
      </PVLLoaderWrapper>
    </>
  );
}

/** Leads to the courts and rooms, in a club that lets members book them. */
function OpenSlotHeaderNavigation() {
  const { localText } = useTranslation('OpenSlotHeaderNavigation');
  const { planningEnableOpenSlotSection } = useContextCustomView().customViewMap;
  // As the list's header this scrolls with the rows, and null leaves them starting at the very
  // top.
  if (!planningEnableOpenSlotSection) return null;
  return (
    <PVLViewSurface themeShade="s2" style={styles.bar}>
      <PVLButton
        size="s"
        title={localText.buttonTitle}
        iconL="clock-plus-outline"
        onPress={() => openRoute('OpenSlotScreen')}
      />
    </PVLViewSurface>
  );
}

/** The filtered classes of a day. Each load of the member's bookings loads them again. */
function useDaySeances(day: string) {
  const { mainClubId } = useContextSession();
  const { filterSetting } = useContextPlanningFilterSetting();
  const { planning0NVLCourseListHideFulledCourse: hidesFull } =
    useContextCustomView().customViewMap;
  const { addStoreBookingListener } = useStoreBooking();
  const bookings = useBookings();
  const favorites = useFavoriteCourses();

  // Counts how often the bookings store has notified this hook. The number matters only as a
  // trigger: 0 holds the first load back, and each increase starts another.
  const [deliveries, setDeliveries] = useState(0);
  useEffect(
    () => addStoreBookingListener(() => setDeliveries((count) => count + 1)).remove,
    [addStoreBookingListener],
  );

  // React calls createDayLoader once as the initializer, so a single loader serves every load for
  // as long as the component is mounted.
  const [loadDay] = useState(createDayLoader);
  const { club } = filterSetting;
  // Joining the ids makes the dependency compare by content: [3, 5] becomes "3,5", so a new array
  // with the same clubs starts no load. A change of main club does start one, though the callback
  // does not use it.
  const load = useLoad(
    () => (club && deliveries > 0 ? loadDay(club, day) : null),
    [mainClubId, club?.join(), day, deliveries],
    { keepsValue: true, retriesOffline: true },
  );
  const { value } = load;

  // Without a club selection the kept value is ignored, so no rows of an earlier choice remain.
  const listed = (club && value?.seances) ?? [];
  // Filters with the day and time of the loaded value, not of the selection. After moving from the
  // 3rd to the 4th, the kept rows are still judged as classes of the 3rd until the 4th has loaded.
  const seances = filterSeances(
    listed.filter(({ bookable }) => !(hidesFull && bookable?.block?.reason === 'FULL')),
    filterSetting,
    { day: value?.day ?? day, now: value?.loadedAt ?? 0, favorites: favorites.value ?? [] },
  );
  // With the favorites filter on but no favorites loaded, the empty fallback would look like a day
  // without classes, so the rows count as not current.
  const lacksFavorites = filterSetting.favoriteClass === true && !favorites.value;
  // After a failure the rows are those of another day, or out of date: they stay covered.
  const isCurrent =
    value !== undefined && !load.isLoading && load.error === undefined && !lacksFavorites;

  // Holds the loads that are still missing, with false for those that are not. A failed bookings
  // load is reported first, then failed favorites, and otherwise the day's own load.
  const awaited = [!bookings.value && bookings, lacksFavorites && favorites];
  return {
    seances,
    shownDay: value?.day,
    isLoading: club !== undefined && !isCurrent,
    /** The one that keeps the rows from being current, if any has failed. */
    load: awaited.find((each) => each && each.error !== undefined) || load,
  };
}

/**
 * The loader wrapper fills the space below the load line, which gives the recycling list a bounded
 * height to scroll in.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  bar: { borderRadius: 0, paddingVertical: 8, paddingHorizontal: 16 },
});
