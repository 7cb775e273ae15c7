/*
 * Checks the distances noted on a club for valid, partial and malformed coordinates, measured from
 * a position that has getters only.
 */
import { expect, test } from 'vitest';
import type { ClubEntry } from './ClubEntry';
import { measureClubs } from './measureClubs';

/** Like the position of a browser, which has no fields of its own. */
class Position {
  get latitude() {
    return 45.76;
  }
  get longitude() {
    return 4.85;
  }
}

test.each([
  ['where the member stands', [45.76, 4.85], 0],
  ['a degree further north', [46.76, 4.85], 111_150],
  ['without a place', undefined, Number.POSITIVE_INFINITY],
  ['with half a place', [45.76], Number.POSITIVE_INFINITY],
  ['with a place in words', ['45.76', '4.85'], Number.POSITIVE_INFINITY],
  ['with an impossible place', [Number.NaN, 4.85], Number.POSITIVE_INFINITY],
])('a club %s', (_, coordinates, metres) => {
  const club: ClubEntry = { id: '1', name: 'Club', coordinates: coordinates as [number, number] };
  // The returned list is ignored, because the distance is written onto the club that was passed
  // in.
  measureClubs([club], new Position());
  // 111,150 stands for any result that rounds to it in steps of 50 metres, while Infinity stays
  // Infinity.
  expect(Math.round(Number(club.geoDistance) / 50) * 50).toBe(metres);
});
