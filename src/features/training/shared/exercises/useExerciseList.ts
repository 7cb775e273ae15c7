/*
 * Loads the exercises, runs them through the shared filter settings and reports how many are left.
 * The count goes to the caller's callback, the list and its load state to the returned tuple.
 */
import { useEffectEvent, useLayoutEffect } from 'react';
import { useContextExerciseFilterSetting } from '@/stores/exercise/ExerciseFilterSettingProvider';
import type { Exercise } from '@/stores/exercise/exerciseApi';
import { useExercises } from '@/stores/exercise/useExercises';
import { useFilteredList } from '../useFilteredList';
import { filterExercises } from './filterExercises';

/** The club's exercises after the filters that the library and the exercise picker share. */
export function useExerciseList(
  onCountChange?: (count: number) => void,
): [refreshing: boolean, data: Exercise[], reload: () => void, hasFailed: boolean] {
  const { filterExerciseSetting } = useContextExerciseFilterSetting();
  const load = useExercises();
  const { refreshing, data, reload } = useFilteredList(load, 'exercise', (exercises, favoriteIds) =>
    filterExercises(exercises, filterExerciseSetting, favoriteIds),
  );

  const reportCount = useEffectEvent((count: number) => onCountChange?.(count));
  // Reports at mount and when the length changes, before the screen is painted. A new callback
  // alone does not trigger it.
  useLayoutEffect(() => {
    reportCount(data.length);
  }, [data.length]);

  // A failure counts only while there is no value to show.
  return [refreshing, data, reload, !load.value && Boolean(load.error)];
}
