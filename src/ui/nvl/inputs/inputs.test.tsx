/*
 * Runs the input components in a real browser page and checks what the user sees and what the
 * caller is told. Each test renders into the app wrapper, finds the field or button by its role or
 * accessible name, drives it with real key presses and clicks, then compares the shown text, the
 * size or the calls of a callback. Labels glide and pickers close over time, so checks on them
 * poll until they hold instead of reading once.
 */
import { press } from '@test/press';
import { renderInApp } from '@test/renderInApp';
import { screen, waitFor } from '@testing-library/react';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { NVLDatePicker } from '@/ui/nvl/dates/NVLDatePicker';
import { NVLCheckBox } from './NVLCheckBox';
import { NVLChoiceInput } from './NVLChoiceInput';
import { NVLFloatInput } from './NVLFloatInput';
import { NVLSelectPicker } from './NVLSelectPicker';
import { NVLTextInput } from './NVLTextInput';

/**
 * Gives the field a parent that fills the available height, so its own size comes from its content
 * and styles.
 */
const column = (children: ReactNode) => <View style={{ flex: 1 }}>{children}</View>;
/**
 * Finds by role alone, so a test using it may render just one text box: the query fails when it
 * matches several.
 */
const findField = () => screen.findByRole<HTMLInputElement>('textbox');
/**
 * Polls because the label takes 200 ms to move after a focus or blur. It looks for the text
 * "Name", so it serves just the fields with that label. In these tests 14 px is the label at rest
 * in the field and 10 px the raised one.
 */
const labelSize = (size: number) =>
  waitFor(() => expect(getComputedStyle(screen.getByText('Name')).fontSize).toBe(`${size}px`));

// Goes through both ways of leaving the field: blurred while empty, the label falls back to 14;
// blurred after "Lea" was typed, it stays at 10.
test('the label of a field rises with the focus, and stays up over a text', async () => {
  renderInApp(column(<NVLTextInput label="Name" />));
  const field = await findField();
  await labelSize(14);
  await userEvent.click(field, { position: { x: 24, y: 24 } });
  await labelSize(10);
  field.blur();
  await labelSize(14);
  await userEvent.type(field, 'Lea');
  field.blur();
  await labelSize(10);
});

// Equal client and scroll heights mean that no line is hidden: with five lines in a box that had
// not grown, the scroll height would be the larger.
test('a field of several lines grows with its text', async () => {
  renderInApp(column(<NVLTextInput multiline label="Comment" />));
  const field = await findField();
  await userEvent.fill(field, 'One\nTwo\nThree\nFour\nFive');
  expect(field.clientHeight).toBe(field.scrollHeight);
});

// The field is never focused here, so the label rises solely because the caller's text went from
// empty to "L". The empty error message of the first render already takes up its line, which is
// why the height measured before must still hold once "Too short" appears.
test("a field follows its caller's text, and an error takes the line kept free for it", async () => {
  const { rerender } = renderInApp(column(<NVLTextInput label="Name" value="" errorMessage="" />));
  // Two levels up from the input is the element that holds the error line as well; the input's own
  // height would not show a shift.
  const whole = (await findField()).parentElement?.parentElement as HTMLElement;
  const height = whole.offsetHeight;
  rerender(column(<NVLTextInput label="Name" value="L" errorMessage="Too short" />));
  await labelSize(10);
  screen.getByRole('textbox', { name: 'Name', description: 'Too short' });
  expect(whole.offsetHeight).toBe(height);
});

test('a number is shown and typed with the decimal comma, and steps keep its decimals', async () => {
  // Must come before the render, so that the field finds French as the language from the start.
  // The restore is registered at once and therefore also runs when an assertion fails.
  const language = vi.spyOn(navigator, 'languages', 'get').mockReturnValue(['fr-FR']);
  onTestFinished(() => language.mockRestore());
  const reported: string[] = [];
  function Weight() {
    // Keeps the reported text as it is. Turned into a number, "7." would come back as 7 and the
    // separator would vanish while the user is still typing.
    const [value, setValue] = useState<string | number>(1.2);
    const change = (text: string) => {
      reported.push(text);
      setValue(text);
    };
    return (
      <NVLFloatInput
        aria-label="Weight"
        value={value}
        minValue={0}
        maxValue={1000}
        onChange={change}
      />
    );
  }
  renderInApp(column(<Weight />));
  const field = await findField();
  expect(field.value).toBe('1,2');
  await press('Weight −1');
  await press('Weight −1');
  await userEvent.clear(field);
  await press('Weight +1');
  await userEvent.type(field, '7,5');
  // The starting value is itself reported once, then 1.2 − 1 gives 0.2 without a rounding tail,
  // and the next step stops at the minimum 0 instead of −0.8. A step on the emptied field leaves
  // it empty, so typing starts from nothing. The user types a comma, but the caller gets a point.
  expect(reported).toEqual(['1.2', '0.2', '0', '', '', '7', '7.', '7.5']);
});

test('a date field reports when it is left, and its calendar opens on the typed date', async () => {
  const onDateChange = vi.fn();
  renderInApp(column(<NVLDatePicker label="Day" onDateChange={onDateChange} />));
  const field = await findField();
  // Only digits are typed; the field sets the slashes. They read as February 31, a full date that
  // does not exist, so leaving the field reports null and shows the error.
  await userEvent.type(field, '02311990');
  expect(onDateChange).not.toHaveBeenCalled();
  await userEvent.tab();
  await screen.findByText('Invalid date');
  expect(onDateChange).toHaveBeenLastCalledWith(null);

  await userEvent.clear(field);
  await userEvent.type(field, '02281990');
  await press('Choose a date');
  await screen.findByRole('dialog', { name: 'Day' });
  // The first slider is the day: one step up takes it from 28 to 27, which also proves that the
  // calendar opened on the typed date.
  screen.getAllByRole('slider')[0]?.focus();
  await userEvent.keyboard('{ArrowUp}');
  // Waits for the wheel to settle on 27, as confirming earlier could still hand over the 28.
  await waitFor(() => expect(screen.getAllByRole('slider')[0]?.ariaValueText).toBe('27'));
  await press('Confirm');
  await waitFor(() => expect(field.value).toBe('02/27/1990'));
  // Months count from 0 in a Date, so 1 is February.
  expect(onDateChange).toHaveBeenLastCalledWith(new Date(1990, 1, 27));
  expect(screen.queryByText('Invalid date')).toBeNull();
});

// Starts from 12/05/1990 with the caret behind the month. Erasing the 2 and typing 1 gives 11;
// erasing both digits leaves two blanks, so the day and year keep their places. No month starts
// with 3, so that digit becomes 03 at once and the 7 finds no room.
test('the first part of a full date can be erased and typed anew, but not made longer', async () => {
  renderInApp(column(<NVLDatePicker value={new Date(1990, 11, 5)} onDateChange={() => {}} />));
  const field = await findField();
  await userEvent.click(field);
  field.setSelectionRange(2, 2);
  await userEvent.keyboard('{Backspace}1');
  expect(field.value).toBe('11/05/1990');
  await userEvent.keyboard('{Backspace}{Backspace}');
  expect(field.value).toBe('  /05/1990');
  await userEvent.keyboard('37');
  expect(field.value).toBe('03/05/1990');
});

/**
 * The first value is 0 on purpose: a picker that tested for truth would take it for no choice.
 */
const options = [
  { value: 0, label: 'Morning' },
  { value: 1, label: 'Evening' },
];

// The button's name joins the placeholder and the label of the current value. The single expected
// call covers both rounds: cancelling adds none, and picking Morning passes 0.
test('a select field hands over the picked value, and nothing when cancelled', async () => {
  const onValueChange = vi.fn();
  renderInApp(
    column(
      <NVLSelectPicker
        placeHolder="Time"
        value={1}
        options={options}
        onValueChange={onValueChange}
      />,
    ),
  );
  await press('Time Evening');
  await press('Cancel');
  await press('Time Evening');
  await press('Morning');
  await waitFor(() => expect(onValueChange).toHaveBeenCalledExactlyOnceWith(0));
});

// Both inputs share one mock, so the list also proves the order of the calls. The choice gets no
// value from the caller and remembers the first press itself.
test('a second press clears a choice; a check box asks for the opposite of its value', async () => {
  const onChange = vi.fn();
  renderInApp(
    column(
      <>
        <NVLChoiceInput options={options} onValueChange={onChange} />
        <NVLCheckBox aria-label="Agree" value onPress={onChange} />
      </>,
    ),
  );
  await press('Morning');
  await press('Morning');
  await userEvent.click(screen.getByRole('checkbox', { name: 'Agree', checked: true }));
  expect(onChange.mock.calls).toEqual([[0], [null], [false]]);
});

test('a long word keeps clear of the edges of its button', async () => {
  const sexes = ['Femme', 'Homme', 'Non communiqué'].map((label) => ({ value: label, label }));
  renderInApp(
    <View style={{ width: 300 }}>
      <NVLChoiceInput options={sexes} />
    </View>,
  );
  const text = await screen.findByText('Non communiqué');
  // A range around the text measures the drawn word. The element's own box may be wider than the
  // word and would hide how close it comes to the edge.
  const word = document.createRange();
  word.selectNodeContents(text);
  await waitFor(() => {
    const button = screen.getByRole('button', { name: 'Non communiqué' }).getBoundingClientRect();
    expect(word.getBoundingClientRect().left - button.left).toBeGreaterThan(5);
  });
});
