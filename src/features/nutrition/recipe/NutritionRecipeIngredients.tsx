/*
 * Lists a recipe's ingredients in one table per kind of food, all for the same chosen meal; a
 * recipe tagged for weight loss also gets tabs to switch between lunch and dinner.
 */
import { useState } from 'react';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { NutritionRecipe } from '@/stores/nutrition/nutritionRecipeApi';
import { PVLTabButtons } from '@/ui/pvl/buttons/PVLTabButtons';
import { getDefaultMeal, groupIngredients, type PortionMeal } from '../rules/portions';
import { Section } from '../shared/Section';
import { IngredientsTable } from './IngredientsTable';

const lunchOptions = ['lunch', 'dinner'] as const;

export function NutritionRecipeIngredients({
  dietTags,
  ingredients,
}: Pick<NutritionRecipe, 'dietTags' | 'ingredients'>) {
  const { localText } = useTranslation('NutritionRecipeIngredients');
  // The clock is read on mount alone; after that the meal changes just through the tabs. A recipe
  // without tabs keeps this meal for its tables.
  const [meal, setMeal] = useState(() => getDefaultMeal(Date.now()));
  return (
    <Section title={localText.title}>
      {dietTags.includes('dietWeightLoss') ? (
        <PVLTabButtons
          options={lunchOptions.map((value) => ({ value, label: localText[value] }))}
          initialValue={meal}
          onValueChange={(chosen: PortionMeal) => setMeal(chosen)}
        />
      ) : null}
      {groupIngredients(ingredients).map(([kind, lines]) => (
        <IngredientsTable key={kind} title={localText[kind]} data={lines} meal={meal} />
      ))}
    </Section>
  );
}
