/*
 * Tests how a portion is split among ingredient lines, how lines are grouped and when dinner
 * begins. The split cases pass the whole list as the group, since getPortionInGrams picks the
 * sharing lines itself. Ids are just positions in the list.
 */
import { expect, test } from 'vitest';
import type { NutritionDiet } from '@/stores/nutrition/nutritionDietApi';
import type { NutritionRecipeIngredient } from '@/stores/nutrition/nutritionRecipeApi';
import { getDefaultMeal, getPortionInGrams, groupIngredients } from './portions';

type Line = Omit<NutritionRecipeIngredient, 'id'>;
const withIds = (lines: Line[]) => lines.map((line, place) => ({ ...line, id: String(place) }));

/**
 * Some values here must not reach a result: the negative fruit portion and the one for other count
 * as none, and the dinner and phaseBalance numbers would show up if the wrong meal or phase were
 * read.
 */
const diet: NutritionDiet = {
  dietKey: 'dietWeightLoss',
  currentPhase: 'phaseAttack',
  portion: {
    phaseAttack: {
      lunch: { starch: 200, starchBread: 80, fat: 25, fruit: -5, other: 9 },
      dinner: { starch: 1 },
    },
    phaseBalance: { lunch: { starch: 999 } },
  },
};

test.each<[string, Line[], (number | undefined)[]]>([
  [
    'starches share, each from its own portion',
    [
      { type: 'starch', weight: 1 },
      { type: 'starchBread', weight: 3 },
    ],
    [50, 60],
  ],
  [
    'an own quantity takes no share',
    [
      { type: 'fat', weight: 5, quantity: '1 tsp' },
      { type: 'fat', weight: 1, quantity: '' },
    ],
    [undefined, 25],
  ],
  [
    'halves round up',
    [
      { type: 'fat', weight: 1 },
      { type: 'fat', weight: 1 },
    ],
    [13, 13],
  ],
  [
    'a line without a weight spoils no other',
    [{ type: 'fat' }, { type: 'fat', weight: -1 }, { type: 'fat', weight: 2 }],
    [undefined, undefined, 25],
  ],
  [
    'no portion, no amount',
    [{ type: 'protein', weight: 1 }, { type: 'fruit', weight: 1 }, { weight: 1 }],
    [undefined, undefined, undefined],
  ],
  ['seasonings are never weighed', [{ type: 'other', weight: 1 }], [undefined]],
])('%s', (_, drafts, grams) => {
  const lines = withIds(drafts);
  expect(lines.map((line) => getPortionInGrams(line, lines, diet, 'lunch'))).toEqual(grams);
});

test('groups come in the order of their first line, all starches in one', () => {
  const lines = withIds([{ type: 'starchBread' }, { type: 'fat' }, { type: 'starch' }, {}]);
  const groups = groupIngredients(lines).map(([kind, group]) => [kind, group.length]);
  expect(groups).toEqual([
    ['starch', 2],
    ['fat', 1],
    ['other', 1],
  ]);
});

// Both times are built in local time, as getHours reads them, so the machine's time zone does not
// matter.
test('dinner begins at three', () => {
  expect(getDefaultMeal(new Date(2026, 2, 11, 14, 59).getTime())).toBe('lunch');
  expect(getDefaultMeal(new Date(2026, 2, 11, 15).getTime())).toBe('dinner');
});
