/*
 * Builds the translated options of the form inputs from the lists and ranges in `formFields`, so
 * an option on screen is a value that the rules know. Number ranges become one option per whole
 * number, and named values are paired with their labels in the order of their list.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import type { ChoiceOption } from '@/ui/shared/inputs/ChoiceOption';
import { getDietKeys } from '../rules/dietCatalogue';
import { activities, fieldRanges, genders, musculatures, skeletons } from './formFields';

/**
 * The added 1 keeps the upper end: 18 to 70 gives 53 options, from 18 + 0 to 18 + 52.
 */
const generateChoice = ({ min, max }: { min: number; max: number }, unit: string) =>
  Array.from({ length: max - min + 1 }, (_, place) => ({
    value: min + place,
    label: fillString(unit, min + place),
  }));

/**
 * `NoInfer` lets the values alone decide the type, so a value without a label is a type error.
 */
const labelled = <Value extends string>(
  values: readonly Value[],
  labels: Record<NoInfer<Value>, string>,
): ChoiceOption<Value>[] => values.map((value) => ({ value, label: labels[value] }));

export function useDietFormChoices() {
  const { localText } = useTranslation('NutritionHookDietFormChoices');
  const names = useTranslation('NutritionCommon').localText;
  // Shared by both genders; each list takes only the labels of its own values.
  const musculatureLabels = {
    little: localText.musculatureLittle,
    medium: localText.musculatureMedium,
    high: localText.musculatureHigh,
    significant: localText.musculatureSignificant,
  };
  // `BodyStep` finds the number lists by field name plus `Choices`, so these keys must follow the
  // names in `fieldRanges`.
  return {
    dietChoices: labelled(getDietKeys(), names),
    genderChoices: labelled(genders, {
      female: localText.labelGenderFemale,
      male: localText.labelGenderMale,
    }),
    ageChoices: generateChoice(fieldRanges.age, localText.unitAge),
    heightChoices: generateChoice(fieldRanges.height, localText.unitHeight),
    weightChoices: generateChoice(fieldRanges.weight, localText.unitWeight),
    weightGoalChoices: generateChoice(fieldRanges.weightGoal, localText.unitWeight),
    activityChoices: ([0, 1, 2] as const).map((level) => ({
      value: activities[level],
      label: localText[`activityLabel${level}`],
      subLabel: localText[`activitySubLabel${level}`],
    })),
    musculatureFemaleChoices: labelled(musculatures.female, musculatureLabels),
    musculatureMaleChoices: labelled(musculatures.male, musculatureLabels),
    skeletonChoices: labelled(skeletons, {
      unknown: localText.skeletonUnknown,
      thin: localText.skeletonThin,
      medium: localText.skeletonMedium,
      thick: localText.skeletonThick,
    }),
  };
}
