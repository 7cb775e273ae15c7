/*
 * Checks two pure rules with tables of cases: which phase a diet is in at a given moment, and
 * which recipes a tag filter lets pass.
 */
import { expect, test } from 'vitest';
import { getDietPhase, type NutritionDietRecord } from './nutritionDietApi';
import {
  filterRecipesByTags,
  type NutritionRecipe,
  type RecipeTagFilter,
} from './nutritionRecipeApi';

/**
 * Months count from 0 in `Date.UTC`, so 4 is May and this is the exact moment of
 * `phaseStabilizationDate` below.
 */
const stabilization = Date.UTC(2030, 4, 15);
const diet: NutritionDietRecord = {
  dietKey: 'dietWeightLoss',
  phaseStabilizationDate: '2030-05-15T00:00:00Z',
  phaseBalanceDate: '2030-06-15T00:00:00Z',
};

// Each row overrides fields of `diet`. The first two are one millisecond apart and pin down that a
// phase starts just after its date.
test.each<[Partial<NutritionDietRecord>, number, string]>([
  [{}, stabilization, 'phaseAttack'],
  [{}, stabilization + 1, 'phaseStabilization'],
  [{ phaseBalanceDate: '2030-01-01T00:00:00Z' }, stabilization, 'phaseBalance'],
  [{ phaseStabilizationDate: null, phaseBalanceDate: 'soon' }, stabilization + 1, 'phaseAttack'],
  [{ dietKey: 'dietBulking' }, stabilization, 'phaseBalance'],
])('a diet with %j is at %i in %s', (fields, now, phase) => {
  expect(getDietPhase({ ...diet, ...fields }, now)).toBe(phase);
});

const recipes = [
  { id: 'a', dietTags: ['dietCutting'], mealTags: ['lunch', 'dinner'] },
  { id: 'b', dietTags: ['dietCutting', 'dietBulking'], mealTags: ['snack'] },
  { id: 'c', dietTags: [], mealTags: ['dinner'] },
] as NutritionRecipe[];

test.each<[RecipeTagFilter, string]>([
  [{ dietTags: '', mealTags: null }, 'abc'],
  [{ dietTags: 'dietCutting' }, 'ab'],
  [{ dietTags: 'dietCutting', mealTags: ['breakfast', 'dinner'] }, 'a'],
  [{ mealTags: [] }, ''],
])('the tags %j let the recipes "%s" pass', (filter, ids) => {
  // Spreading the text gives one id per letter, so "ab" expects a and b in that order, and an
  // empty text expects no recipes.
  expect(filterRecipesByTags(recipes, filter).map(({ id }) => id)).toEqual([...ids]);
});
