/*
 * Uses 1000 recipes that equal their own index, so that two different hashes seldom pick the same
 * one; an empty list must give undefined.
 */
import { expect, test } from 'vitest';
import { pickRecipeOfTheDay } from './recipeOfTheDay';

const recipes = Array.from({ length: 1000 }, (_, place) => place);
const pick = (club: string, day: number, hour: number) =>
  pickRecipeOfTheDay(recipes, club, new Date(2026, 2, day, hour, 30).getTime());

test('the choice holds for a club from one local midnight to the next', () => {
  expect(pick('harbour', 11, 0)).toBe(pick('harbour', 11, 23));
  expect(pick('harbour', 12, 0)).not.toBe(pick('harbour', 11, 23));
  expect(pick('summit', 11, 0)).not.toBe(pick('harbour', 11, 0));
  expect(pickRecipeOfTheDay([], 'harbour', 0)).toBeUndefined();
});
