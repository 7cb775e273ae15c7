/*
 * Opens dialogs in a real browser and checks that the promise of `displayConfirm` settles however
 * the dialog goes away. `renderDialog` mounts a dialog inside the provider and hands back a way to
 * open it, together with the first kit's own context. Rejections are turned into the value
 * `declined`, so that an answer and a refusal can be compared in the same way.
 */
import { pressBackdrop } from '@test/dialogs';
import { renderInApp } from '@test/renderInApp';
import { act, cleanup, screen, waitFor } from '@testing-library/react';
import { type ComponentType, createRef, type Ref } from 'react';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { requestBack } from '@/platform/backButton.web';
import { NVLModalDatePicker } from '@/ui/nvl/dates/NVLDatePicker';
import { NVLModalDateTextPicker } from '@/ui/nvl/dates/NVLModalDateTextPicker';
import { NVLModalChoice, NVLModalSelect } from '@/ui/nvl/editors/NVLModalSelect';
import {
  NVLModalIBANInput,
  NVLModalIntegerInput,
  NVLModalTextInput,
} from '@/ui/nvl/editors/NVLModalTextInput';
import { type ModalContext, ModalProvider, useContextModal } from '@/ui/pvl/modal/ModalProvider';
import type { DialogHandle } from './NVLDialog';
import { NVLModalAlert, NVLModalConfirm } from './NVLModalAlert';
import { NVLModalOptions } from './NVLModalOptions';

type Handle = DialogHandle<object, unknown>;

/**
 * A symbol equals nothing but itself, so a refusal cannot be mistaken for an answer such as
 * `undefined` or 0.
 */
const declined = Symbol('declined');
/**
 * The rejection is caught as soon as the dialog opens, so one that is refused before the test
 * awaits it does not count as unhandled.
 */
const outcomeOf = (call: Promise<unknown>) => call.catch(() => declined);
const findDialog = (name: string) => screen.findByRole('heading', { name });
const press = (name: string) => userEvent.click(screen.getByRole('button', { name }));

/**
 * Each must close only the top dialog. The back request is a direct call, not a user event, so
 * `act` lets React finish its updates.
 */
const waysOut = [
  () => userEvent.keyboard('{Escape}'),
  () => act(async () => void requestBack()),
  pressBackdrop,
];

async function renderDialog(component: unknown) {
  // The dialogs differ in their options and answers, so their common part is all that is typed
  // here.
  const Dialog = component as ComponentType<{ ref: Ref<Handle> }>;
  const dialog = createRef<Handle>();
  const firstKit = {} as ModalContext;
  function Host() {
    // The context is copied into one lasting object, because a hook can only be read while a
    // component renders.
    Object.assign(firstKit, useContextModal());
    return <Dialog ref={dialog} />;
  }
  renderInApp(
    <ModalProvider>
      <Host />
    </ModalProvider>,
  );
  // `open` uses the ref without a check for null, so the dialog must be mounted first.
  await waitFor(() => expect(dialog.current).not.toBeNull());
  const open = (options: object = {}) =>
    outcomeOf((dialog.current as Handle).displayConfirm({ title: 'Question', ...options }));
  return { open, firstKit };
}

const date = new Date(1990, 4, 12);
const often = { value: 1, label: 'Often' };
const choices = { value: 1, choiceList: [{ value: 0, label: 'Never' }, often] };

// A row without `answer` expects `undefined`. The IBAN row also shows the formatting: 'fr7630006'
// comes back in capitals and in groups of four, as 'FR76 3000 6'.
test.each([
  { Dialog: NVLModalConfirm },
  { Dialog: NVLModalAlert, confirm: 'Continue' },
  { Dialog: NVLModalOptions, options: { buttons: [{ id: 0, title: 'Confirm' }] }, answer: 0 },
  { Dialog: NVLModalDatePicker, options: { dateProps: { defaultValue: date } }, answer: date },
  { Dialog: NVLModalDateTextPicker, options: { value: date }, answer: date },
  { Dialog: NVLModalTextInput, options: { value: 'Knee' }, answer: 'Knee' },
  { Dialog: NVLModalIntegerInput, answer: 0 },
  { Dialog: NVLModalIBANInput, options: { value: 'fr7630006' }, answer: 'FR76 3000 6' },
  { Dialog: NVLModalChoice, options: choices, answer: often },
  { Dialog: NVLModalSelect, options: choices, answer: often },
])(
  '$Dialog.name settles once it is gone, whatever closes it',
  async ({ Dialog, options, confirm = 'Confirm', answer }) => {
    const { open } = await renderDialog(Dialog);
    const closeBy = async (close: () => Promise<unknown>) => {
      // The title is looked for in the same callback that receives the answer. Looking later would
      // also pass for a dialog that settles first and disappears afterwards.
      const outcome = open(options).then((value) => ({
        value,
        left: screen.queryAllByText('Question'),
      }));
      await findDialog('Question');
      await close();
      const { value, left } = await outcome;
      expect(left).toEqual([]);
      return value;
    };

    // An alert has nothing to refuse: it resolves with `undefined` even when it is dismissed,
    // while the others reject.
    const isAlert = Dialog === NVLModalAlert;
    expect(await closeBy(() => press(confirm))).toEqual(answer);
    for (const leave of waysOut) expect(await closeBy(leave)).toBe(isAlert ? undefined : declined);
    if (!isAlert) expect(await closeBy(() => press('Cancel'))).toBe(declined);

    // The second call takes the dialog over from the first, whose promise must settle although
    // nobody closed it.
    const [takenOver, left] = [open(options), open(options)];
    expect(await takenOver).toBe(isAlert ? undefined : declined);
    await findDialog('Question');
    cleanup(); // The dialog's screen goes, and the dialog with it.
    expect(await left).toBe(isAlert ? undefined : declined);
  },
);

test.each(['above', 'under'])(
  '%s a dialog of the first kit, only the upper one closes',
  async (place) => {
    const { open, firstKit } = await renderDialog(NVLModalConfirm);
    const openers = [
      (title: string) => outcomeOf(firstKit.displayConfirm({ title, confirmLabel: 'Confirm' })),
      (title: string) => open({ title }),
    ];
    // For 'above' the first kit's dialog is the lower one and the tested dialog covers it; for
    // 'under' they change places. The array is built anew in each run, so reversing it in place
    // does no harm.
    const [openLower, openUpper] = place === 'above' ? openers : openers.reverse();

    const lower = openLower('Lower');
    await findDialog('Lower');
    // The lower dialog stays open through all four rounds. Had one of them closed it too, `lower`
    // would be `declined` and its button could not be pressed at the end.
    for (const leave of [...waysOut, () => press('Cancel')]) {
      const upper = openUpper('Upper');
      await findDialog('Upper');
      await leave();
      expect(await upper).toBe(declined);
    }
    await press('Confirm');
    expect(await lower).toBeUndefined();
  },
);

test('a long list of options scrolls, and leaves the cancel button in sight', async () => {
  const { open } = await renderDialog(NVLModalOptions);
  // The ids run from 0 to 39, so the last button must answer 39.
  const buttons = Array.from({ length: 40 }, (_, id) => ({ id, title: `Document ${id}` }));
  const outcome = open({ buttons });
  const cancel = await screen.findByRole('button', { name: 'Cancel' });
  await waitFor(() => expect(cancel.getBoundingClientRect().bottom).toBeLessThan(innerHeight));
  await press('Document 39');
  expect(await outcome).toBe(39);
});
