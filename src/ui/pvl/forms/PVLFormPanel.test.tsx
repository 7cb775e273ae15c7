/*
 * Tests form rows in a browser, inside a `ModalProvider` because their dialogs come from it. The
 * first test edits rows through a panel whose owner stores the values; the others give a single
 * row its own `onEdit` and cover an unreadable date, a refused edit and a cancelled dialog. Rows
 * are found by their label and checked by the value shown after it.
 */
import { renderInApp } from '@test/renderInApp';
import { screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { ModalProvider } from '@/ui/pvl/modal/ModalProvider';
import { PVLFormLine, PVLFormPanel } from './PVLFormPanel';

const genders = [
  { value: 'female', label: 'Female' },
  { value: 'male', label: 'Male' },
];

/**
 * Matches only the start of the name, because the value follows the label and changes during a
 * test.
 */
const row = (label: string) => screen.findByRole('button', { name: new RegExp(`^${label}`) });
const press = async (text: string) => userEvent.click(await screen.findByText(text));

test('a panel takes the edits of all its rows, whichever way each is edited', async () => {
  const onEdit = vi.fn();
  function Account() {
    const [values, setValues] = useState<Record<string, unknown>>({
      gender: 'female',
      birthdate: '1990-05-12T12:00:00.000Z',
      age: 30,
    });
    const edit = (name: string, value: unknown) => {
      onEdit(name, value);
      // Storing the value makes the row show it, which the checks after each edit wait for.
      setValues({ ...values, [name]: value });
    };
    // The rows have no `onEdit` of their own, so the recorded calls must come through the panel.
    // The null among them stands for a row left out by a condition.
    return (
      <PVLFormPanel title="Me" onEdit={edit}>
        <PVLFormLine
          type="choice"
          name="gender"
          label="Gender"
          value={values.gender as string}
          options={genders}
        />
        <PVLFormLine
          type="date"
          name="birthdate"
          label="Birth date"
          value={values.birthdate as string}
          enableNull
        />
        {null}
        <PVLFormLine type="action" name="age" label="Age" value={values.age as number} />
      </PVLFormPanel>
    );
  }
  renderInApp(
    <ModalProvider>
      <Account />
    </ModalProvider>,
  );

  // The text of label and value is joined without a space.
  expect((await row('Gender')).textContent).toBe('GenderFemale');
  await userEvent.click(await row('Gender'));
  await userEvent.click(await screen.findByRole('radio', { name: 'Male' }));
  await press('Confirm');
  await waitFor(async () => expect((await row('Gender')).textContent).toBe('GenderMale'));

  expect((await row('Birth date')).textContent).toBe('Birth date12 May 1990');
  await userEvent.click(await row('Birth date'));
  await press('Remove');
  // Removing stores null, for which a date row shows no value, so only the label remains.
  await waitFor(async () => expect((await row('Birth date')).textContent).toBe('Birth date'));

  await userEvent.click(await row('Age'));
  // The action row opens no dialog and therefore passes its current value, 30.
  expect(onEdit.mock.calls).toEqual([
    ['gender', 'male'],
    ['birthdate', null],
    ['age', 30],
  ]);
});

test('a date that cannot be read can be replaced', async () => {
  const onEdit = vi.fn();
  renderInApp(
    <ModalProvider>
      <PVLFormLine type="date" label="Birth date" value="unknown" onEdit={onEdit} />
    </ModalProvider>,
  );
  await userEvent.click(await row('Birth date'));
  await press('Confirm');
  await waitFor(() => expect(onEdit).toHaveBeenCalled());
  // The first argument is the name, here the default, and the second the new value. It only has to
  // be a readable date, as the day depends on the dialog.
  expect(Date.parse(onEdit.mock.calls[0][1])).not.toBeNaN();
});

test('a row waits for its edit, and shows its value again when that fails', async () => {
  // Replaced by the real rejection once `onEdit` has run, so the test decides when the edit fails.
  let refuse = () => {};
  const onEdit = vi.fn(
    () =>
      new Promise((_, reject) => {
        refuse = () => reject(new Error('refused'));
      }),
  );
  renderInApp(
    <ModalProvider>
      <PVLFormLine type="action" name="phone" label="Phone" value="0612" onEdit={onEdit} />
    </ModalProvider>,
  );
  await userEvent.click(await row('Phone'));
  await screen.findByRole('progressbar');
  // Pressed while the first edit is still pending; the check below proves that it adds no second
  // call.
  await userEvent.click(await row('Phone'));
  expect(onEdit).toHaveBeenCalledExactlyOnceWith('phone', '0612');
  refuse();
  // The value is back in place of the progress indicator, so the wait has ended despite the
  // rejection.
  await screen.findByText('0612');
});

test('a cancelled dialog edits nothing', async () => {
  const onEdit = vi.fn();
  renderInApp(
    <ModalProvider>
      <PVLFormLine type="select" label="Goal" value="x" options={genders} onEdit={onEdit} />
    </ModalProvider>,
  );
  // "x" is not among the options, so the row shows the raw value.
  await press('x');
  await press('Cancel');
  // The value is hidden while the dialog is pending; its return shows that the cancellation has
  // been handled before the check for calls.
  await screen.findByText('x');
  expect(onEdit).not.toHaveBeenCalled();
});
