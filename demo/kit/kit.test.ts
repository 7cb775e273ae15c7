/*
 * Checks the helpers on which the demo data rests: dates in a club's time zone, state kept apart
 * by world and club, and random choices that a seed repeats. Worlds are created with a fixed
 * clock, so the results don't depend on when the tests run.
 */
import { expect, test } from 'vitest';
import { type Club, clubIdOf } from '../data/clubs.ts';
import { createWorld, findClub } from '../world.ts';
import { daysFromNow } from './calendar.ts';
import { createRandom } from './random.ts';
import { perClub } from './state.ts';

const worldAt = (now: string) => createWorld({ now: () => Date.parse(now), onMail: () => {} });
const clubOf = (id: string) => findClub(worldAt('2030-01-01'), id) as Club;

// On the last row 01:30 read as UTC already falls after the change, at +2. Only the second look at
// the offset, in `momentAt`, finds +1 and so 00:30 UTC.
test.each([
  ['winter', '2030-01-10T10:00Z', 0, '18:30', '2030-01-10T17:30:00.000Z'],
  ['a day that has begun only there', '2030-07-10T22:30Z', 0, '7:00', '2030-07-11T05:00:00.000Z'],
  ['across the change of clocks', '2030-03-30T10:00Z', 1, '09:00', '2030-03-31T07:00:00.000Z'],
  ['just before that change', '2030-03-30T10:00Z', 1, '01:30', '2030-03-31T00:30:00.000Z'],
])('dates follow the club’s own clock: %s', (_, now, days, time, expected) => {
  expect(daysFromNow(worldAt(now), clubOf(clubIdOf.halleVapeur), days, time)).toBe(expected);
});

test('state is kept for its club, and no other club or world sees it', () => {
  const notesOf = perClub((): string[] => []);
  // Both worlds have the same clock, so only their identity can keep their states apart.
  const [world, otherWorld] = [worldAt('2030-01-01'), worldAt('2030-01-01')];
  const [club, otherClub] = [clubOf(clubIdOf.harbourLane), clubOf(clubIdOf.preau)];
  notesOf(world, club).push('kept');
  expect([notesOf(world, club), notesOf(world, otherClub), notesOf(otherWorld, club)]).toEqual([
    ['kept'],
    [],
    [],
  ]);
});

test('a seed repeats its choices, which reach both bounds and no further', () => {
  const roll = (seed: string) => {
    const random = createRandom(seed);
    return Array.from({ length: 60 }, () => random.between(1, 3));
  };
  expect(roll('a')).toEqual(roll('a'));
  expect(roll('a')).not.toEqual(roll('b'));
  // Comparing sets shows that 1 and 3 do occur and that nothing lies outside them.
  expect(new Set(roll('a'))).toEqual(new Set([1, 2, 3]));
});
