import { DateUtils } from '@/localization/DateUtils';
import { hashNumber } from '@/localization/hashNumber';

/** The same for all members of a club who follow one diet, until local midnight. */
export function pickRecipeOfTheDay<Recipe>(
  recipes: readonly Recipe[],
  clubId: string,
  now: number,
): Recipe | undefined {
  const hash = hashNumber(`${clubId}|${DateUtils.format(now, 'MM-DD')}`);
  return recipes[Math.min(Math.floor(hash * recipes.length), recipes.length - 1)];
}
