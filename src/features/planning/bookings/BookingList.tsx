/*
 * Groups bookings under day headings and passes the loading state, the error and the reload on to
 * the section list. Pulling to refresh and retrying after an error both call the same onRefresh.
 */
import { useNow } from '@/app/loading/useNow';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { capitalize } from '@/localization/textFunctions';
import type { Booking } from '@/stores/booking/bookingApi';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { DaySectionList } from '../DaySectionList';
import { toDaySections } from '../toDaySections';
import { BookingItem } from './BookingItem';

type BookingListProps = {
  bookings: Booking[];
  isFetching: boolean;
  error: unknown;
  onRefresh: () => void;
};

export function BookingList({ bookings, isFetching, error, onRefresh }: BookingListProps) {
  const { localText } = useTranslation('BookingList');
  // Today comes from the ticking clock and not from the data, so the headings can change after
  // midnight without a reload.
  const today = DateUtils.date(useNow(60_000));

  // With today on 14 March, a class on the 14th or 15th gets the word for today or tomorrow, and
  // one on the 16th its weekday and date.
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
      onRefresh={onRefresh}
      error={error}
      onRetry={onRefresh}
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
