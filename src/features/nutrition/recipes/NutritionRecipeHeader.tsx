/*
 * Draws a recipe's name, two rows of figures and description for the top of its page, and a row of
 * nutrients in a section of its own. Both parts describe their numbers as cells, each with a
 * label, a raw amount and a function that turns the amount into text. The shared row component
 * drops the cells without a positive amount, formats the rest and picks a layout by text size.
 * That is why callers pass missing values through unchecked.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import type { NutritionRecipe } from '@/stores/nutrition/nutritionRecipeApi';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useIsTextLarge } from '@/ui/shared/text/useTextGrowth';
import { difficultyArray } from '../rules/dietCatalogue';
import { Section } from '../shared/pageBlocks';

export function NutritionRecipeHeader(recipe: NutritionRecipe) {
  const { localText } = useTranslation('NutritionRecipeHeader');
  const common = useTranslation('NutritionCommon').localText;
  // Turns the array into texts by position, and the lookup below uses the recipe's level as that
  // position, so the array's order matters.
  const levels = difficultyArray.map((level) => common[`difficulty${level}`]);
  const inMinutes = (minutes: number) => fillPluralRules(localText.timeInMinutes, minutes);
  return (
    <View style={styles.column}>
      <PVLLabel tag="h4" headingLevel={1}>
        {recipe.name}
      </PVLLabel>
      <NutritionRecipeHeaderLine
        contents={[
          {
            label: localText.caloriesLabel,
            amount: recipe.nutritionalValues?.calories,
            format: (calories) => fillString(localText.caloriesUnit, calories),
          },
          { label: localText.portionCountLabel, amount: recipe.portionCount, format: String },
          {
            label: localText.difficultyLabel,
            amount: recipe.difficulty,
            // A level without an entry falls back to the text of difficulty0; 0 itself is dropped
            // by the row before this runs.
            format: (level) => levels[level] ?? common.difficulty0,
          },
        ]}
      />
      <NutritionRecipeHeaderLine
        contents={[
          { label: localText.prepTimeLabel, amount: recipe.prepTime, format: inMinutes },
          { label: localText.restTimeLabel, amount: recipe.restTime, format: inMinutes },
          { label: localText.cookTimeLabel, amount: recipe.cookTime, format: inMinutes },
        ]}
      />
      <PVLLabel odd="t2" empty>
        {recipe.description}
      </PVLLabel>
    </View>
  );
}

/**
 * The label doubles as the React key, so labels within one row must differ. The format function
 * can count on an amount above 0.
 */
type Cell = { label: string; amount?: number | null; format(amount: number): string };

/** A row of a recipe's figures. One that is 0 or missing is left out. */
export function NutritionRecipeHeaderLine({ contents }: { contents: readonly Cell[] }) {
  const isRow = !useIsTextLarge('tight');
  // Returning an empty array to flatMap removes the cell. Amounts of 250, 0 and null leave one
  // cell, and a negative amount goes too.
  const cells = contents.flatMap(({ label, amount, format }) =>
    amount && amount > 0 ? { label, value: format(amount) } : [],
  );
  if (cells.length === 0) return null;
  // Large text would break the words of narrow cells in two.
  if (!isRow) {
    return cells.map(({ label, value }) => (
      <View key={label} accessible style={styles.line}>
        <PVLLabel tag="s1">{label}</PVLLabel>
        <PVLLabel odd="t2">{value}</PVLLabel>
      </View>
    ));
  }
  // Places count the cells that are left, so a separator stands between neighbours and never in
  // front of the first. Up to three cells share the width equally; a fourth switches to widths
  // that start from the content.
  return (
    <View style={styles.row}>
      {cells.map(({ label, value }, place) => (
        <Fragment key={label}>
          {place > 0 ? <PVLSeparator type="v" /> : null}
          <View accessible style={cells.length > 3 ? styles.tightCell : styles.cell}>
            <PVLLabel tag="s1" textAlign="center">
              {label}
            </PVLLabel>
            <PVLLabel odd="t2" textAlign="center">
              {value}
            </PVLLabel>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const nutrients = ['protein', 'fat', 'carbohydrate', 'fibre'] as const;

export function NutritionRecipeNutritionalValues(
  values: NonNullable<NutritionRecipe['nutritionalValues']>,
) {
  const { localText } = useTranslation('NutritionRecipeNutritionalValues');
  // Keeps the heading from standing alone: with no amount above 0 the row would return null inside
  // the section.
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

const styles = StyleSheet.create({
  column: { gap: 24 },
  row: { flexDirection: 'row', gap: 8 },
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 16 },
  cell: { flex: 1, justifyContent: 'space-between' },
  // A quarter of a phone's width would break "Carbohydrates" in two.
  tightCell: { flexGrow: 1, flexShrink: 1, justifyContent: 'space-between' },
});
