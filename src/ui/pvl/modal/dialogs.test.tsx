/*
 * Puts each dialog in the table through the ways in which it can end: Escape, a press beside it,
 * its cancel button, its confirming button, a second call and an unmount. The table says what each
 * way should come to, and one test body runs them in turn on the same mounted modals. A rejection
 * without a reason is turned into a marker, so that answers and refusals can be compared alike.
 */
import { pressBackdrop } from '@test/dialogs';
import { press } from '@test/press';
import { renderModals } from '@test/renderModals';
import { cleanup, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import type { ModalContext } from './ModalProvider';

const edit = { key: 'edit', title: 'Edit' };
const languages = [
  { value: 'en', label: 'English' },
  { value: 'fr', label: 'French' },
];
const birthday = '1990-05-12T12:00:00.000Z';

type Case = {
  name: keyof ModalContext;
  options: object;
  /** The confirming button. The information sheet has none. */
  confirm?: string;
  /**
   * When left out, the confirmed promise is expected to resolve with undefined.
   */
  answer?: unknown;
  /**
   * The button that declines. It can differ from other ways of closing: in the filter, Reset
   * rejects, while Escape resolves with [7, 1].
   */
  cancel?: string;
  /** What any other way of closing comes to. */
  closed?: unknown;
};

/**
 * Stands for a rejection without a reason. A rejection that has one yields that reason instead,
 * and fails the comparison.
 */
const declined = 'declined';
const cases: Case[] = [
  { name: 'displayActions', options: { actions: [edit] }, confirm: 'Edit', answer: edit },
  { name: 'displayAlert', options: { text: 'Full' }, confirm: 'Continue', closed: undefined },
  {
    name: 'displayButtons',
    options: { buttons: [{ id: 0, title: 'Once' }] },
    confirm: 'Once',
    answer: 0,
    cancel: 'Cancel',
  },
  {
    name: 'displayChoice',
    options: { options: languages, value: 'fr' },
    confirm: 'Confirm',
    answer: 'fr',
    cancel: 'Cancel',
  },
  { name: 'displayConfirm', options: {}, confirm: 'Confirm', cancel: 'Cancel' },
  { name: 'displayConfirmStrict', options: {}, confirm: 'Validate', cancel: 'Cancel' },
  { name: 'displayEditText', options: { textValue: 'a ' }, confirm: 'Validate', answer: 'a ' },
  { name: 'displayEditDuration', options: {}, confirm: 'Confirm', answer: 0, cancel: 'Cancel' },
  {
    name: 'displayFilter',
    options: { contents: [{ id: 1, name: 'Ana' }], selected: [7, 1] },
    confirm: 'Apply',
    answer: [7, 1],
    cancel: 'Reset',
    closed: [7, 1],
  },
  { name: 'displayInfo', options: { title: 'Diet' }, closed: undefined },
  {
    name: 'displaySelect',
    options: { options: languages, value: 'fr' },
    confirm: 'Confirm',
    answer: 'fr',
    cancel: 'Cancel',
  },
  {
    name: 'displaySelectDate',
    options: { value: birthday },
    confirm: 'Confirm',
    answer: birthday,
    cancel: 'Cancel',
  },
  {
    name: 'displaySelectItems',
    options: { items: languages },
    confirm: 'Confirm',
    answer: [],
    cancel: 'Cancel',
  },
  {
    name: 'displaySortItems',
    options: { items: languages },
    confirm: 'Confirm',
    answer: languages,
    cancel: 'Cancel',
  },
];

const openDialog = () => document.querySelector('[aria-modal="true"]');
/**
 * The wait comes first because a call does not put its dialog on the page at once; a press made
 * too early would close nothing.
 */
const pressBeside = async () => {
  await waitFor(() => expect(openDialog()).not.toBeNull());
  await pressBackdrop();
};
/**
 * Waits for the same reason before it sends the key.
 */
const pressBack = async () => {
  await waitFor(() => expect(openDialog()).not.toBeNull());
  await userEvent.keyboard('{Escape}');
};

/** What a call comes to. Its dialog has gone by then, so that the caller may open the next. */
async function outcomeOf(call: Promise<unknown>) {
  const outcome = await call.catch((reason) => reason ?? declined);
  // Checked at once, without waiting: a promise that settles before its dialog has left the page
  // fails here.
  expect(openDialog()).toBeNull();
  return outcome;
}

test.each(cases)('$name answers whatever closes it', async (dialog) => {
  const { name, options, confirm, answer, cancel } = dialog;
  // Asks whether the key is there, not what it holds. The alert has `closed: undefined` and must
  // resolve with undefined; the confirmation has no such key and must decline.
  const closed = 'closed' in dialog ? dialog.closed : declined;
  const modals = await renderModals();
  const display = modals[name] as (options: object) => Promise<unknown>;
  // The outcome is watched before anything closes the dialog, so a rejection finds its handler in
  // place.
  const comesTo = async (close: () => Promise<void>) => {
    const outcome = outcomeOf(display(options));
    await close();
    return outcome;
  };

  expect(await comesTo(pressBack)).toEqual(closed);
  expect(await comesTo(pressBeside)).toEqual(closed);
  if (cancel) expect(await comesTo(() => press(cancel))).toBe(declined);

  // A second caller takes over the open dialog with its answer.
  const call = () => display(options).catch(() => declined);
  // Left open on purpose: the next line calls the same dialog again, and this first call must then
  // settle as if it had been closed.
  const first = call();
  const answered = await comesTo(() => (confirm ? press(confirm) : pressBack()));
  expect(answered).toEqual(answer);
  expect(await first).toEqual(closed);

  // Waiting until the dialog is open makes sure that the unmount meets a pending call, which must
  // still settle.
  const left = call();
  await waitFor(() => expect(openDialog()).not.toBeNull());
  cleanup(); // As when the member is signed out.
  expect(await left).toEqual(closed);
});
