/*
 * Keeps the filter setting for the list of workout packs and offers it through a context.
 * `useDataLists` says for each key what kind of filter it is or which choices it has, and
 * `useFilters` uses that to accept a key and to decide whether a value is a condition at all. The
 * tag choices depend on the main club and load again when it changes; the chosen setting does not
 * reset with it.
 */
import { useState } from 'react';
import { useLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session/session';
import { useFilters } from '@/stores/filter/useFilters';
import { useTrainingData } from '@/stores/reference/useTrainingData';
import { createProvider } from '@/stores/slot/createProvider';
import { tagWorkoutPackSearch } from '@/stores/tag/tagApi';
import { tagChoices } from '@/stores/tag/tagChoices';

/**
 * Every key is optional because an inactive filter is absent from the setting.
 */
export type WorkoutPackFilterSetting = {
  workoutPackTextField?: string;
  workoutPackFavorite?: boolean;
  workoutPackShared?: boolean;
  workoutPackTagsList?: string[];
  workoutPackDifficultyList?: number[];
};

/**
 * Serves both as the first state and as what a reset returns to.
 */
const noFilter: WorkoutPackFilterSetting = {};

function useDataLists() {
  const { mainClubId } = useContextSession();
  const { TrainingDifficultyListData } = useTrainingData();
  const { value: tags } = useLoad(
    () => (mainClubId ? tagWorkoutPackSearch(mainClubId) : null),
    [mainClubId],
    { retriesOffline: true },
  );
  // The keys here must be those of `WorkoutPackFilterSetting`, since a key missing from this
  // object is refused with a warning. The difficulty choices stay empty until the tags have
  // loaded.
  return {
    workoutPackTextField: 'SearchTextField',
    workoutPackFavorite: 'boolean',
    workoutPackShared: 'boolean',
    workoutPackTagsList: tagChoices(tags),
    workoutPackDifficultyList: tags ? TrainingDifficultyListData : [],
  } as const;
}

export const [WorkoutPackFilterSettingProvider, useContextWorkoutPackFilter] = createProvider(
  function useWorkoutPackFilter() {
    const name = 'WorkoutPackFilterSettingProvider';
    const filters = useFilters(name, useDataLists(), noFilter, useState(noFilter));
    return {
      dataLists: filters.dataLists,
      filterWorkoutPackSetting: filters.filterSetting,
      setWorkoutPackFilterSettingValue: filters.setFilterValue,
      resetWorkoutPackFilterSetting: filters.resetFilter,
    };
  },
);
