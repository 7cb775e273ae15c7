/*
 * Lets the member pick a day and lists the activities with free times on it. The screen owns the
 * date, and the list below searches again whenever the date or the filtered clubs change, then
 * groups the answer by activity. Each card books through the store and then calls reload, which
 * brings fresh groups. Booking messages go to the list's own alert while it is mounted, and
 * otherwise to the app's modal.
 */
import { useRef, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { mapAnswer } from '@/app/loading/pending';
import { useLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { openSlotSearch } from '@/stores/booking/bookingApi';
import type { DisplayMessage } from '@/stores/booking/bookingStore';
import { useContextPlanningFilterSetting } from '@/stores/seance/PlanningFilterSettingProvider';
import { NVLModalAlert, type NVLModalAlertHandle } from '@/ui/nvl/modal/NVLModalAlert';
import { NVLLoaderWrapper } from '@/ui/nvl/progress/NVLProgress';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PlanningHeader, startOfDay } from '../PlanningHeader';
import { groupOpenSlots } from './groupOpenSlots';
import { OpenSlotActivityItem } from './OpenSlotActivityItem';

export function OpenSlotScreen() {
  // Passed as a function, so the start of the day is worked out on mount and not at each render.
  const [selectedDate, setSelectedDate] = useState(() => startOfDay());
  return (
    <PVLScreen themeShade="s1">
      <PlanningHeader selectedDate={selectedDate} setSelectedDate={setSelectedDate} />
      <PVLViewSurface themeShade="s2" style={styles.list}>
        <OpenSlotList selectedDate={selectedDate} />
      </PVLViewSurface>
    </PVLScreen>
  );
}

/** The activities that have a free time on one day, in the clubs of the planning's filter. */
function OpenSlotList({ selectedDate }: { selectedDate: string }) {
  const { localText } = useTranslation('OpenSlotList');
  // A list of clubs. It is joined into one text for the dependencies below, so ['1', '2'] in a new
  // array still gives "1,2" and starts no new search. Without a list nothing is searched.
  const { club } = useContextPlanningFilterSetting().filterSetting;
  const alert = useRef<NVLModalAlertHandle>(null);
  // A slot's label names no day, so those of another day never stay in the list.
  const load = useLoad(
    () =>
      club ? mapAnswer(openSlotSearch(club, { dateMin: selectedDate }), groupOpenSlots) : null,
    [club?.join(), selectedDate],
    { retriesOffline: true },
  );
  const { value, error, isLoading, isReloading, reload } = load;
  // Somebody who has left the screen meanwhile still learns whether the court is theirs.
  const { displayAlert } = useContextModal();
  // The ref is read when the message comes, not when the booking starts. React clears it on
  // unmount, so a late answer takes the second path.
  const display: DisplayMessage = (message) =>
    alert.current ? alert.current.displayConfirm(message) : displayAlert(message);

  // Only a failure with nothing to show takes the whole place. If an earlier result is there, the
  // list stays and the failure appears as a line above it.
  if (!value && error !== undefined) return <LoadState load={load} />;
  // The empty view is held back while loading, so it does not claim that a day has no free slots
  // before the answer is there. The alert is mounted in this branch only, which means that display
  // uses displayAlert when the failure view has replaced the list.
  return (
    <NVLLoaderWrapper isLoading={isLoading} style={styles.activities}>
      <LoadState as="line" load={load} />
      <FlatList
        data={value}
        keyExtractor={({ id }) => String(id)}
        refreshing={isReloading}
        onRefresh={reload}
        contentContainerStyle={styles.content}
        renderItem={({ item }) => (
          <OpenSlotActivityItem item={item} onBooking={reload} onConfirm={display} />
        )}
        ListEmptyComponent={
          isLoading ? undefined : (
            <PVLEmptyListView icon="clock-remove-outline" title={localText.noOpenSlotToday} />
          )
        }
      />
      <NVLModalAlert ref={alert} />
    </NVLLoaderWrapper>
  );
}

const styles = StyleSheet.create({
  list: {
    flex: 1,
    marginTop: 12,
    overflow: 'hidden',
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  },
  activities: { flex: 1 },
  content: { gap: 12, padding: 16 },
});
