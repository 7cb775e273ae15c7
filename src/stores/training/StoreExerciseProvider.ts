/*
 * Provides the main club's exercise library and the filter settings for it. The library sits in a
 * store slot that `useExercises` reads, while the filters live in a context of their own. Their
 * choices come from reference data and from the club's tags, which are loaded separately and
 * matched to the present club before use.
 */
import { createProvider } from '@/app/contexts';
import { mapAnswer } from '@/app/loading/pending';
import { useAction } from '@/app/loading/useAction';
import { type Load, useLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { byName } from '@/localization/textFunctions';
import { createStore, useSlotValue } from '@/stores/createStore';
import { useExerciseData } from '@/stores/reference/exerciseData';
import { useTrainingData } from '@/stores/reference/trainingData';
import { useFilters, useStateUntilChange } from '@/stores/useFilters';
import { type Exercise, exerciseSearch } from './exerciseApi';
import { tagChoices, tagExerciseSearch } from './tagApi';

/** The main club's exercise library, sorted by name. */
export const [StoreExerciseProvider, useStoreExercise] = createStore(
  {
    dependsOn: ['mainClubId'],
    preload: false,
    // Sorts the loaded array in place, before the slot gets it, so its readers share one sorted
    // array.
    load: ({ mainClubId }) =>
      mapAnswer(exerciseSearch(mainClubId), (exercises) => exercises.sort(byName)),
  },
  (slot) => ({ getStoreExercises: () => slot.read() }),
);

const ignore = () => {};

/** The main club's library. It is large and seldom changes, so `reload` keeps a fresh one. */
export function useExercises(): Load<Exercise[]> {
  const { slot, getStoreExercises } = useStoreExercise();
  const [reload, isReloading] = useAction(getStoreExercises, ignore);
  // The spread has to come first: the `reload` and `isReloading` after it replace those of the
  // slot, and this `reload` reads without `force`.
  return { ...useSlotValue(slot), reload, isReloading };
}

/**
 * The keys match those that `useDataLists` returns, so a new filter needs an entry in both.
 */
export type ExerciseFilterSetting = {
  exerciseTextField?: string;
  exerciseFavorite?: boolean;
  exerciseTypeList?: string[];
  exerciseMuscleList?: string[];
  exerciseTagList?: string[];
  exerciseDifficultyList?: number[];
};

const noFilter: ExerciseFilterSetting = {};

/**
 * The club id travels with the tags, so that a reader can tell whose they are.
 */
const loadTags = (clubId: string) =>
  mapAnswer(tagExerciseSearch(clubId), (tags) => ({ clubId, tags }));

/**
 * The type, muscle and difficulty choices stay empty until the tags are there, so the four lists
 * fill together. Without a club nothing is loaded.
 */
function useDataLists(clubId: string | null, language: string) {
  const { ExerciseTypeListData, ExerciseMuscleListData } = useExerciseData();
  const { TrainingDifficultyListData } = useTrainingData();
  const { value } = useLoad(() => (clubId ? loadTags(clubId) : null), [clubId, language], {
    keepsValue: true,
    retriesOffline: true,
    isLater: true,
  });
  // A value kept from the former club must not show: tags loaded for 'a' count as missing once the
  // club is 'b'. After a change of language alone the ids still match, and the kept tags stay in
  // use.
  const tags = value?.clubId === clubId ? value.tags : undefined;
  return {
    exerciseTextField: 'SearchTextField',
    exerciseFavorite: 'boolean',
    exerciseTypeList: tags ? ExerciseTypeListData : [],
    exerciseMuscleList: tags ? ExerciseMuscleListData : [],
    exerciseTagList: tagChoices(tags),
    exerciseDifficultyList: tags ? TrainingDifficultyListData : [],
  } as const;
}

/** The filters of the library and of the exercise picker. A new club or language clears them. */
export const [ExerciseFilterSettingProvider, useContextExerciseFilterSetting] = createProvider(
  function useExerciseFilterSetting() {
    const { mainClubId } = useContextSession();
    const { language } = useTranslation();
    const [setting, setSetting] = useStateUntilChange(noFilter, [mainClubId, language]);
    const dataLists = useDataLists(mainClubId, language);
    const name = 'ExerciseFilterSettingProvider';
    // Gets the state pair from above, so the filter functions work on the same setting that is
    // handed out below.
    const filters = useFilters(name, dataLists, noFilter, [setting, setSetting]);
    return {
      dataLists,
      filterExerciseSetting: setting,
      setExerciseFilterSettingValue: filters.setFilterValue,
      resetExerciseFilterSetting: filters.resetFilter,
    };
  },
);
