/*
 * Checks which optional tiles the club's switches and videos yield, in which order, and that their
 * number comes out even.
 */
import { expect, test } from 'vitest';
import { parseCustomViewMap } from '@/stores/club/customView';
import { getAvailableLineWidget } from './getAvailableLineWidget';

const allOn = {
  memberAreaEnabled: true,
  accessCardEnabled: true,
  homeScreen0DisplayShopNavigation: true,
  homeScreen0DisplayNutritionNavigation: true,
};

// Invitation is on unless hidden, so no switches give one tile and training completes the pair.
test.each([
  [{}, [], 'Invitation Training'],
  [{ clubDetail0HideInvitation: true }, [], ''],
  [allOn, [], 'MemberArea AccessCard Invitation Shop Nutrition Training'],
  [allOn, ['clubVOD'], 'MemberArea AccessCard Invitation Shop Nutrition Vod'],
])('the switches %j and the libraries %j give whole lines: %s', (switches, libraries, tiles) => {
  const names = getAvailableLineWidget(parseCustomViewMap(switches), libraries);
  expect(names.join(' ').replaceAll('Button', '')).toBe(tiles);
});
