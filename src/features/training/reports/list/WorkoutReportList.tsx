/*
 * Renders the given reports in a FlashList, with a failure or an empty view in their place when
 * there are none. The parent owns the loading: it passes in the rows and two flags, and pulling
 * down and retrying both call its onRefresh. The filter reset comes from the context instead.
 */
import { FlashList } from '@shopify/flash-list';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { dismissKeyboard } from '@/platform/keyboard';
import { useContextWorkoutReportFilter } from '@/stores/workout-report/WorkoutReportFilterSettingProvider';
import type { WorkoutReport } from '@/stores/workout-report/workoutReport';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { PVLLoadFailure } from '@/ui/pvl/lists/PVLLoadFailure';
import { ListCell } from '@/ui/shared/lists/ListCell';
import { WorkoutReportLine } from './WorkoutReportLine';

type WorkoutReportListProps = {
  reports: WorkoutReport[];
  refreshing: boolean;
  /** No load has worked yet. */
  hasFailed: boolean;
  onRefresh(): void;
};

export function WorkoutReportList({
  reports,
  refreshing,
  hasFailed,
  onRefresh,
}: WorkoutReportListProps) {
  const { localText } = useTranslation('WorkoutReportList');
  const { resetFilter } = useContextWorkoutReportFilter();
  // A failure shows only while there are no rows, so reports already loaded stay on screen, and it
  // takes precedence over the empty view. The 'handled' setting lets a tap reach a row while the
  // keyboard is open, where the default would spend that tap on closing it.
  return (
    <FlashList
      CellRendererComponent={ListCell}
      data={reports}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <WorkoutReportLine item={item} />}
      // An empty list has a spinner of its own.
      refreshing={refreshing && reports.length > 0}
      onRefresh={onRefresh}
      maintainVisibleContentPosition={{ disabled: true }}
      keyboardShouldPersistTaps="handled"
      onScrollBeginDrag={dismissKeyboard}
      contentContainerStyle={styles.content}
      ListEmptyComponent={
        hasFailed ? (
          <PVLLoadFailure onRetry={onRefresh} />
        ) : (
          <PVLEmptyListView
            title={localText.emptyTitle}
            subTitle={localText.emptySubTitle}
            isLoading={refreshing}
            resetFilter={resetFilter}
          />
        )
      }
    />
  );
}

const styles = StyleSheet.create({ content: { paddingVertical: 6 } });
