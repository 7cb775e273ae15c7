/*
 * Shows the member's bookings in a future and a past tab, with calendar events in a third. One
 * provider above the navigator listens to the booking store and splits what it reports, so both
 * booking tabs share a single load. Each tab picks its list by key, and BookingList groups it by
 * day and draws the rows.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { type ReactNode, useEffect, useState } from 'react';
import { createScreenContext, useProvided } from '@/app/contexts';
import type { Load } from '@/app/loading/useLoad';
import { useNow } from '@/app/loading/useNow';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { capitalize } from '@/localization/textFunctions';
import { type Booking, type BookingLists, splitBookings } from '@/stores/booking/bookingApi';
import { useBookings, useStoreBooking } from '@/stores/booking/StoreBookingProvider';
import { tabOptionsPVL } from '@/ui/navigation/tabOptions';
import { WhileShown } from '@/ui/navigation/WhileShown';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { DaySectionList, toDaySections } from '../DaySectionList';
import { BookingItem } from './BookingItem';
import { CalendarEventList } from './CalendarEventList';

/**
 * Created once, outside the component: a navigator made during render would be a new component
 * type each time, and its tabs would lose their state.
 */
const Tab = createMaterialTopTabNavigator();

/** The member's classes to come, those behind them, and their dated workouts. */
export function BookingScreen() {
  const { localText } = useTranslation('BookingScreen');
  const { palette } = useContextTheme();
  // The provider has to enclose the navigator, since the booking tabs read its context. The
  // translated labels serve as route names too, so the three must differ from one another. With
  // backBehavior set to none, going back does not step through the tabs.
  return (
    <BookingContextProvider>
      <PVLScreen themeShade="s2">
        <Tab.Navigator
          {...tabOptionsPVL(palette)}
          backBehavior="none"
          screenLayout={({ children }) => <WhileShown>{children}</WhileShown>}
        >
          <Tab.Screen name={localText.tabFuture} component={BookingFutureTab} />
          <Tab.Screen name={localText.tabPast} component={BookingPastTab} />
          <Tab.Screen name={localText.tabEventCalendar} component={CalendarEventList} />
        </Tab.Navigator>
      </PVLScreen>
    </BookingContextProvider>
  );
}

function BookingTab({ list }: { list: keyof BookingLists }) {
  // Once isFetching and load are taken out, the rest holds just the two lists, so the key can pick
  // either.
  const { isFetching, load, ...lists } = useContextBooking();
  return <BookingList bookings={lists[list]} isFetching={isFetching} load={load} />;
}

/**
 * These wrappers keep one identity across renders. An inline function given as a tab's component
 * would remount the tab at each render of the screen.
 */
const BookingFutureTab = () => <BookingTab list="futureBookings" />;
const BookingPastTab = () => <BookingTab list="pastBookings" />;

type BookingContextValue = BookingLists & {
  isFetching: boolean;
  /** Has an error only while there are no lists. */
  load: Load<unknown>;
};

const BookingContext = createScreenContext<BookingContextValue | null>(null);
/**
 * Shared by all renders, so the empty arrays stay the same objects until the first report.
 */
const noBookings: BookingLists = { futureBookings: [], pastBookings: [] };

function BookingContextProvider({ children }: { children: ReactNode }) {
  const { addStoreBookingListener } = useStoreBooking();
  const load = useBookings();
  const [lists, setLists] = useState<BookingLists>();
  // The listener's remove function is returned as the cleanup, which ends the subscription on
  // unmount.
  useEffect(
    () =>
      addStoreBookingListener(({ bookings }) => setLists(splitBookings(bookings, Date.now())))
        .remove,
    [addStoreBookingListener],
  );

  // Lists that are undefined mean no report yet, which differs from a report without bookings: the
  // first keeps isFetching true, the second shows the empty text once loading ends. After a report
  // the error is blanked in a copy of load, so a failed reload does not take the place of bookings
  // already there.
  const value = {
    ...(lists ?? noBookings),
    isFetching: !lists || load.isReloading,
    load: lists ? { ...load, error: undefined } : load,
  };
  return <BookingContext value={value}>{children}</BookingContext>;
}

const useContextBooking = () => useProvided(BookingContext);

type BookingListProps = {
  bookings: Booking[];
  isFetching: boolean;
  load: Load<unknown>;
};

function BookingList({ bookings, isFetching, load }: BookingListProps) {
  const { localText } = useTranslation('BookingList');
  const today = DateUtils.date(useNow(60_000));

  // Calendar days are compared, not hours: at 23:55 a class that starts at 00:05 is headed
  // tomorrow, though it is ten minutes away.
  function titleOf({ seance: { starts } }: Booking): string {
    if (today.isSame(starts, 'day')) return localText.today;
    if (today.add(1, 'day').isSame(starts, 'day')) return localText.tomorrow;
    return capitalize(DateUtils.format(starts, 'dddd DD MMMM'));
  }

  return (
    <DaySectionList
      sections={toDaySections(bookings, titleOf)}
      // An empty list has a progress indicator of its own.
      refreshing={isFetching && bookings.length > 0}
      onRefresh={load.reload}
      load={load}
      renderRow={(item) => <BookingItem key={item.id} booking={item} />}
      ListEmptyComponent={
        <PVLEmptyListView
          icon="calendar-check-outline"
          title={localText.emptyList}
          isLoading={isFetching}
        />
      }
    />
  );
}
