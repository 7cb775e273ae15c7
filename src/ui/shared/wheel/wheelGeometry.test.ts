/*
 * Checks at several frame heights that the visible rows, as rowStyle shifts them at offset 0, stay
 * more than half a row height apart.
 */
import { expect, test } from 'vitest';
import { rowHeight, rowStyle } from './wheelGeometry';

test.each([70, 110, 125])('rows keep clear of each other, %i above the centre', (halfHeight) => {
  const places = [0, 1, 2, 3, 4, 5].flatMap((index) => {
    const { opacity, transform } = rowStyle(0, index, halfHeight);
    // Relies on translateY being second in rowStyle's transform list.
    return opacity > 0 ? index * rowHeight + (transform[1]?.translateY ?? 0) : [];
  });
  const gaps = places.slice(1).map((place, index) => place - (places[index] ?? 0));
  expect(gaps.length).toBeGreaterThanOrEqual(2);
  expect(Math.min(...gaps)).toBeGreaterThan(rowHeight / 2);
});
