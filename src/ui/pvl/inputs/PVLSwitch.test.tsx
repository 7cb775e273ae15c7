/*
 * Checks that a pressed switch follows its owner's `value` and does not turn itself on, by
 * measuring how far the thumb travels.
 */
import { renderInApp } from '@test/renderInApp';
import { screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { PVLSwitch } from './PVLSwitch';

function Setting({ isFixed }: { isFixed: boolean }) {
  const [value, setValue] = useState(false);
  return (
    <PVLSwitch aria-label="News" value={value} onValueChange={isFixed ? () => {} : setValue} />
  );
}

test.each([
  ['turns on when its owner agrees', false, 20],
  ['stays off when its owner does not', true, 0],
])('a pressed switch %s', async (_, isFixed, expectedWay) => {
  renderInApp(<Setting isFixed={isFixed} />);
  const button = await screen.findByRole('switch', { name: 'News' });
  // The thumb is the innermost element, hence the last `div` in document order.
  const thumb = [...button.querySelectorAll('div')].at(-1) as HTMLElement;
  const before = thumb.getBoundingClientRect().left;

  await userEvent.click(button);
  // The slide takes time, so the distance is polled until it fits: 20 to the right, or 0 if the
  // owner ignored the press.
  await waitFor(() => expect(thumb.getBoundingClientRect().left - before).toBe(expectedWay));
  expect(button.ariaChecked).toBe(String(!isFixed));
});
