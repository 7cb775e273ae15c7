/*
 * Checks each filter criterion by itself against three small packs, comparing the ids that remain
 * and their order.
 */
import { expect, test } from 'vitest';
import type { WorkoutPackFilterSetting } from '@/stores/workout-pack/WorkoutPackFilterSettingProvider';
import { filterPacks } from './filterPacks';

const packs = [
  {
    id: 'a',
    name: 'YÓGA stretch',
    tags: [],
    difficulty: 0,
    isShared: true,
    updatedAt: '2026-03-01',
  },
  { id: 'b', name: 'Morning Yoga', tags: ['calm'], difficulty: 1, updatedAt: '2026-03-05' },
  { id: 'c', name: 'Race', tags: ['yoga'], difficulty: 3, updatedAt: '2026-03-03' },
].map((pack) => ({ ...pack, weekDuration: 1, activeDayCount: 1, workoutPlan: [] }));

// With no criterion, the order b, c, a follows updatedAt from newest to oldest. The text search
// ignores case and accents but looks only at names, so c, merely tagged yoga, drops out. One
// matching tag is enough.
test.each<[WorkoutPackFilterSetting, string[]]>([
  [{}, ['b', 'c', 'a']],
  [{ workoutPackTextField: 'yoga' }, ['b', 'a']],
  [{ workoutPackFavorite: true }, ['c']],
  [{ workoutPackShared: true }, ['a']],
  [{ workoutPackDifficultyList: [1] }, ['b']],
  [{ workoutPackTagsList: ['calm', 'yoga'] }, ['b', 'c']],
])('%j leaves %j', (setting, ids) => {
  expect(filterPacks(packs, setting, ['c']).map(({ id }) => id)).toEqual(ids);
});
