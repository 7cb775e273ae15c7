/*
 * Pins the calorie formula to whole results: absent, null, zero and negative values count as the
 * averages, so both sparse male cases give 2777. A weight of 120 beside a goal of 60 shows that
 * the goal is what counts. A null gender gives no result.
 */
import { expect, test } from 'vitest';
import type { NutritionDietRecord } from '@/stores/nutrition/nutritionDietApi';
import { computeDailyCaloriesDiet } from './dailyCalories';

test.each<[NutritionDietRecord, number | undefined]>([
  [{ dietKey: 'dietBulking', gender: 'female' }, 2197],
  [{ dietKey: 'dietBulking', gender: 'male', weightGoal: null, activity: null }, 2777],
  [{ dietKey: 'dietBulking', gender: 'male', weightGoal: -3, height: 0, age: 0 }, 2777],
  [
    {
      dietKey: 'dietCutting',
      gender: 'female',
      weight: 120,
      weightGoal: 60,
      height: 165,
      age: 35,
      activity: 'sedentary',
    },
    1594,
  ],
  [
    {
      dietKey: 'dietCutting',
      gender: 'male',
      weightGoal: 80,
      height: 180,
      age: 40,
      activity: 'active',
    },
    3038,
  ],
  [{ dietKey: 'dietCutting', gender: null, weightGoal: 80 }, undefined],
])('the need follows from the goal weight, with averages for what is missing: %j', (diet, need) => {
  expect(computeDailyCaloriesDiet(diet)).toBe(need);
});
