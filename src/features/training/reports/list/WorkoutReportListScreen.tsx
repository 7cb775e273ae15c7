import { useDeferredValue } from 'react';
import { mapAnswer } from '@/app/http/mapAnswer';
import { useLoad } from '@/app/loading/useLoad';
import { useContextWorkoutReportFilter } from '@/stores/workout-report/WorkoutReportFilterSettingProvider';
import { getWorkoutReportSearch } from '@/stores/workout-report/workoutReportApi';
import { PVLFilterHeader } from '@/ui/pvl/filter/PVLFilterHeader';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { searchReports, sortReports } from './listReports';
import { WorkoutReportList } from './WorkoutReportList';

export function WorkoutReportListScreen() {
  const { filter } = useContextWorkoutReportFilter();
  const load = useLoad(() => mapAnswer(getWorkoutReportSearch(), sortReports), []);
  const search = useDeferredValue(filter.workoutReportTextField);
  const reports = searchReports(load.value ?? [], search);
  return (
    <PVLScreen themeShade="s1">
      <WorkoutReportFilterHeader contentCount={reports.length} />
      <WorkoutReportList
        // A new result starts from its top.
        key={search}
        reports={reports}
        refreshing={load.isLoading || search !== filter.workoutReportTextField}
        hasFailed={!load.value && Boolean(load.error)}
        onRefresh={load.reload}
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
