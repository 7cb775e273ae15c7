/*
 * Keeps the member's choice of workout filters in a context, together with the values that each
 * filter offers. `useDataLists` builds those values from the loaded workouts and tags, and
 * `useFilters` joins them with the state. Both use the same field names, so a new filter needs an
 * entry in `WorkoutFilterSetting` and in the lists. Until the choices have loaded, the lists of
 * difficulties and durations are empty.
 */
import { useState } from 'react';
import { mapAnswer } from '@/app/http/mapAnswer';
import { allOf } from '@/app/loading/pending';
import { useLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session/session';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useFilters } from '@/stores/filter/useFilters';
import { useTrainingData } from '@/stores/reference/useTrainingData';
import { createProvider } from '@/stores/slot/createProvider';
import { tagWorkoutSearch } from '@/stores/tag/tagApi';
import { tagChoices } from '@/stores/tag/tagChoices';
import type { WorkoutSource } from './workout';
import { getWorkoutSearch } from './workoutApi';

export type WorkoutFilterSetting = {
  workoutTextField?: string;
  workoutFavorite?: boolean;
  workoutCreationSource?: WorkoutSource[];
  workoutTagsList?: string[];
  workoutDifficultyList?: number[];
  /** In seconds. 0 stands for the workouts without a duration. */
  workoutDurationList?: number[];
};

const noFilter: WorkoutFilterSetting = {};
const sources: WorkoutSource[] = ['sent', 'client', 'club'];

/**
 * `limit: false` matters, because the default of five workouts would leave out durations that
 * occur only in later ones. The durations keep the order in which they are first met and are not
 * sorted: 1800, none, 1800 gives `[1800, 0]`.
 */
const loadChoices = (clubId: string) =>
  mapAnswer(
    allOf(
      getWorkoutSearch({ client: true, createdByUser: false }, { limit: false }),
      getWorkoutSearch({ client: true, createdByUser: true }, { limit: false }),
      getWorkoutSearch({ clubs: clubId }, { limit: false }),
      tagWorkoutSearch(clubId),
    ),
    ([sent, own, ofClub, tags]) => ({
      tags,
      durations: [...new Set([...sent, ...own, ...ofClub].map(({ duration }) => duration ?? 0))],
    }),
  );

function useDataLists() {
  const { mainClubId } = useContextSession();
  const { localText } = useTranslation('WorkoutFilterSettingProvider');
  const { TrainingDifficultyListData } = useTrainingData();
  // Without a main club there is nothing to ask for, and the lists stay as they are before
  // loading. A change of club loads again.
  const { value } = useLoad(() => (mainClubId ? loadChoices(mainClubId) : null), [mainClubId], {
    retriesOffline: true,
  });
  // Minutes are rounded up for the name while the id keeps the exact seconds. So 61 and 120
  // seconds are two choices that both read as 2 minutes.
  return {
    workoutTextField: 'SearchTextField',
    workoutFavorite: 'boolean',
    workoutCreationSource: sources.map((id) => ({ id, name: localText.workoutCreationSource[id] })),
    workoutTagsList: tagChoices(value?.tags),
    workoutDifficultyList: value ? TrainingDifficultyListData : [],
    workoutDurationList: (value?.durations ?? []).map((seconds) => ({
      id: seconds,
      name: fillPluralRules(localText.asMinutes, Math.ceil(seconds / 60)),
    })),
  } as const;
}

export const [WorkoutFilterSettingProvider, useContextWorkoutFilter] = createProvider(
  function useWorkoutFilter() {
    const name = 'WorkoutFilterSettingProvider';
    // `useState` gives its value and setter as one pair, which `useFilters` takes as its last
    // argument.
    const filters = useFilters(name, useDataLists(), noFilter, useState(noFilter));
    return {
      dataLists: filters.dataLists,
      filterWorkoutSetting: filters.filterSetting,
      setWorkoutFilterSettingValue: filters.setFilterValue,
      resetWorkoutFilterSetting: filters.resetFilter,
    };
  },
);
