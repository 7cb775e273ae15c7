/*
 * Joins the shared exercise filter settings to the generic filter bar and adds a picker of its own
 * for muscles. When the bar asks for exerciseMuscleList, displayCustomModal opens
 * ModalFilterMuscles through its ref and hands back the promise of chosen ids. A Reset in the
 * picker rejects that promise, and the rejection passes through to the bar.
 */
import { useRef } from 'react';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextExerciseFilterSetting } from '@/stores/exercise/ExerciseFilterSettingProvider';
import type { FilterRequest } from '@/ui/pvl/filter/FilterBehavior';
import { PVLFilterHeader } from '@/ui/pvl/filter/PVLFilterHeader';
import { ModalFilterMuscles, type ModalFilterMusclesHandle } from './ModalFilterMuscles';

/** The filter bar of the library and of the exercise picker. */
export function ExerciseFilterHeader({ contentCount }: { contentCount: number }) {
  const { localText } = useTranslation('ExerciseFilterHeader');
  const filters = useContextExerciseFilterSetting();
  const musclePicker = useRef<ModalFilterMusclesHandle>(null);

  // The picker compares ids as strings, hence the String mapping. Without a mounted picker the
  // answer is an empty list.
  const displayCustomModal = async ({ title, selected }: FilterRequest) =>
    musclePicker.current?.displayFilterMuscle({ title, selected: selected?.map(String) }) ?? [];

  return (
    <>
      <PVLFilterHeader
        contentCount={contentCount}
        dataList={filters.dataLists}
        itemLocalText={localText}
        itemBehaviors={{ exerciseMuscleList: { displayCustomModal } }}
        filterSetting={filters.filterExerciseSetting}
        setFilterSettingValue={filters.setExerciseFilterSettingValue}
        resetFilterSetting={filters.resetExerciseFilterSetting}
      />
      <ModalFilterMuscles ref={musclePicker} />
    </>
  );
}
