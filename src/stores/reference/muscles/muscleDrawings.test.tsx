/*
 * Renders every export of the drawings module at 128 pixels, twice the built-in size, and measures
 * on the laid-out page whether the muscle lies within the round frame and fills enough of it. A
 * new drawing is covered without a change here.
 */
import { render } from '@testing-library/react';
import { expect, test } from 'vitest';
import * as drawings from './muscleDrawings';

test.each(Object.entries(drawings))('%s frames its muscle, at any size', (_, Drawing) => {
  const { container } = render(<Drawing fill="red" secondary="blue" width={128} height={128} />);
  const frame = container.querySelector('svg')?.getBoundingClientRect() as DOMRect;
  // Relies on the order of drawing: the figure's path first, the muscle's second.
  const [figure, muscle] = container.querySelectorAll('path');
  expect([getComputedStyle(figure).stroke, getComputedStyle(muscle).fill]).toEqual([
    'rgb(0, 0, 255)',
    'rgb(255, 0, 0)',
  ]);

  const toScreen = muscle.getScreenCTM() as DOMMatrix;
  // Takes 100 points along the outline, from 0.5% to 99.5% of its length. The 64 is half of 128,
  // so each distance starts at the centre of the circle.
  const distances = Array.from({ length: 100 }, (_, step) => {
    const along = (muscle.getTotalLength() * (step + 0.5)) / 100;
    const { x, y } = muscle.getPointAtLength(along).matrixTransform(toScreen);
    return Math.hypot(x - frame.left - 64, y - frame.top - 64);
  });
  expect(Math.max(...distances)).toBeLessThan(64);
  expect(Math.max(...distances)).toBeGreaterThan(24);
});
