import { act, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { PVLButton } from '@/ui/pvl/PVLButton';
import { renderInApp } from '../../../../test/renderInApp';
import { type ModalContext, ModalProvider, useContextModal } from './ModalProvider';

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
const press = async (name: string) => userEvent.click(await screen.findByRole('button', { name }));

test('the keyboard stays in the upper dialog, and comes back to what opened it', async () => {
  const options = [{ value: 1, label: 'One' }];
  renderOpener(async ({ displaySelect, displayAlert }) => {
    const chosen = displaySelect({ title: 'Weight', options });
    await findDialog('Weight');
    void displayAlert({ title: 'Offline' });
    return chosen;
  });
  await press('Open');
  const alert = await screen.findByRole('alertdialog', { name: 'Offline' });
  expect(screen.queryByRole('dialog', { name: 'Weight' })).toBeNull();
  expect(alert.contains(document.activeElement)).toBe(true);

  await userEvent.keyboard('{Escape}');
  const sheet = await findDialog('Weight');
  await waitFor(() => expect(sheet.contains(document.activeElement)).toBe(true));
  const visited = new Set<string>();
  for (let step = 0; step < 8; step++) {
    await userEvent.tab();
    const element = document.activeElement;
    if (element !== document.body) expect(sheet.contains(element)).toBe(true);
    visited.add(element?.textContent ?? '');
  }
  expect([...visited]).toEqual(expect.arrayContaining(['Cancel', 'Confirm']));

  await userEvent.keyboard('{Escape}');
  await waitFor(() => expect(document.activeElement?.textContent).toBe('Open'));
});

test.each([
  ['displayEditText', 'closes'],
  ['displaySelect', 'stays'],
] as const)('at a swipe down the sheet of %s %s', async (name, fate) => {
  renderOpener((modals) => modals[name]({ title: 'Weight' }));
  await press('Open');
  const sheet = await findDialog('Weight');
  const { clientHeight: height } = sheet;
  await userEvent.dragAndDrop(sheet, sheet, {
    sourcePosition: { x: 20, y: 8 },
    targetPosition: { x: 20, y: height - 8 },
    steps: 8,
  });
  await new Promise((resolve) => setTimeout(resolve, 600));
  expect(sheet.isConnected).toBe(fate === 'stays');
});

test('a dialog keeps above the on-screen keyboard', async () => {
  renderOpener(({ displayEditText }) => displayEditText({ title: 'Name' }));
  await press('Open');
  const sheet = await findDialog('Name');
  act(() => keyboard.cover(300));
  await waitFor(() =>
    expect(sheet.getBoundingClientRect().bottom).toBeLessThanOrEqual(innerHeight - 300),
  );
});
