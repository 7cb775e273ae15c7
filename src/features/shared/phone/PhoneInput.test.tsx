/*
 * Draws the phone field in the app's surroundings and checks what the member sees against what the
 * owner is told.
 */
import { renderInApp } from '@test/renderInApp';
import { fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { PhoneInput } from './PhoneInput';

test('the owner gets the plain number at once and after each edit, while the field groups it', async () => {
  const onChangeText = vi.fn();
  renderInApp(
    <PhoneInput label="Phone" defaultValue="06 12 34 56 78" onChangeText={onChangeText} />,
  );
  // The grouping arrives with a library loaded later, so the test waits for it.
  const field = await screen.findByDisplayValue('+33 6 12 34 56 78');
  expect(onChangeText.mock.calls).toEqual([['+33612345678']]);

  // The "+" is added, and the space and the letter go, which leaves "+061". No dial code begins
  // it.
  fireEvent.change(field, { target: { value: '06 a1' } });
  await screen.findByText('The country code was not recognized');
  expect(onChangeText).toHaveBeenLastCalledWith('+061');
});
