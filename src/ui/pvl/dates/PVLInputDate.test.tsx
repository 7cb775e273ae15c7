/*
 * Drives the two date fields through the dialog of `ModalProvider`, and checks the text they show
 * and what reaches `onDateChange`. `press` waits for its text, so a dialog that opens late is
 * still met. The tests about words set the clock before rendering, since today is worked out from
 * it.
 */
import { renderInApp } from '@test/renderInApp';
import { act, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { ModalProvider } from '@/ui/pvl/modal/ModalProvider';
import { PVLInputDate, PVLInputDateEvent } from './PVLInputDate';

const press = async (text: string) => userEvent.click(await screen.findByText(text));

test('a birth date is chosen from its starting date, and Cancel changes nothing', async () => {
  const onDateChange = vi.fn();
  renderInApp(
    <ModalProvider>
      <PVLInputDate
        label="Birth date"
        initialDate="1980-01-31T12:00:00.000Z"
        onDateChange={onDateChange}
      />
    </ModalProvider>,
  );
  await press('DD/MM/YYYY');
  await press('Cancel');
  // The dialog has to be gone before the callback is judged; otherwise a late answer could slip
  // past the check.
  await waitFor(() => expect(screen.queryByText('Cancel')).toBeNull());
  expect(onDateChange).not.toHaveBeenCalled();

  await press('DD/MM/YYYY');
  await press('Confirm');
  await screen.findByText('31/01/1980');
  expect(onDateChange).toHaveBeenCalledExactlyOnceWith('1980-01-31T12:00:00.000Z');
});

test('a disabled date field opens nothing', async () => {
  renderInApp(
    <ModalProvider>
      <PVLInputDate defaultValue="1990-05-12T12:00:00.000Z" disabled />
    </ModalProvider>,
  );
  const field = await screen.findByText('12/05/1990');
  // `force` skips the wait for an enabled element, which a disabled field would never end.
  await userEvent.click(field, { force: true });
  expect(screen.queryByText('Confirm')).toBeNull();
});

// Times are functions because the table is built before the test sets the clock: called in the
// body, `new Date()` falls on 8 May 2030, and both 00:00 and 23:59 of that day read as today.
test.each([
  [undefined, 'Select a date'],
  [() => new Date().setHours(0, 0, 0, 0), 'Today'],
  [() => new Date().setHours(23, 59, 0, 0), 'Today'],
  [() => new Date(2031, 4, 12).getTime(), 'Monday 12 May'],
])('an event date is told in words', async (time, words) => {
  vi.setSystemTime(new Date(2030, 4, 8, 12));
  renderInApp(
    <ModalProvider>
      <PVLInputDateEvent label="Start" initialDate={time && new Date(time()).toISOString()} />
    </ModalProvider>,
  );
  await screen.findByRole('button', { name: `Start ${words}` });
});

test('a date that was today is named once the app comes back on another day', async () => {
  vi.setSystemTime(new Date(2030, 4, 8, 21));
  renderInApp(
    <ModalProvider>
      <PVLInputDateEvent label="Start" initialDate={new Date(2030, 4, 8).toISOString()} />
    </ModalProvider>,
  );
  await screen.findByRole('button', { name: 'Start Today' });
  // Moving the clock renders nothing by itself; the event stands for the return to the app.
  vi.setSystemTime(new Date(2030, 4, 9, 8));
  await act(async () => document.dispatchEvent(new Event('visibilitychange')));
  await screen.findByRole('button', { name: 'Start Wednesday 8 May' });
});
