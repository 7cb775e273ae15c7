/*
 * Exercises the number stepper in a real browser: its step buttons, typing into the grouped
 * number, a switch of unit and the room its field gets. Most cases compare the text shown in the
 * field with the plain number and unit reported to `onChange`, as the two differ in format.
 */
import { renderInApp } from '@test/renderInApp';
import { screen, waitFor } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { PVLInputStepper } from './PVLInputStepper';

// The spies replace getters of the shared `navigator`; left in place, they would carry one case's
// language into the next.
afterEach(() => vi.restoreAllMocks());

async function renderStepper(props: ComponentProps<typeof PVLInputStepper>) {
  const onChange = vi.fn();
  renderInApp(<PVLInputStepper label="Load" onChange={onChange} {...props} />);
  return { onChange, field: await screen.findByRole<HTMLInputElement>('textbox') };
}

// 4.35 - 1 is 3.3499999999999996 in floating point, so that row demands a rounded result. 3 - 5
// stops at the minimum 0, and 19998 + 5 stops at the maximum 20000.
test.each([
  ['en-GB', 12.5, '+1', '13.5', 13.5],
  ['en-GB', 4.35, '-1', '3.35', 3.35],
  ['en-GB', 3, '-5', '0', 0],
  ['en-GB', 19998, '+5', '20,000', 20000],
  ['es-ES', 10000, '+1', '10001', 10001],
])('on a phone from %s, %d with %s is %s', async (device, initialValue, press, shown, reported) => {
  // Both getters are replaced before the render, so the first text already follows the device's
  // language.
  vi.spyOn(navigator, 'languages', 'get').mockReturnValue([device]);
  vi.spyOn(navigator, 'language', 'get').mockReturnValue(device);
  const bounds = { minValue: 0, maxValue: 20000 };
  const { field, onChange } = await renderStepper({ initialValue, unit: 'kg', ...bounds });
  await userEvent.click(screen.getByText(press));
  expect(field.value).toBe(shown);
  expect(onChange).toHaveBeenLastCalledWith(reported, 'kg');
});

test('a digit typed in the middle of a grouped number stays there', async () => {
  const { field, onChange } = await renderStepper({ initialValue: 0 });
  await userEvent.click(field);
  // The caret goes between 3 and 8, and 45 lands there. The comma shifts as digits arrive, yet the
  // caret must stay behind the 5: three Backspaces then remove 5, 4 and 3 and leave 128.
  await userEvent.keyboard('1238{ArrowLeft}45');
  expect(field.value).toBe('123,458');
  await userEvent.keyboard('{Backspace}{Backspace}{Backspace}');
  expect(onChange).toHaveBeenLastCalledWith(128, undefined);
});

test('another unit reports the same number', async () => {
  const unitOptions = [
    { value: 1, label: 'Seconds', unitLabel: 's' },
    { value: 60, label: 'Minutes', unitLabel: 'min' },
  ];
  const { onChange } = await renderStepper({ initialValue: 90, unit: 's', unitOptions });
  await userEvent.click(screen.getByText('Minutes'));
  await userEvent.click(screen.getByText('+5'));
  // The 90 is not converted by the options' values of 1 and 60; the report carries the new
  // `unitLabel`, and the next step adds to the same 90.
  expect(onChange.mock.calls).toEqual([
    [90, 'min'],
    [95, 'min'],
  ]);
});

test.each([
  ['reps', 312],
  ['repeticiones', 312],
  ['repeticiones', 364],
])('a long number has room beside or above "%s" in %d', async (unit, width) => {
  renderInApp(
    <View style={{ width }}>
      <PVLInputStepper initialValue={86399} unit={unit} />
    </View>,
  );
  const field = await screen.findByRole('textbox');
  // Equal scroll and client widths mean that no digit is cut off. The checks repeat until they
  // pass, which leaves time for the layout to settle.
  await waitFor(() => {
    expect(field.scrollWidth).toBe(field.clientWidth);
    const { right, bottom } = field.getBoundingClientRect();
    const { paddingRight, paddingBottom } = getComputedStyle(field);
    const { left, top } = screen.getByText(unit).getBoundingClientRect();
    // The unit may stand on the field's own padding: with a right edge at 300 and a padding of 40,
    // it may start from 260.
    const isBeside = left >= right - Number.parseFloat(paddingRight);
    const isBelow = top >= bottom - Number.parseFloat(paddingBottom);
    expect(isBeside || isBelow).toBe(true);
  });
});
