/*
 * Sets two inputs for a single choice side by side: in the line of cards a second press takes the
 * choice back, in the list it stays. Both tests compare what is marked as checked with what the
 * caller was told.
 */
import { renderInApp } from '@test/renderInApp';
import { screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { PVLChoiceInput } from './PVLChoiceInput';
import { PVLInputChoiceLine } from './PVLInputChoiceLine';

const options = [
  { value: 'female', label: 'Female' },
  { value: 'male', label: 'Male' },
];

/**
 * Reads the whole document by its ARIA state, so it does not depend on how an input draws its
 * choice.
 */
const checked = () =>
  [...document.querySelectorAll('[aria-checked=true]')].map(({ textContent }) => textContent);

test('a card of the line is chosen, changed and taken back', async () => {
  const onValueChange = vi.fn();
  renderInApp(<PVLInputChoiceLine options={options} onValueChange={onValueChange} />);
  await userEvent.click(await screen.findByText('Female'));
  await userEvent.click(screen.getByText('Male'));
  expect(checked()).toEqual(['Male']);
  await userEvent.click(screen.getByText('Male'));
  expect(checked()).toEqual([]);
  // Taking the choice back reports `null`. Flattening the calls lists their arguments in order, so
  // an extra argument would fail the test too.
  expect(onValueChange.mock.calls.flat()).toEqual(['female', 'male', null]);
});

test('a row of the list is chosen for good, also by the keyboard', async () => {
  const onValueChange = vi.fn();
  renderInApp(
    <PVLChoiceInput options={options} initialValue="male" onValueChange={onValueChange} />,
  );
  (await screen.findByRole('radio', { name: 'Female' })).focus();
  await userEvent.keyboard('{Enter}');
  await userEvent.keyboard('{Enter}');
  // The second Enter reports the same value again and does not clear it.
  expect(onValueChange.mock.calls.flat()).toEqual(['female', 'female']);
  expect(screen.getByRole('radio', { checked: true }).textContent).toContain('Female');
});
