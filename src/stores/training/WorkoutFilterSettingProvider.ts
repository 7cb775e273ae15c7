/*
 * Holds the filter settings for workouts, workout packs and workout reports, with one provider for
 * each. A provider gives `useFilters` its name, the choices on offer, an empty setting and a state
 * of its own, then passes on what comes back. The keys of the choices are those of the setting, so
 * both have to change together. Workouts and packs load part of their choices for the main club,
 * and those lists are empty until the load has succeeded.
 */
import { useState } from 'react';
import { createProvider } from '@/app/contexts';
import { allOf, mapAnswer } from '@/app/loading/pending';
import { useLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useTrainingData } from '@/stores/reference/trainingData';
import { useFilters } from '@/stores/useFilters';
import { tagChoices, tagWorkoutPackSearch, tagWorkoutSearch } from './tagApi';
import { getWorkoutSearch, type WorkoutSource } from './workoutApi';

export type WorkoutFilterSetting = {
  workoutTextField?: string;
  workoutFavorite?: boolean;
  workoutCreationSource?: WorkoutSource[];
  workoutTagsList?: string[];
  workoutDifficultyList?: number[];
  /** In seconds. 0 stands for the workouts without a duration. */
  workoutDurationList?: number[];
};

/**
 * One constant serves as both the initial state and the empty setting, so the two are the same
 * object on every render.
 */
const noFilter: WorkoutFilterSetting = {};
const sources: WorkoutSource[] = ['sent', 'client', 'club'];

/**
 * The durations on offer are those that occur in the sent, own and club workouts, which is why the
 * searches set `limit` to false. A Set removes repeats and a missing duration counts as 0: 1800,
 * undefined, 1800 and 0 give [1800, 0].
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

/**
 * Without a main club nothing is loaded. The difficulties need no request of their own but wait
 * for the loaded value, so they appear together with the tags and durations. A duration keeps its
 * seconds as id, while its name counts minutes rounded up: 90 seconds are named as 2 minutes.
 */
function useDataLists() {
  const { mainClubId } = useContextSession();
  const { localText } = useTranslation('WorkoutFilterSettingProvider');
  const { TrainingDifficultyListData } = useTrainingData();
  const { value } = useLoad(() => (mainClubId ? loadChoices(mainClubId) : null), [mainClubId], {
    retriesOffline: true,
    isLater: true,
  });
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
    const filters = useFilters(name, useDataLists(), noFilter, useState(noFilter));
    return {
      dataLists: filters.dataLists,
      filterWorkoutSetting: filters.filterSetting,
      setWorkoutFilterSettingValue: filters.setFilterValue,
      resetWorkoutFilterSetting: filters.resetFilter,
    };
  },
);

export type WorkoutPackFilterSetting = {
  workoutPackTextField?: string;
  workoutPackFavorite?: boolean;
  workoutPackShared?: boolean;
  workoutPackTagsList?: string[];
  workoutPackDifficultyList?: number[];
};

const noPackFilter: WorkoutPackFilterSetting = {};

/**
 * Here the loaded value is the tag list itself. A club without tags still gets the difficulties,
 * because an empty array is truthy; only an absent value holds them back.
 */
function usePackDataLists() {
  const { mainClubId } = useContextSession();
  const { TrainingDifficultyListData } = useTrainingData();
  const { value: tags } = useLoad(
    () => (mainClubId ? tagWorkoutPackSearch(mainClubId) : null),
    [mainClubId],
    { retriesOffline: true, isLater: true },
  );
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
    const filters = useFilters(name, usePackDataLists(), noPackFilter, useState(noPackFilter));
    return {
      dataLists: filters.dataLists,
      filterWorkoutPackSetting: filters.filterSetting,
      setWorkoutPackFilterSettingValue: filters.setFilterValue,
      resetWorkoutPackFilterSetting: filters.resetFilter,
    };
  },
);

type WorkoutReportFilterSetting = { workoutReportTextField?: string };

/**
 * Text search is the one filter for reports, so nothing has to be loaded and the choices can be a
 * constant outside the hook.
 */
const dataLists = { workoutReportTextField: 'SearchTextField' } as const;
const noReportFilter: WorkoutReportFilterSetting = {};

export const [WorkoutReportFilterSettingProvider, useContextWorkoutReportFilter] = createProvider(
  function useWorkoutReportFilter() {
    const { filterSetting, setFilterValue, resetFilter } = useFilters(
      'WorkoutReportFilterSettingProvider',
      dataLists,
      noReportFilter,
      useState(noReportFilter),
    );
    return { dataLists, filter: filterSetting, setFilterValue, resetFilter };
  },
);
