/*
 * Shows the coming dues of one subscription as a scrolling timeline. The schedule is loaded for
 * the club and the subscription in the route, reduced to what lies ahead, and drawn row by row,
 * with the index deciding where the line ends.
 */
import { FlatList, StyleSheet } from 'react-native';
import { mapAnswer } from '@/app/http/mapAnswer';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { duesScheduleGet } from '@/stores/member-area/duesScheduleApi';
import { PVLLoadFailure } from '@/ui/pvl/lists/PVLLoadFailure';
import { AreaScreen } from '../common/AreaScreen';
import { useClubId } from '../common/useClubId';
import { DueItem } from './DueItem';
import { listUpcoming } from './dues';

/**
 * The clock is read when the dues are filtered, not on each render, so a due that passes while the
 * screen is open stays listed until the next load.
 */
const loadUpcoming = (clubId: string, subscriptionId: string) =>
  mapAnswer(duesScheduleGet(clubId, subscriptionId), (dues) => listUpcoming(dues, Date.now()));

export function DueListScreen({ route }: ScreenProps<'DueListScreen'>) {
  const { subscriptionId } = route.params;
  const clubId = useClubId();
  const load = useLoad(() => loadUpcoming(clubId, subscriptionId), [clubId, subscriptionId]);
  // Stands in as an empty list until there is a value; the retry message then appears only if the
  // load has failed.
  const dues = load.value ?? [];

  return (
    <AreaScreen isLoading={load.isLoading}>
      <FlatList
        tabIndex={0}
        data={dues}
        renderItem={({ item, index }) => (
          <DueItem
            item={item}
            hideTopLine={index === 0}
            hideBottomLine={index === dues.length - 1}
          />
        )}
        ListEmptyComponent={load.error ? <PVLLoadFailure onRetry={load.reload} /> : undefined}
        contentContainerStyle={styles.list}
      />
    </AreaScreen>
  );
}

const styles = StyleSheet.create({ list: { padding: 16 } });
