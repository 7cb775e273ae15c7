/*
 * Shows a recipe's nutrients by weight under a heading, in one row of figures.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import type { NutritionRecipe } from '@/stores/nutrition/nutritionRecipeApi';
import { Section } from '../shared/Section';
import { NutritionRecipeHeaderLine } from './NutritionRecipeHeaderLine';

const nutrients = ['protein', 'fat', 'carbohydrate', 'fibre'] as const;

export function NutritionRecipeNutritionalValues(
  values: NonNullable<NutritionRecipe['nutritionalValues']>,
) {
  const { localText } = useTranslation('NutritionRecipeNutritionalValues');
  // Without this check the heading would stand over nothing, as the row draws nothing when no
  // amount is above 0. Fibre at 3 with the rest missing is enough to pass.
  if (!nutrients.some((nutrient) => (values[nutrient] ?? 0) > 0)) return null;
  return (
    <Section title={localText.title}>
      <NutritionRecipeHeaderLine
        contents={nutrients.map((nutrient) => ({
          label: localText[nutrient],
          amount: values[nutrient],
          format: (grams) => fillString(localText.weightUnit, grams),
        }))}
      />
    </Section>
  );
}
