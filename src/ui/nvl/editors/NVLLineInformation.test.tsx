/*
 * Runs the rows with their editors in a browser, from the press on a row to what `onChange`
 * receives. `openEditor` and `retype` bring an editor into a state, then `saved` confirms it and
 * checks the value. A row whose editor is to be opened must be labelled "Item", because the helper
 * finds it by that name.
 */
import { renderInApp } from '@test/renderInApp';
import { screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { NVLLineInformation } from './NVLLineInformation';

const press = async (name: string | RegExp, role = 'button') =>
  userEvent.click(await screen.findByRole(role, { name }));
/**
 * A button without `ariaDisabled` counts as enabled, whereas a missing button throws.
 */
const isEnabled = (name: string) => screen.getByRole('button', { name }).ariaDisabled !== 'true';

async function openEditor(row: ReactNode, language?: 'en-GB' | 'fr-FR') {
  renderInApp(<View>{row}</View>, { language });
  await press(/^Item/);
  await screen.findByRole('dialog');
}

/**
 * Needs exactly one text field on the screen, as `getByRole` throws on several.
 */
async function retype(keys: string) {
  const field = screen.getByRole<HTMLInputElement>('textbox');
  await userEvent.clear(field);
  if (keys) await userEvent.type(field, keys);
  return field;
}

/**
 * Just one call is accepted, so this also proves that nothing was reported earlier, such as by an
 * editor that was closed.
 */
const saved = async (onChange: unknown, value: unknown) => {
  await press('Save');
  await waitFor(() => expect(onChange).toHaveBeenCalledExactlyOnceWith(value));
};

// Integers drop other characters and stop at nine digits, so 23 nines give 999,999,999. An IBAN is
// put in capitals and groups of four and cut at 34 characters: of the 40 typed, eight full groups
// and "AB" remain.
test.each([
  ['text', 'Knee pain', 'Knee pain'],
  ['integer', '12a3', 123],
  ['integer', '', Number.NaN],
  ['integer', '9'.repeat(23), 999_999_999],
  ['iban', 'ab12 cd34-ef', 'AB12 CD34 EF'],
  ['iban', 'abcd1234'.repeat(5), `${'ABCD 1234 '.repeat(4)}AB`],
] as const)('a %s row turns "%s" into %s', async (type, keys, value) => {
  const onChange = vi.fn();
  await openEditor(<NVLLineInformation type={type} label="Item" value="7" onChange={onChange} />);
  await retype(keys);
  await saved(onChange, value);
});

test('closing an editor changes nothing, and it opens again on the value of the row', async () => {
  const onChange = vi.fn();
  await openEditor(
    <NVLLineInformation type="integer" label="Item" unit="cm" value={175} onChange={onChange} />,
  );
  screen.getByRole('heading', { name: 'Item (en cm) :' });
  await retype('9');
  await press('Close');
  await press(/^Item/);
  await saved(onChange, 175);
});

test('an action row opens no editor, and a read-only row takes no press but stays legible', async () => {
  const onPress = vi.fn();
  renderInApp(
    <View>
      <NVLLineInformation type="action" label="Chart" value={3} onPress={onPress} />
      <NVLLineInformation type="noAction" label="Index" />
      <NVLLineInformation type="text" label="Notes" disable />
    </View>,
  );
  await press(/^Chart/);
  expect(onPress).toHaveBeenCalledWith(3);
  expect(screen.queryByRole('dialog')).toBeNull();
  for (const name of ['Index', 'Notes']) {
    expect(isEnabled(name)).toBe(false);
    expect(getComputedStyle(screen.getByRole('button', { name })).opacity).toBe('1');
  }
});

/**
 * 0 and null are both falsy, so a check for truth in place of undefined would lose "Never" or
 * "Unknown".
 */
const choiceList = [
  { value: 0, label: 'Never' },
  { value: 1, label: 'Often' },
  { value: null, label: 'Unknown' },
];

test('a choice may stand for null, and a second press keeps it', async () => {
  const onChange = vi.fn();
  await openEditor(
    <NVLLineInformation
      type="choice"
      label="Item"
      value={0}
      choiceList={choiceList}
      onChange={onChange}
    />,
  );
  await press('Never');
  screen.getByRole('button', { name: 'Never', pressed: true });
  await press('Unknown');
  await saved(onChange, choiceList[2]);
});

test('one choice of a list must be picked before it is saved', async () => {
  const onChange = vi.fn();
  await openEditor(
    <NVLLineInformation type="select" label="Item" choiceList={choiceList} onChange={onChange} />,
  );
  expect(isEnabled('Save')).toBe(false);
  await press('Never', 'radio');
  await press('Often', 'radio');
  await saved(onChange, choiceList[1]);
});

test('several choices come in the order of the list, ticked by mouse or keyboard', async () => {
  const onChange = vi.fn();
  await openEditor(
    <NVLLineInformation
      type="select"
      enableMultiSelect
      label="Item"
      value={[null, 1]}
      choiceList={choiceList}
      onChange={onChange}
    />,
  );
  // The row starts with "Unknown" and "Often" ticked. The click unticks "Often", Shift+Tab goes
  // back to "Never" and Enter ticks it. "Never" comes first in the result although it was ticked
  // last.
  await press('Often', 'checkbox');
  await userEvent.tab({ shift: true });
  await userEvent.keyboard('{Enter}');
  await saved(onChange, [choiceList[0], choiceList[2]]);
});

/**
 * The minimum is needed for the dates of 1955 below: the default one would raise them to 1 January
 * 1970.
 */
const birthdayRow = (onChange: (date: Date | null) => void, enableNullValue = true) => (
  <NVLLineInformation
    type="date"
    label="Item"
    value={new Date(1990, 4, 12)}
    dateProps={{ minimumDate: new Date(1900, 0) }}
    enableNullValue={enableNullValue}
    onChange={onChange}
  />
);
const wheels = () => screen.getAllByRole('slider').map((wheel) => wheel.ariaValueText);

// The same digits, 03/04/1955, are 4 March in the first language and 3 April in the second. The
// ninth digit finds no room in the mask.
test.each([
  ['en-GB', new Date(1955, 2, 4)],
  ['fr-FR', new Date(1955, 3, 3)],
] as const)(
  'in %s a date is saved while its field has the focus, and a stray digit is ignored',
  async (language, date) => {
    const onChange = vi.fn();
    await openEditor(birthdayRow(onChange), language);
    const field = await retype('030419551');
    expect(field.value).toBe('03/04/1955');
    // Like a finger on a phone, this press leaves the focus where it is.
    screen.getAllByRole('button').at(-2)?.click();
    // The field has not been left, so the date can only have come through `onTyping`.
    await waitFor(() => expect(onChange).toHaveBeenCalledWith(date));
  },
);

test('a text that is no date says so and cannot be saved; an empty one is saved as none', async () => {
  const onChange = vi.fn();
  await openEditor(birthdayRow(onChange));
  // Read with the month first, this is 31 February. The button is disabled at once, but the
  // message waits until the field is left.
  await retype('02311990');
  expect(isEnabled('Save')).toBe(false);
  await userEvent.tab();
  await screen.findByText('Invalid date');
  // Leaving the field reports null, yet the entry still counts as invalid and not as empty, so it
  // can't be saved as none.
  expect(isEnabled('Save')).toBe(false);
  await retype('');
  await saved(onChange, null);
});

test('a date that is required cannot be emptied', async () => {
  await openEditor(birthdayRow(() => {}, false));
  await retype('');
  expect(isEnabled('Save')).toBe(false);
});

test('the wheel follows the typed date, and the text follows the wheel', async () => {
  const onChange = vi.fn();
  await openEditor(birthdayRow(onChange));
  // Six digits are enough: 3 can't begin a two-digit month nor 4 a two-digit day, so they read as
  // 4 March 1955.
  const field = await retype('341955');
  await userEvent.tab();
  await waitFor(() => expect(wheels()).toEqual(['4', 'March', '1955']));
  // Tab has moved the focus from the field to the day wheel, which this key turns from 4 to 5.
  await userEvent.keyboard('{ArrowDown}');
  await waitFor(() => expect(field.value).toBe('03/05/1955'));
  await saved(onChange, new Date(1955, 2, 5));
});
