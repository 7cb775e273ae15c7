/*
 * Checks how chooseMenuTiles splits, hides and renames tiles, starting from a club that offers
 * none of the optional ones.
 */
import { expect, test } from 'vitest';
import { parseCustomViewMap } from '@/stores/club/customView';
import { chooseMenuTiles } from './chooseMenuTiles';

const bare = { switches: parseCustomViewMap({}), hasVideos: false, hasBodyAnalyser: false };
/**
 * Joins both columns, left before right, so a test can compare names without regard to the split.
 */
const namesWith = (buttonMap: Record<string, unknown>) =>
  chooseMenuTiles(bare, buttonMap)
    .flat()
    .map(({ name }) => name);

test('the tiles fill the left column first, and an odd one goes to the right', () => {
  const [left, right] = chooseMenuTiles(bare, {});
  // With the optional tiles gone, 17 remain: floor(17 / 2) = 8 go left and 9 right. The ninth,
  // TimerButton, therefore opens the right column.
  expect([left.length, right.length]).toEqual([8, 9]);
  expect([left[0].name, right[0].name]).toEqual(['ClubButton', 'TimerButton']);
});

test('a club hides and renames tiles, but cannot show what it does not offer', () => {
  expect(namesWith({ NavWorkoutReportList: false })).not.toContain('WorkoutReportListButton');
  // Neither entry has an effect: the history tile listens to another key, and true does not
  // override a missing offer.
  expect(namesWith({ WorkoutReportListButton: false, ShopButton: true })).toEqual(namesWith({}));
  expect(chooseMenuTiles(bare, { TimerButton: { title: 'Chrono' } })[1][0].props).toEqual({
    title: 'Chrono',
  });
});
