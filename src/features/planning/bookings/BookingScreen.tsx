import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { BookingLists } from '@/stores/booking/splitBookings';
import { tabOptionsPVL } from '@/ui/navigation/tabOptions';
import { WhileShown } from '@/ui/navigation/WhileShown';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { BookingContextProvider, useContextBooking } from './BookingContextProvider';
import { BookingList } from './BookingList';
import { CalendarEventList } from './CalendarEventList';

const Tab = createMaterialTopTabNavigator();

function BookingTab({ list }: { list: keyof BookingLists }) {
  const { isFetching, error, onRefresh, ...lists } = useContextBooking();
  return (
    <BookingList
      bookings={lists[list]}
      isFetching={isFetching}
      error={error}
      onRefresh={onRefresh}
    />
  );
}

const BookingFutureTab = () => <BookingTab list="futureBookings" />;
const BookingPastTab = () => <BookingTab list="pastBookings" />;

/** The member's classes to come, those behind them, and their dated workouts. */
export function BookingScreen() {
  const { localText } = useTranslation('BookingScreen');
  const { palette } = useContextTheme();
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
