/*
 * Connects the shared workout filter to the generic filter header. The choices, the current
 * setting and the functions that change it come from one context, so a change made here reaches
 * the list that reads the same context.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextWorkoutFilter } from '@/stores/workout/WorkoutFilterSettingProvider';
import { PVLFilterHeader } from '@/ui/pvl/filter/PVLFilterHeader';

export function WorkoutFilterHeader({ contentCount }: { contentCount: number }) {
  const { localText } = useTranslation('WorkoutFilterHeader');
  const filters = useContextWorkoutFilter();
  return (
    <PVLFilterHeader
      contentCount={contentCount}
      dataList={filters.dataLists}
      itemLocalText={localText}
      filterSetting={filters.filterWorkoutSetting}
      setFilterSettingValue={filters.setWorkoutFilterSettingValue}
      resetFilterSetting={filters.resetWorkoutFilterSetting}
    />
  );
}
