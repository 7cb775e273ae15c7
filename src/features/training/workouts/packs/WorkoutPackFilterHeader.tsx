/*
 * Connects the pack filter held in context to the generic PVLFilterHeader and adds the texts. It
 * keeps no state: setting, setter and reset come from useContextWorkoutPackFilter, and
 * contentCount passes through unchanged, so the caller must do the counting.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextWorkoutPackFilter } from '@/stores/workout-pack/WorkoutPackFilterSettingProvider';
import { PVLFilterHeader } from '@/ui/pvl/filter/PVLFilterHeader';

export function WorkoutPackFilterHeader({ contentCount }: { contentCount: number }) {
  const { localText } = useTranslation('WorkoutPackFilterHeader');
  const filters = useContextWorkoutPackFilter();
  return (
    <PVLFilterHeader
      contentCount={contentCount}
      dataList={filters.dataLists}
      itemLocalText={localText}
      filterSetting={filters.filterWorkoutPackSetting}
      setFilterSettingValue={filters.setWorkoutPackFilterSettingValue}
      resetFilterSetting={filters.resetWorkoutPackFilterSetting}
    />
  );
}
