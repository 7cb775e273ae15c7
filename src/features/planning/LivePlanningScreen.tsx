/*
 * Loads the main club's live classes for the coming week and shows them by day. The screen owns
 * two loads, classes and bookings; the classes are grouped by formatted date and passed down to
 * the list, while a press on a row goes to `openSeance`. The state of the class load travels
 * along, so that the list can tell loading, failure and emptiness apart.
 */
import { StyleSheet } from 'react-native';
import { type Load, useLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useBookings } from '@/stores/booking/StoreBookingProvider';
import { type Seance, seanceLiveSearch } from '@/stores/seance/seanceApi';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLProgress';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLSeanceLine } from './classes/PVLSeanceLine';
import { type DaySection, DaySectionList, toDaySections } from './DaySectionList';
import { openSeance } from './seanceFacts';

/**
 * The end is rounded up to the close of its day: opened on a Monday at 10:00, the search runs
 * until the end of the next Monday.
 */
function searchComingWeek(clubId: string) {
  const now = DateUtils.date();
  return seanceLiveSearch(clubId, { dateMin: now, dateMax: now.add(7, 'day').endOf('day') });
}

/** The main club's streamed classes, from now to a week ahead. */
export function LivePlanningScreen() {
  const { mainClubId } = useContextSession();
  const load = useLoad(() => (mainClubId ? searchComingWeek(mainClubId) : null), [mainClubId], {
    retriesOffline: true,
  });
  // Before the first result, and without a main club, this is an empty list, which groups into no
  // sections.
  const seances = load.value ?? [];
  // The rows only listen. This asks for the bookings when they are stale.
  const bookings = useBookings();

  // The line about the bookings appears only when there are classes to show and no bookings have
  // arrived.
  return (
    <PVLScreen themeShade="s2">
      {bookings.value || seances.length === 0 ? null : <LoadState as="line" load={bookings} />}
      <PVLLoaderWrapper isLoading={load.isLoading} style={styles.list}>
        <LiveClassList
          load={load}
          data={toDaySections(seances, ({ starts }) => DateUtils.format(starts, 'll'))}
          onSelect={openSeance}
        />
      </PVLLoaderWrapper>
    </PVLScreen>
  );
}

type LiveClassListProps = {
  load: Load<unknown>;
  data: DaySection<Seance>[];
  onSelect: (seance: Seance) => void;
};

/**
 * Defined outside the component to keep one identity; a new function on each render would make
 * React remount every separator.
 */
const Separator = () => <PVLSeparator />;

function LiveClassList({ load, data, onSelect }: LiveClassListProps) {
  const { localText } = useTranslation('LiveClassList');
  return (
    <DaySectionList
      load={load}
      sections={data}
      renderRow={(item) => <PVLSeanceLine item={item} onPress={onSelect} />}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={
        <PVLEmptyListView
          icon="access-point-off"
          title={localText.noLiveToday}
          isLoading={load.isLoading}
        />
      }
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
