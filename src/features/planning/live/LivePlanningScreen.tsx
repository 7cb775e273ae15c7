/*
 * Searches the main club's live classes for the coming week and hands them to the list in day
 * sections. Bookings load separately, so the classes can appear before them, with a notice above.
 */
import { StyleSheet } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session/session';
import { DateUtils } from '@/localization/DateUtils';
import { useBookings } from '@/stores/booking/useBookings';
import { seanceLiveSearch } from '@/stores/seance/seanceApi';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLLoaderWrapper';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { openSeance } from '../seanceFacts';
import { toDaySections } from '../toDaySections';
import { WaitNotice } from '../WaitNotice';
import { LiveClassList } from './LiveClassList';

function searchComingWeek(clubId: string) {
  // Both bounds start from one reading of the clock. From Monday 10:00 the search runs to the end
  // of the following Monday, and a reload moves the window on.
  const now = DateUtils.date();
  return seanceLiveSearch(clubId, { dateMin: now, dateMax: now.add(7, 'day').endOf('day') });
}

/** The main club's streamed classes, from now to a week ahead. */
export function LivePlanningScreen() {
  const { mainClubId } = useContextSession();
  // Without a main club there is no search, and a changed club starts a new one. The empty default
  // lets the code below read value before a result exists.
  const {
    value = [],
    error,
    isLoading,
    reload,
  } = useLoad(() => (mainClubId ? searchComingWeek(mainClubId) : null), [mainClubId], {
    retriesOffline: true,
  });
  // The rows only listen. This asks for the bookings when they are stale.
  const bookings = useBookings();

  // The notice appears only when there are classes to show but no bookings yet.
  return (
    <PVLScreen themeShade="s2">
      {bookings.value || value.length === 0 ? null : (
        <WaitNotice error={bookings.error} onRetry={bookings.reload} />
      )}
      <PVLLoaderWrapper isLoading={isLoading} style={styles.list}>
        <LiveClassList
          loading={isLoading}
          error={error}
          onRetry={reload}
          data={toDaySections(value, ({ starts }) => DateUtils.format(starts, 'll'))}
          onSelect={openSeance}
        />
      </PVLLoaderWrapper>
    </PVLScreen>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
