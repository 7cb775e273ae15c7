/*
 * Keeps the chosen exercise filters together with the choices that each filter offers. The club's
 * tags are loaded for the current club and language, and the lists of choices are built from them
 * and from the reference data. `useFilters` then ties these lists to the setting, which falls back
 * to `noFilter` when the club or the language changes.
 */
import { mapAnswer } from '@/app/http/mapAnswer';
import { useLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useFilters } from '@/stores/filter/useFilters';
import { useStateUntilChange } from '@/stores/filter/useStateUntilChange';
import { useExerciseData } from '@/stores/reference/useExerciseData';
import { useTrainingData } from '@/stores/reference/useTrainingData';
import { createProvider } from '@/stores/slot/createProvider';
import { tagExerciseSearch } from '@/stores/tag/tagApi';
import { tagChoices } from '@/stores/tag/tagChoices';

/**
 * A field is absent while its filter sets no condition, which is also the case once every choice
 * of a list is picked.
 */
export type ExerciseFilterSetting = {
  exerciseTextField?: string;
  exerciseFavorite?: boolean;
  exerciseTypeList?: string[];
  exerciseMuscleList?: string[];
  exerciseTagList?: string[];
  exerciseDifficultyList?: number[];
};

/**
 * Being empty, it makes `withFilterValue` delete a filter that has become inactive.
 */
const noFilter: ExerciseFilterSetting = {};

/**
 * The club id travels with the tags so that the reader can tell whose they are.
 */
const loadTags = (clubId: string) =>
  mapAnswer(tagExerciseSearch(clubId), (tags) => ({ clubId, tags }));

function useDataLists(clubId: string | null, language: string) {
  const { ExerciseTypeListData, ExerciseMuscleListData } = useExerciseData();
  const { TrainingDifficultyListData } = useTrainingData();
  const { value } = useLoad(() => (clubId ? loadTags(clubId) : null), [clubId, language], {
    keepsValue: true,
    retriesOffline: true,
  });
  // Tags of another club count as not loaded, so a value of club A that is still held while club B
  // loads offers no choices. A change of language alone leaves the ids equal, and the held tags
  // stay in use.
  const tags = value?.clubId === clubId ? value.tags : undefined;
  // The keys must match those of `ExerciseFilterSetting`: `useFilters` warns and changes nothing
  // for a key that is missing here. Each entry is also the filter's kind, whose length tells
  // whether everything is chosen.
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
    const filters = useFilters(name, dataLists, noFilter, [setting, setSetting]);
    return {
      dataLists,
      filterExerciseSetting: setting,
      setExerciseFilterSettingValue: filters.setFilterValue,
      resetExerciseFilterSetting: filters.resetFilter,
    };
  },
);
