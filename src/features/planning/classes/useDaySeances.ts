/*
 * Joins the day's classes with the member's filters, favourites and bookings into one list with a
 * single loading and error state. The classes are requested once a club is chosen and the booking
 * store has reported at least once; each later report raises the counter and so triggers a new
 * load.
 */
import { useEffect, useState } from 'react';
import { useLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session/session';
import { useStoreBooking } from '@/stores/booking/StoreBookingProvider';
import { useBookings } from '@/stores/booking/useBookings';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { useFavoriteCourses } from '@/stores/favorite/useFavoriteCourses';
import { useContextPlanningFilterSetting } from '@/stores/seance/PlanningFilterSettingProvider';
import { createDayLoader } from './createDayLoader';
import { filterSeances } from './filterSeances';

/** The filtered classes of a day. Each load of the member's bookings loads them again. */
export function useDaySeances(day: string) {
  const { mainClubId } = useContextSession();
  const { filterSetting } = useContextPlanningFilterSetting();
  const { planning0NVLCourseListHideFulledCourse: hidesFull } =
    useContextCustomView().customViewMap;
  const { addStoreBookingListener } = useStoreBooking();
  const bookings = useBookings();
  const favorites = useFavoriteCourses();

  const [deliveries, setDeliveries] = useState(0);
  useEffect(
    () => addStoreBookingListener(() => setDeliveries((count) => count + 1)).remove,
    [addStoreBookingListener],
  );

  // React calls createDayLoader on the first render only, and the loader must survive later ones
  // to recognise unchanged classes.
  const [loadDay] = useState(createDayLoader);
  const { club } = filterSetting;
  const { value, error, isLoading, reload } = useLoad(
    () => (club && deliveries > 0 ? loadDay(club, day) : null),
    [mainClubId, club?.join(), day, deliveries],
    { keepsValue: true, retriesOffline: true },
  );

  // The old value stays during a load, so it is filtered by its own day and load time, not by the
  // day just asked for.
  const listed = (club && value?.seances) ?? [];
  const seances = filterSeances(
    listed.filter(({ bookable }) => !(hidesFull && bookable?.block?.reason === 'FULL')),
    filterSetting,
    { day: value?.day ?? day, now: value?.loadedAt ?? 0, favorites: favorites.value ?? [] },
  );
  // Filtering by favourites before they are there would wrongly give an empty list.
  const lacksFavorites = filterSetting.favoriteClass === true && !favorites.value;
  // After a failure the rows are those of another day, or out of date: they stay covered.
  const isCurrent = value !== undefined && !isLoading && error === undefined && !lacksFavorites;

  const awaited = [!bookings.value && bookings, lacksFavorites && favorites];
  // The first failed load supplies both error and reload, so trying again repeats the request that
  // failed; otherwise the day's own load answers.
  const failed = awaited.find((load) => load && load.error !== undefined) || { error, reload };
  return {
    seances,
    shownDay: value?.day,
    isLoading: club !== undefined && !isCurrent,
    error: failed.error,
    reload: failed.reload,
  };
}
