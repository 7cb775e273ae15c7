/*
 * Works the dialogs as a member would, with clicks and keys in a browser, and checks what their
 * promises resolve with. Each test starts a call without awaiting it, since the promise stays
 * pending until the dialog is answered, then finds the controls by role or text, and awaits the
 * answer last.
 */
import { press } from '@test/press';
import { renderModals } from '@test/renderModals';
import { screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';

const row = (name: string) => screen.findByRole('checkbox', { name });
/**
 * Clicks one after the other and looks the row up anew each time, so a name given twice is
 * switched twice.
 */
const tick = async (...names: string[]) => {
  for (const name of names) await userEvent.click(await row(name));
};
/**
 * The ids are the places: Été is 0, COMPLETE 1 and Ana 2. The 0 also checks that a falsy id counts
 * as an id.
 */
const contents = ['Été', 'COMPLETE', 'Ana'].map((name, place) => ({ id: place, name }));
/**
 * Follows the order of `contents`, so it tells which names are shown but not how the screen orders
 * them.
 */
const foundNames = () =>
  contents.map(({ name }) => name).filter((name) => screen.queryByText(name));

test('the filter keeps to its limit, which ids without a row count towards', async () => {
  const { displayFilter } = await renderModals();
  // The id 9 has no row, yet takes one of the three places, hence 2/3 in the title.
  const answer = displayFilter({ title: 'Coaches', contents, selected: [9, 0], limit: 3 });
  await screen.findByText('Coaches (2/3)');
  // Ana takes the last place, which makes [9, 0, 2]. The click on COMPLETE then has to be refused.
  await tick('Ana', 'COMPLETE');
  await screen.findByText('Coaches (3/3)');
  expect((await row('COMPLETE')).ariaChecked).toBe('false');
  // Unticking Été leaves [9, 2], COMPLETE makes [9, 2, 1], and Ana goes out and comes back at the
  // end: [9, 1, 2].
  await tick('Été', 'COMPLETE', 'Ana', 'Ana');
  await press('Apply');
  expect(await answer).toEqual([9, 1, 2]);
});

test('the filter finds names whatever their accents, and keeps the ticks of hidden ones', async () => {
  const { displayFilter } = await renderModals();
  const answer = displayFilter({ title: 'Coaches', contents });
  await screen.findByText('Coaches');
  await tick('Ana');
  const field = await screen.findByRole('textbox', { name: 'Search' });
  // The outer spaces, the case and the accents are ignored, and the match may lie inside a word:
  // "ete" is found in Été and at the end of COMPLETE.
  await userEvent.fill(field, ' ete ');
  await waitFor(() => expect(foundNames()).toEqual(['Été', 'COMPLETE']));
  await userEvent.fill(field, 'x');
  await screen.findByText('No results with your search');
  // Spaces alone count as no search, so all rows return. Ana's tick must have outlived the
  // searches that hid her row.
  await userEvent.fill(field, '  ');
  await waitFor(() => expect(foundNames()).toEqual(['Été', 'COMPLETE', 'Ana']));
  await press('Apply');
  expect(await answer).toEqual([2]);
});

test('deleting needs the exact word', async () => {
  const { displayConfirmStrict } = await renderModals();
  const confirmed = displayConfirmStrict({ title: 'Delete your account?', target: 'DELETE' });
  const field = await screen.findByRole('textbox', { name: 'Type « DELETE » to confirm' });
  const validate = await screen.findByRole('button', { name: 'Validate' });
  // Filling replaces the whole text, so each try is judged without the one before.
  const isDisabled = async (typed: string) => {
    await userEvent.fill(field, typed);
    return validate.ariaDisabled === 'true';
  };
  // The case counts, and so does a trailing space.
  expect(await isDisabled('delete')).toBe(true);
  expect(await isDisabled('DELETE ')).toBe(true);
  expect(await isDisabled('DELETE')).toBe(false);
  await userEvent.click(validate);
  await confirmed;
});

test('a text comes back as it was typed', async () => {
  const { displayEditText } = await renderModals();
  const answer = displayEditText({ textValue: 'abc', autoFocus: true });
  const field = await screen.findByRole('textbox', { name: 'Edit' });
  // Typed keys go to whatever holds the focus, so the field must have it before the keyboard is
  // used.
  await waitFor(() => expect(document.activeElement).toBe(field));
  await userEvent.keyboard('{End}  ');
  await press('Validate');
  expect(await answer).toBe('abc  ');
});

test.each([
  { does: 'confirms a single line', multiline: false, expected: 'abc' },
  { does: 'starts a new line in a long text', multiline: true, expected: 'abc\n' },
])('Enter $does', async ({ multiline, expected }) => {
  const { displayEditText } = await renderModals();
  const answer = displayEditText({ textValue: 'ab', multiline, autoFocus: true });
  const field = await screen.findByRole('textbox', { name: 'Edit' });
  await waitFor(() => expect(document.activeElement).toBe(field));
  await userEvent.keyboard('{End}c{Enter}');
  // On a single line, Enter has already confirmed and the dialog needs no button. In a long text
  // it only added the line break.
  if (multiline) await press('Validate');
  expect(await answer).toBe(expected);
});

test('items come back in the order in which they were last ticked', async () => {
  const { displaySelectItems } = await renderModals();
  const items = ['A', 'B', 'C'].map((label) => ({ value: label, label }));
  const answer = displaySelectItems({ items, confirmLabel: 'Delete' });
  // A and B give [A, B]; the third click takes A out, and the fourth puts it back behind B.
  await tick('A', 'B', 'A', 'A');
  await press('Delete');
  expect(await answer).toEqual(['B', 'A']);
});

test('sorted items are the given records', async () => {
  const { displaySortItems } = await renderModals();
  const items = ['A', 'B', 'C'].map((label) => ({ value: label, label, sets: 3 }));
  const answer = displaySortItems({ items });
  // Each key press moves C up one place: A B C, then A C B, then C A B. The extra `sets` field has
  // to come back as well.
  (await screen.findByRole('slider', { name: 'C' })).focus();
  await userEvent.keyboard('{ArrowUp}{ArrowUp}');
  await press('Confirm');
  expect(await answer).toEqual([items[2], items[0], items[1]]);
});

test('a choice may stay open', async () => {
  const { displayChoice } = await renderModals();
  const options = [{ value: 0, label: 'None' }];
  // Confirming with nothing chosen resolves with undefined; it does not count as declining.
  const nothing = displayChoice({ options });
  await press('Confirm');
  expect(await nothing).toBeUndefined();

  // The value 0 must not be mistaken for no choice.
  const none = displayChoice({ options });
  await userEvent.click(await screen.findByRole('radio', { name: 'None' }));
  await press('Confirm');
  expect(await none).toBe(0);
});
