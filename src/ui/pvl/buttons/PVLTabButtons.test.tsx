/*
 * Tests the segmented bar in a real browser, since the place of its sliding indicator can only be
 * measured in a real layout. One case starts with a value that fits a segment, the other with one
 * that fits none.
 */
import { renderInApp } from '@test/renderInApp';
import { screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { PVLTabButtons } from './PVLTabButtons';

const periods = [
  { value: 7, label: 'Week' },
  { value: 30, label: 'Month' },
  { value: 365, label: 'Year' },
];

/** The surface behind the selected segment: the bar's only bordered part. */
const indicator = () => {
  // Falls back to the body, so that the callers always have an element to measure.
  const parts = [...document.querySelectorAll<HTMLElement>('div')];
  return parts.find((part) => part.style.borderColor !== '') ?? document.body;
};
const isUnder = (label: string) => {
  const segment = screen.getByRole('tab', { name: label }).getBoundingClientRect();
  // Allows for less than a pixel of rounding.
  return Math.abs(indicator().getBoundingClientRect().left - segment.left) < 1;
};

test('a press selects a segment and reports it, also when it was selected before', async () => {
  const onValueChange = vi.fn();
  renderInApp(<PVLTabButtons options={periods} initialValue={30} onValueChange={onValueChange} />);
  const year = await screen.findByRole('tab', { name: 'Year' });
  expect(screen.getByRole('tab', { selected: true }).textContent).toBe('Month');
  expect(isUnder('Month')).toBe(true);

  await userEvent.click(year);
  // The second press changes nothing in the bar, yet has to be reported.
  await userEvent.click(year);
  expect(onValueChange.mock.calls).toEqual([
    [365, periods[2]],
    [365, periods[2]],
  ]);
  expect(screen.getByRole('tab', { selected: true }).textContent).toBe('Year');
  // The selection changes at once, but the indicator is still sliding.
  await waitFor(() => expect(isUnder('Year')).toBe(true));
});

test('no segment is marked until one is pressed, when the value fits none', async () => {
  // 1 is none of 7, 30 and 365, so the indicator is transparent.
  renderInApp(<PVLTabButtons options={periods} initialValue={1} />);
  const week = await screen.findByRole('tab', { name: 'Week' });
  expect(screen.queryByRole('tab', { selected: true })).toBeNull();
  expect(getComputedStyle(indicator()).opacity).toBe('0');

  await userEvent.click(week);
  expect(getComputedStyle(indicator()).opacity).toBe('1');
  await waitFor(() => expect(isUnder('Week')).toBe(true));
});
