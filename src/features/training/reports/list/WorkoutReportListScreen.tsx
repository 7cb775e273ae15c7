/*
 * Shows the member's workout reports as a filterable list. The reports are loaded and sorted
 * together, then narrowed by the text that the shared filter context holds. The screen and its
 * header both read that context, so typing in the header changes what the screen lists, and the
 * screen hands back the number of matches for the header to show.
 */
import { useDeferredValue } from 'react';
import { StyleSheet } from 'react-native';
import { mapAnswer } from '@/app/http/mapAnswer';
import { useLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextWorkoutReportFilter } from '@/stores/workout-report/WorkoutReportFilterSettingProvider';
import { getWorkoutReportSearch } from '@/stores/workout-report/workoutReportApi';
import { PVLFilterHeader } from '@/ui/pvl/filter/PVLFilterHeader';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { FilteredRows } from '../../shared/FilteredRows';
import { searchReports, sortReports } from './listReports';
import { WorkoutReportLine } from './WorkoutReportLine';

export function WorkoutReportListScreen() {
  const { localText } = useTranslation('WorkoutReportList');
  const { filter, resetFilter } = useContextWorkoutReportFilter();
  // Sorting belongs to the load, so a keystroke filters an already sorted list and does not sort
  // it again.
  const load = useLoad(() => mapAnswer(getWorkoutReportSearch(), sortReports), []);
  // The deferred text may lag behind the typed one, which keeps typing responsive while the rows
  // are worked out.
  const search = useDeferredValue(filter.workoutReportTextField);
  const reports = searchReports(load.value ?? [], search);
  // Also true while the rows still answer an older text than the one in the field.
  const refreshing = load.isLoading || search !== filter.workoutReportTextField;
  return (
    <PVLScreen themeShade="s1">
      <WorkoutReportFilterHeader contentCount={reports.length} />
      <FilteredRows
        // A new result starts from its top.
        key={search}
        rows={{ data: reports, refreshing, reload: load.reload }}
        hasFailed={!load.value && Boolean(load.error)}
        renderRow={(item) => <WorkoutReportLine item={item} />}
        emptyTitle={localText.emptyTitle}
        emptySubTitle={localText.emptySubTitle}
        resetFilter={resetFilter}
        style={styles.list}
      />
    </PVLScreen>
  );
}

function WorkoutReportFilterHeader({ contentCount }: { contentCount: number }) {
  const { dataLists, filter, setFilterValue, resetFilter } = useContextWorkoutReportFilter();
  return (
    <PVLFilterHeader
      contentCount={contentCount}
      dataList={dataLists}
      itemLocalText={{}}
      filterSetting={filter}
      setFilterSettingValue={setFilterValue}
      resetFilterSetting={resetFilter}
    />
  );
}

const styles = StyleSheet.create({ list: { paddingVertical: 6 } });
