/*
 * Turns the wheels of the duration and date dialogs with browser input and checks what their
 * promises resolve to. A test opens a dialog and keeps the promise, moves the wheels, which it
 * finds by their `slider` role, presses Confirm and only then awaits the answer. The duration
 * tests measure which row is drawn in the centre, while the date tests go by keys and by the text
 * that a wheel gives to screen readers.
 */
import { findDialogAtRest } from '@test/dialogs';
import { inTimeZone } from '@test/inTimeZone';
import { renderModals } from '@test/renderModals';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { describe, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { wait } from '@/app/loading/pending';

/**
 * In pixels. The turns below are counted in it, so it has to match the height at which the wheel
 * draws a row.
 */
const rowHeight = 40;
const wheel = () => screen.findByRole('slider');
/**
 * Waits until the button is no longer marked as disabled, as a click before that would leave the
 * answer pending. A missing attribute counts as enabled.
 */
const confirm = async () => {
  const button = await screen.findByRole('button', { name: 'Confirm' });
  await waitFor(() => expect(button.ariaDisabled).not.toBe('true'));
  await userEvent.click(button);
};

const comesToRestOn = (drum: Element, label: string) =>
  waitFor(() => expect(centreRow(drum)).toBe(label));

/** The label between the two lines of a wheel, as it is drawn. */
function centreRow(drum: Element): string | null {
  const { top, height } = drum.getBoundingClientRect();
  const middle = top + height / 2;
  const rows = [...drum.querySelectorAll('[dir="auto"]')];
  const distance = (row: Element) => {
    const box = row.getBoundingClientRect();
    return Math.abs(box.top + box.height / 2 - middle);
  };
  // Nearest to the middle first; a wheel without rows gives undefined.
  const centred = rows.sort((one, other) => distance(one) - distance(other))[0];
  // Between two rows nothing lies within 2 px of the middle, so the result is null and
  // `comesToRestOn` keeps polling.
  return centred && distance(centred) < 2 ? centred.textContent : null;
}

describe('a duration', () => {
  // Each way goes two rows on, from 90 s to 100 s. The extra 13 px make 93 px, or about 2.3 rows,
  // so the wheel has to settle on a row by itself.
  const turns: Record<string, (drum: HTMLElement) => Promise<void>> = {
    'the mouse wheel': (drum) => userEvent.wheel(drum, { delta: { y: 2 * rowHeight + 13 } }),
    'the mouse wheel after a right click': async (drum) => {
      // Its menu keeps the button's release from the page.
      fireEvent.mouseDown(drum.firstElementChild as Element, { button: 2 });
      await userEvent.wheel(drum, { delta: { y: 2 * rowHeight + 13 } });
    },
    'a drag': async (drum) => {
      // Upwards, from y 180 to 87, which brings the later rows to the centre.
      await userEvent.dragAndDrop(drum, drum, {
        sourcePosition: { x: 100, y: 180 },
        targetPosition: { x: 100, y: 180 - 2 * rowHeight - 13 },
      });
    },
    'the keyboard': async (drum) => {
      drum.focus();
      await userEvent.keyboard('{ArrowDown}{ArrowDown}');
    },
    'a press on a row': async () => userEvent.click(await screen.findByText('1min 40s')),
  };
  test.each(Object.keys(turns))('turned by %s is the one that the wheel shows', async (way) => {
    const { displayEditDuration } = await renderModals();
    const answer = displayEditDuration({ title: 'Rest time', value: 90 });
    // A sheet that is still sliding in would add its own movement to a drag.
    await findDialogAtRest();
    const drum = await wheel();
    await comesToRestOn(drum, '1min 30s');
    await turns[way]?.(drum);
    await comesToRestOn(drum, '1min 40s');
    await confirm();
    expect(await answer).toBe(100);
  });

  test('is the one that a key asked for, although the browser pauses on the way there', async () => {
    const { displayEditDuration } = await renderModals();
    const answer = displayEditDuration({ value: 90 });
    const drum = await wheel();
    await comesToRestOn(drum, '1min 30s');
    const rows = drum.firstElementChild as HTMLElement;
    const scroll = vi.spyOn(rows, 'scroll');
    // Replaces the browser's scrolling: the first two calls move one row each and later ones do
    // nothing. That covers at most two rows of the way to the top, yet the answer must be 0 and
    // not the row reached.
    scroll.mockImplementation(() => {
      if (scroll.mock.calls.length <= 2) rows.scrollTop -= rowHeight;
    });
    drum.focus();
    await userEvent.keyboard('{Home}');
    await waitFor(() => expect(scroll.mock.calls.length).toBeGreaterThan(1));
    await wait(500);
    await confirm();
    expect(await answer).toBe(0);
  });

  // A value without a row of its own is moved to one: 125 becomes 120, and 900 stops at 300. Null
  // opens on "Disabled", which is answered as 0 and not as null.
  test.each([
    [125, '2min', 120],
    [null, 'Disabled', 0],
    [900, '5min', 300],
  ])('of %s s opens on %s, and that is answered', async (value, label, seconds) => {
    const { displayEditDuration } = await renderModals();
    const answer = displayEditDuration({ value });
    await comesToRestOn(await wheel(), label);
    await confirm();
    expect(await answer).toBe(seconds);
  });
});

describe('a date', () => {
  // The places are day, month and year, in that order.
  const dateWheel = async (place: number) => (await screen.findAllByRole('slider'))[place];
  const turn = async (place: number, keys: string) => {
    (await dateWheel(place))?.focus();
    await userEvent.keyboard(keys);
  };

  // Noon UTC is 21:00 in Tokyo and 07:00 in Lima, so the calendar day is the same in both.
  test.each(['Asia/Tokyo', 'America/Lima'])('keeps its time of day in %s', async (timezoneId) => {
    await inTimeZone(timezoneId);
    const { displaySelectDate } = await renderModals();
    const answer = displaySelectDate({ value: '1990-05-31T12:00:00.000Z' });
    // The day goes from 31 to 30 first, because June has no 31st. PageUp then takes the year five
    // rows back, from 1990 to 1985.
    await turn(0, '{ArrowUp}');
    await turn(1, '{ArrowDown}');
    await turn(2, '{PageUp}');
    await confirm();
    expect(await answer).toBe('1985-06-30T12:00:00.000Z');
  });

  test('is the one shown when two wheels were turned at once', async () => {
    const { displaySelectDate } = await renderModals();
    const answer = displaySelectDate({ value: '2026-05-31T12:00:00.000Z' });
    // June has other days, so that wheel is remounted while it still turns.
    const [mayDays, months] = await screen.findAllByRole('slider');
    // `fireEvent` dispatches at once, so the second key arrives while the first wheel is still
    // turning.
    fireEvent.keyDown(months, { key: 'ArrowDown' });
    fireEvent.keyDown(mayDays, { key: 'PageUp' });
    await waitFor(() => expect(months.ariaValueText).toBe('June'));
    const days = await dateWheel(0);
    await confirm();
    // The expected day is read from the new wheel, so the test asks for agreement with what is
    // shown and not for a fixed day.
    expect(await answer).toBe(`2026-06-${days?.ariaValueText}T12:00:00.000Z`);
  });

  test('is the moment of the call without a value, and null once removed', async () => {
    const { displaySelectDate } = await renderModals();
    const before = Date.now();
    const now = displaySelectDate({ value: null });
    await screen.findByText('Confirm');
    const after = Date.now();
    expect(screen.queryByText('Remove')).toBeNull();
    await confirm();
    const answer = (await now) ?? '';
    // Holds only for the full ISO form with milliseconds and `Z`.
    expect(answer).toBe(new Date(answer).toISOString());
    expect(Date.parse(answer)).toBeGreaterThanOrEqual(before);
    expect(Date.parse(answer)).toBeLessThanOrEqual(after);

    const removed = displaySelectDate({ enableNull: true });
    await userEvent.click(await screen.findByText('Remove'));
    expect(await removed).toBeNull();
  });

  test('lies within its bounds', async () => {
    const { displaySelectDate } = await renderModals();
    const bounds = { minimum: '2026-05-10T08:30:00.000Z', maximum: '2026-05-20T20:00:00.000Z' };
    const answer = displaySelectDate({ value: '2026-05-12T06:00:00.000Z', ...bounds });
    // At 06:00 even the first allowed day, 10 May, lies before the bound of 08:30, so the time
    // must be raised along with the day.
    await turn(0, '{Home}');
    await confirm();
    expect(await answer).toBe(bounds.minimum);
  });
});
