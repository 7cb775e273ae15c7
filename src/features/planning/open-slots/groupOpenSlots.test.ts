/*
 * Checks with one mixed set of entries how groupOpenSlots groups, merges, sorts and leaves out.
 */
import { expect, test } from 'vitest';
import { groupOpenSlots } from './groupOpenSlots';

const [squash, padel] = [
  { id: 1, name: 'Squash' },
  { id: 2, name: 'Padel' },
];
const at = (hour: string, duration = 60) => ({ startTime: `2030-05-06T${hour}:00:00`, duration });
const court = (name: string, clubId: string) => ({
  resource: { id: name, name },
  vlClub: { id: clubId },
});

test('courts are grouped by activity and time, and each keeps its own club', () => {
  const groups = groupOpenSlots([
    { ...court('B', 'north'), activities: [squash], timeSlots: [at('11'), at('10')] },
    { ...court('A', 'south'), activities: [squash, padel], timeSlots: [at('10'), at('11', 30)] },
    { ...court('C', 'south'), activities: [{ id: 3, name: 'Golf' }], timeSlots: [] },
    { resource: null, activities: [padel], timeSlots: [at('08')] },
  ]);
  // Padel comes first by name. Golf has no times, so it forms no group.
  expect(groups.map(({ name }) => name)).toEqual(['Padel', 'Squash']);
  const offers = groups[1].timeSlots.map(({ resources, ...time }) => [
    time,
    resources.map(({ name, vlClub }) => `${name} ${vlClub?.id}`),
  ]);
  // The courts at 10 are merged and sorted by name. At 11, 60 and 30 minutes stay apart, and the
  // stable sort keeps them in order of arrival.
  expect(offers).toEqual([
    [at('10'), ['A south', 'B north']],
    [at('11'), ['B north']],
    [at('11', 30), ['A south']],
  ]);
});
