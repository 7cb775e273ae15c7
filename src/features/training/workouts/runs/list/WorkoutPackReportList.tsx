/*
 * Lists runs, either the finished or the current ones, and opens the choice of packs when there
 * are none. A search fills the list, and its result decides between the load state, the rows and
 * the empty message. Pulling down and retrying after an error go through the same reload.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { useFocusLoad } from '@/app/loading/useLoad';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { workoutPackReportSearch } from '@/stores/workout-pack/workoutPackReportApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { WorkoutPackReportWorkoutPackLine } from '../WorkoutPackReportWorkoutPackLine';

export function WorkoutPackReportList({
  showFinishedOnly = false,
}: {
  showFinishedOnly?: boolean;
}) {
  // The flag is in the dependencies because the search closes over it; without it, a changed flag
  // would leave the old runs in view.
  const {
    value: runs,
    error,
    isLoading,
    reload,
  } = useFocusLoad(
    () => workoutPackReportSearch({ isFinished: showFinishedOnly }),
    [showFinishedOnly],
    { retriesOffline: true },
  );
  // An empty array is truthy, so a search without matches passes this line and reaches the list's
  // empty component.
  if (!runs) return <LoadState error={error} onRetry={reload} />;
  return (
    <FlatList
      data={runs}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <WorkoutPackReportWorkoutPackLine workoutPackReport={item} />}
      ListEmptyComponent={<WorkoutPackReportListEmpty showDoneOnly={showFinishedOnly} />}
      refreshing={isLoading}
      onRefresh={reload}
      contentContainerStyle={styles.list}
    />
  );
}

function WorkoutPackReportListEmpty({ showDoneOnly }: { showDoneOnly: boolean }) {
  const { localText } = useTranslation('WorkoutPackReportListEmpty');
  return (
    <View style={styles.empty}>
      <PVLIcon name="cards" size={48} odd="t2" />
      <PVLLabel odd="t2" textAlign="center">
        {showDoneOnly ? localText.emptyLabelDone : localText.emptyLabelCurrent}
      </PVLLabel>
      <PVLButton
        tag="p"
        title={localText.chooseWorkoutPack}
        onPress={() => openRoute('WorkoutPackListScreen')}
      />
    </View>
  );
}

/**
 * flexGrow on the content lets the empty message fill the height and sit in the middle; without it
 * the content would be as tall as the message.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: 16, padding: 16 },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
});
