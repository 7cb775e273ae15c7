/*
 * Lists a recipe's ingredients in tables by kind of food, with amounts worked out from the
 * member's diet and the chosen meal. The meal is held by the outer component and passed to each
 * table, so the tabs act on all tables at once. Each table reads the diet from the store itself
 * and works out its amounts line by line.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import type {
  NutritionRecipe,
  NutritionRecipeIngredient,
} from '@/stores/nutrition/nutritionRecipeApi';
import { useNutritionDiet } from '@/stores/nutrition/StoreNutritionProvider';
import { PVLTabButtons } from '@/ui/pvl/buttons/PVLTabButtons';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import {
  getDefaultMeal,
  getPortionInGrams,
  groupIngredients,
  type PortionMeal,
} from '../rules/portions';
import { Section } from '../shared/pageBlocks';

const lunchOptions = ['lunch', 'dinner'] as const;

export function NutritionRecipeIngredients({
  dietTags,
  ingredients,
}: Pick<NutritionRecipe, 'dietTags' | 'ingredients'>) {
  const { localText } = useTranslation('NutritionRecipeIngredients');
  // Starts from the current time at mount and then follows the tabs. Without the weight loss tag
  // there are no tabs, so the starting meal stays.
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

type IngredientsTableProps = {
  title: string;
  data: readonly NutritionRecipeIngredient[];
  meal: PortionMeal;
};

/** One kind of food, in the amounts of the member's diet. */
function IngredientsTable({ title, data, meal }: IngredientsTableProps) {
  const { localText } = useTranslation('IngredientsTable');
  const { value: diet } = useNutritionDiet();
  // Undefined is held apart from null: the table draws nothing while the diet is undefined, but
  // null goes on to getPortionInGrams as a valid answer.
  if (diet === undefined) return null;
  return (
    <View>
      <PVLLabel tag="c2" odd="t2" style={styles.title}>
        {title}
      </PVLLabel>
      {data.map((line, place) => {
        // The whole group goes in along with the line. When no gram figure comes back, the
        // recipe's own quantity is shown instead; a result of 0 still counts as a figure.
        const grams = getPortionInGrams(line, data, diet, meal);
        return (
          // A recipe may use an ingredient twice.
          <PVLViewSurface
            key={place}
            accessible
            themeShade={place % 2 ? 's2' : 's1'}
            style={styles.row}
          >
            <View style={styles.texts}>
              <PVLLabel>{line.name}</PVLLabel>
              <PVLLabel odd="t2" empty>
                {line.indication}
              </PVLLabel>
            </View>
            <PVLLabel tag="b2" textAlign="right" empty style={styles.amount}>
              {grams === undefined ? line.quantity : fillString(localText.weightUnit, grams)}
            </PVLLabel>
          </PVLViewSurface>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 12, paddingBottom: 2 },
  row: {
    flexDirection: 'row',
    gap: 40,
    borderRadius: 0,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  amount: { maxWidth: '40%' },
});
