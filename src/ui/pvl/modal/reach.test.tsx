/*
 * Checks what focus, keys, swipes and taps reach while dialogs open, overlap and leave. Many of
 * the tests mount one button that opens a dialog through the modal context; the rest build a small
 * component of their own. The on-screen keyboard is replaced by a mock whose height a test sets by
 * hand. Several tests wait for a dialog to come to rest or move the clock themselves, because the
 * result depends on when the input arrives.
 */
import { findDialogAtRest } from '@test/dialogs';
import { press } from '@test/press';
import { renderInApp } from '@test/renderInApp';
import { act, screen, waitFor } from '@testing-library/react';
import { useEffect, useState } from 'react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { useAction } from '@/app/loading/useAction';
import { keepFocusInSight } from '@/platform/focusKeeper';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { doubleTapTime } from '@/ui/shared/modal/ModalLayer';
import { type ModalContext, ModalProvider, useContextModal } from './ModalProvider';
import { PVLModalSwipeable } from './PVLModalSheet';

/**
 * Hoisted because `vi.mock` is moved above the imports, where an ordinary constant would not exist
 * yet. `cover` does nothing until a listener registers, and then calls the latest one.
 */
const keyboard = vi.hoisted(() => ({ cover: (_height: number) => {} }));
vi.mock('@/platform/keyboardHeight', () => ({
  followKeyboardHeight: (listener: typeof keyboard.cover) => {
    keyboard.cover = listener;
    return () => {};
  },
}));

/** A button that opens a dialog, beside one that has nothing to do with it. */
function renderOpener(open: (modals: ModalContext) => Promise<unknown>) {
  function Opener() {
    const modals = useContextModal();
    // Closing with Escape may reject the promise; the empty catch keeps that from failing the run.
    // The second button is a place outside the dialog that the focus could stray to.
    return (
      <>
        <PVLButton title="Open" onPress={() => open(modals).catch(() => {})} />
        <PVLButton title="Beside" />
      </>
    );
  }
  renderInApp(
    <ModalProvider>
      <Opener />
    </ModalProvider>,
  );
}

const findDialog = (name: string) => screen.findByRole('dialog', { name });

test('the keyboard stays in the upper dialog, and comes back to what opened it', async () => {
  const options = [{ value: 1, label: 'One' }];
  renderOpener(async ({ displaySelect, displayAlert }) => {
    // Not awaited, since the sheet has to stay open beneath the alert. Waiting for it to appear
    // fixes which of the two opens first.
    const chosen = displaySelect({ title: 'Weight', options });
    await findDialog('Weight');
    void displayAlert({ title: 'Offline' });
    return chosen;
  });
  await press('Open');
  const alert = await screen.findByRole('alertdialog', { name: 'Offline' });
  // The sheet is still open, but a query by role passes over what is hidden from assistive
  // technology.
  expect(screen.queryByRole('dialog', { name: 'Weight' })).toBeNull();
  expect(alert.contains(document.activeElement)).toBe(true);

  await userEvent.keyboard('{Escape}');
  const sheet = await findDialog('Weight');
  await waitFor(() => expect(sheet.contains(document.activeElement)).toBe(true));
  const visited = new Set<string>();
  // Eight steps give the focus the chance to go round. It may rest on the body in between, but on
  // no element outside the sheet. The names collected show that it really moved and reached both
  // buttons.
  for (let step = 0; step < 8; step++) {
    await userEvent.tab();
    const element = document.activeElement;
    if (element !== document.body) expect(sheet.contains(element)).toBe(true);
    visited.add(element?.textContent ?? '');
  }
  expect([...visited]).toEqual(expect.arrayContaining(['Cancel', 'Confirm']));

  // With the last dialog gone, the focus belongs to the button that started it all.
  await userEvent.keyboard('{Escape}');
  await waitFor(() => expect(document.activeElement?.textContent).toBe('Open'));
});

test('Escape closes a sheet from inside its text field', async () => {
  renderOpener(({ displayEditText }) => displayEditText({ title: 'Name' }));
  await press('Open');
  const sheet = await findDialog('Name');
  await userEvent.click(screen.getByRole('textbox'));
  // Typing first makes sure that the field has the keyboard when Escape arrives.
  await userEvent.keyboard('Lou{Escape}');
  await waitFor(() => expect(sheet).not.toBeInTheDocument());
});

test.each([
  ['displayEditText', 'closes'],
  ['displaySelect', 'stays'],
] as const)('at a swipe down the sheet of %s %s', async (name, fate) => {
  renderOpener((modals) => modals[name]({ title: 'Weight' }));
  await press('Open');
  const sheet = await findDialogAtRest('Weight');
  // The drag runs from 8 below the top edge to 8 above the bottom one, so both ends lie within the
  // sheet.
  const { clientHeight: height } = sheet;
  await userEvent.dragAndDrop(sheet, sheet, {
    sourcePosition: { x: 20, y: 8 },
    targetPosition: { x: 20, y: height - 8 },
    steps: 8,
  });
  // Without this pause, "stays" would pass at once, before a closing sheet had the time to leave.
  await new Promise((resolve) => setTimeout(resolve, 600));
  await waitFor(() => expect(sheet.isConnected).toBe(fate === 'stays'));
});

test('a dialog keeps above the on-screen keyboard', async () => {
  renderOpener(({ displayEditText }) => displayEditText({ title: 'Name' }));
  await press('Open');
  const sheet = await findDialog('Name');
  // Acts as a keyboard 300 high. In a window of 800, the dialog's bottom edge must then be at 500
  // or above.
  act(() => keyboard.cover(300));
  await waitFor(() =>
    expect(sheet.getBoundingClientRect().bottom).toBeLessThanOrEqual(innerHeight - 300),
  );
});

/**
 * Clicks whatever lies uppermost at the point, as a finger would, so a layer that covers a button
 * receives the tap in its place.
 */
const tapAt = (x: number, y: number) =>
  act(() => (document.elementFromPoint(x, y) as HTMLElement).click());
/**
 * The event must be cancelable, or `preventDefault` would have no effect and the key would look
 * unhandled even when a dialog took it.
 */
const goBack = () => {
  const event = new KeyboardEvent('keydown', { key: 'Escape', cancelable: true });
  act(() => void document.dispatchEvent(event));
  return event.defaultPrevented ? 'taken' : 'left to the screen behind';
};

test('a dialog on its way out takes no other answer, and keeps the back button', async () => {
  const outcome = vi.fn();
  const contents = [{ id: 1, name: 'Ana' }];
  renderOpener(({ displayFilter }) =>
    displayFilter({ title: 'Coaches', contents }).then(outcome, () => outcome('reset')),
  );
  await press('Open');
  await findDialogAtRest('Coaches');
  // Measured before Reset is pressed, while the dialog is at rest. The tap below then aims at
  // where the row was.
  const { left, top } = (await screen.findByText('Ana')).getBoundingClientRect();
  act(() => screen.getByRole('button', { name: 'Reset' }).click());
  // Both this tap and the back key come while the dialog is leaving. Neither may add a second
  // outcome, and the key must not fall through to the screen behind.
  tapAt(left + 1, top + 1);
  expect(goBack()).toBe('taken');
  await waitFor(() => expect(outcome).toHaveBeenCalledExactlyOnceWith('reset'));
});

test('a double tap neither closes the overlay that it opens, nor brings back the one it closes', async () => {
  function Overlay() {
    const [visible, setVisible] = useState(false);
    return (
      <>
        <PVLButton title="Open" onPress={() => setVisible(true)} />
        <PVLModalSwipeable aria-label="Offers" visible={visible} setVisible={setVisible} />
      </>
    );
  }
  renderInApp(
    <ModalProvider>
      <Overlay />
    </ModalProvider>,
  );
  const opener = await screen.findByRole('button', { name: 'Open' });
  // Faked only once the button has been found, so that search still waits in real time. Only the
  // two timeout functions are replaced.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  // Registered right away, so that real timers return even if a later check fails.
  onTestFinished(() => void vi.useRealTimers());
  const pause = () => act(() => vi.advanceTimersByTimeAsync(doubleTapTime));

  await act(async () => opener.click());
  const overlay = screen.getByLabelText('Offers');
  // Plays the second tap of a double tap on the button. The point lies above the panel, which
  // starts at least 96 down, so it would count as a press beside it; so soon after opening, it
  // must be ignored.
  tapAt(20, 20);
  await pause();
  expect(overlay.isConnected).toBe(true);

  // The first tap closes the overlay. The second must not reach the button behind and open it
  // again.
  tapAt(20, 20);
  tapAt(20, 20);
  await pause();
  expect(overlay.isConnected).toBe(false);
});

test('the focus returns in sight to the button that has asked, though it was busy', async () => {
  function Asking() {
    const { displayConfirm } = useContextModal();
    // The action lasts as long as the dialog is open, so the button shows as loading all that time
    // and is the one that must get the focus back.
    const [cancel, isBusy] = useAction(() => displayConfirm({ title: 'Sure?' }));
    useEffect(keepFocusInSight, []);
    return <PVLButton title="Cancel my booking" loading={isBusy} onPress={cancel} />;
  }
  renderInApp(
    <ModalProvider>
      <Asking />
    </ModalProvider>,
  );
  const button = await screen.findByRole('button', { name: 'Cancel my booking' });
  button.focus();
  // Opened by key rather than by click, because the last check expects a visible focus outline.
  await userEvent.keyboard('{Enter}');
  await screen.findByText('Sure?');
  await userEvent.keyboard('{Escape}');
  // Compares with the element found at the start, so the button must have stayed the same one
  // through its busy state.
  await waitFor(() => expect(document.activeElement).toBe(button));
  expect(getComputedStyle(button).outlineStyle).not.toBe('none');
});
