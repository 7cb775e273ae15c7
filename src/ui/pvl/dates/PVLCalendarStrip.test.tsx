/*
 * Drives the calendar strip with mouse, wheel, touch and keyboard, and checks that it comes to
 * rest on a whole week. A shared helper renders three weeks with the middle one open and hands
 * back the scroll position as a page number, so 1 is the middle week and 2 the next. Scrolling
 * settles over time, so checks that follow a gesture wait for the position or for the reported
 * month.
 */
import { renderInApp } from '@test/renderInApp';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { type ComponentProps, useState } from 'react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page as browserPage, userEvent } from 'vitest/browser';
import { wait } from '@/app/loading/pending';
import { setCurrentLocale } from '@/localization/LocalizationProvider';
import { GestureRoot } from '@/platform/gestureRoot';
import { PVLCalendarStrip } from './PVLCalendarStrip';

/**
 * Months count from 1 here and from 0 in Date. The time is local midnight, so the strip shows the
 * intended day in any time zone.
 */
const at = (month: number, day: number) => new Date(2026, month - 1, day).toISOString();
/**
 * Accessible names begin with the short form, as in "24 We, Wednesday 24 June", so the pattern
 * matches the full date at the end.
 */
const dayButton = (name: string) => screen.getByRole('tab', { name: new RegExp(`, ${name}$`) });

/** Three weeks, from Monday 15 June to Sunday 5 July, on a page 412 wide. */
async function renderStrip(props: Partial<ComponentProps<typeof PVLCalendarStrip>> = {}) {
  const onWeekChanged = vi.fn();
  const onDateSelected = vi.fn();
  // The strip takes its selected day from its props, so a parent has to keep it for a press to
  // become visible.
  function Planning() {
    const [selected, setSelected] = useState(at(6, 24));
    return (
      <PVLCalendarStrip
        minDate={at(6, 17)}
        maxDate={at(7, 3)}
        selectedDate={selected}
        onDateSelected={(date) => {
          onDateSelected(date);
          setSelected(date);
        }}
        onWeekChanged={onWeekChanged}
        paddingHorizontal={10}
        {...props}
      />
    );
  }
  renderInApp(
    <GestureRoot>
      <Planning />
    </GestureRoot>,
  );
  const strip = await screen.findByRole('tablist');
  // The padding of 10 at both ends is no part of a page: 412 leaves 392, which is 56 a day.
  const pageWidth = strip.clientWidth - 20;
  const page = () => strip.scrollLeft / pageWidth;
  // The selected 24 June lies in the second week. Waiting for it keeps a test from acting before
  // the list has reached its place.
  await waitFor(() => expect(page()).toBeCloseTo(1, 1));
  return { strip, pageWidth, page, onWeekChanged, onDateSelected };
}

test('opens on the week of the selected day, and a press selects another one', async () => {
  const { onWeekChanged, onDateSelected } = await renderStrip();
  // Opening already reports the month once, so tests that count later reports clear the mock
  // first.
  expect(onWeekChanged.mock.calls).toEqual([['June']]);
  expect(dayButton('Wednesday 24 June').ariaSelected).toBe('true');

  await userEvent.click(dayButton('Friday 26 June'));
  expect(onDateSelected).toHaveBeenCalledExactlyOnceWith(at(6, 26));
  expect(dayButton('Friday 26 June').ariaSelected).toBe('true');
  expect(dayButton('Wednesday 24 June').ariaSelected).toBe('false');
});

test('the strip is one stop of the Tab key, and arrow keys go from day to day', async () => {
  const { page, onWeekChanged, onDateSelected } = await renderStrip();
  await userEvent.tab();
  expect(document.activeElement).toBe(dayButton('Wednesday 24 June'));
  // Five days on from Wednesday 24 is Monday 29 June, in a week that ends in July, hence the label
  // with both months.
  await userEvent.keyboard('{ArrowRight>5}');
  expect(document.activeElement).toBe(dayButton('Monday 29 June'));
  expect(page()).toBeCloseTo(2, 2);
  expect(onWeekChanged).toHaveBeenLastCalledWith('June & July');
  // One day back is Sunday 28 June, so focus returns to the middle week, and Enter selects that
  // day.
  await userEvent.keyboard('{ArrowLeft}{Enter}');
  expect(page()).toBeCloseTo(1, 2);
  expect(onDateSelected).toHaveBeenCalledExactlyOnceWith(at(6, 28));
  await userEvent.tab();
  expect(screen.getByRole('tablist').contains(document.activeElement)).toBe(false);
});

test('another language renames the days', async () => {
  // Later tests look days up by their English names, so the locale is put back.
  onTestFinished(() => setCurrentLocale('en-GB'));
  const { onWeekChanged } = await renderStrip();
  void setCurrentLocale('fr-FR');
  // The locale is the key of the strip, so a new one mounts it afresh and the month is reported
  // again. The selection survives because the parent holds it.
  await screen.findByRole('tab', { name: '24 Me, mercredi 24 juin', selected: true });
  expect(onWeekChanged).toHaveBeenLastCalledWith('juin');
});

// The first number is the distance in days: 1.5 of the 7 are too few to turn the page, 3 are
// enough.
test.each([
  ['a short turn of the wheel springs back', 1.5, 1, 'June'],
  ['a longer one turns the page', 3, 2, 'June & July'],
  ['and backwards too', -3, 0, 'June'],
])('a week always lands whole: %s', async (_, days, expectedPage, label) => {
  const { strip, pageWidth, page, onWeekChanged } = await renderStrip();
  onWeekChanged.mockClear();
  await userEvent.wheel(strip, { delta: { x: (days * pageWidth) / 7 } });
  // Springing back reports its week as well, so even the first case expects exactly one call.
  await waitFor(() => expect(onWeekChanged.mock.calls).toEqual([[label]]));
  await waitFor(() => expect(page()).toBeCloseTo(expectedPage, 2));
});

test('a swipe turns one page, however far the browser lets it glide', async () => {
  // The later end of the range adds pages, so that there is room to glide beyond the third one.
  const { strip, pageWidth, page, onWeekChanged } = await renderStrip({ maxDate: at(8, 3) });
  onWeekChanged.mockClear();
  const finger = [new Touch({ identifier: 0, target: strip })];
  fireEvent.touchStart(strip, { touches: finger, changedTouches: finger });
  // Moves from page 1 to 3.2 while the finger is down; the strip still has to settle on page 2.
  strip.scrollLeft = 3.2 * pageWidth;
  fireEvent.touchEnd(strip, { changedTouches: finger });
  await waitFor(() => expect(onWeekChanged.mock.calls).toEqual([['June & July']]));
  await waitFor(() => expect(page()).toBeCloseTo(2, 2));
});

test('a browser that pauses on the way to the next week does not turn the page back', async () => {
  const { strip, pageWidth, onWeekChanged } = await renderStrip();
  onWeekChanged.mockClear();
  // Each scroll now moves 10 pixels instead of going to its goal, which leaves the strip standing
  // between two weeks.
  const scroll = vi.spyOn(strip, 'scroll').mockImplementation(() => {
    strip.scrollLeft += 10;
  });
  strip.scrollLeft += pageWidth / 2;
  await waitFor(() => expect(scroll).toHaveBeenCalled());
  // Allows time for a second, mistaken turn to be reported before the calls are counted.
  await wait(500);
  expect(onWeekChanged.mock.calls).toEqual([['June & July']]);
});

test('a mouse drags the strip without pressing the day below it', async () => {
  const { page, onDateSelected } = await renderStrip();
  // From Saturday to Tuesday the pointer goes four days to the left, which pulls the next week in.
  await userEvent.dragAndDrop(dayButton('Saturday 27 June'), dayButton('Tuesday 23 June'));
  await waitFor(() => expect(page()).toBeCloseTo(2, 2));
  expect(onDateSelected).not.toHaveBeenCalled();

  // A plain click after the drag must select again, so the suppressed press may not outlast the
  // gesture.
  await userEvent.click(dayButton('Thursday 2 July'));
  expect(onDateSelected).toHaveBeenCalledExactlyOnceWith(at(7, 2));
});

test('the page stays while another screen covers the strip', async () => {
  const { strip, pageWidth, page } = await renderStrip();
  // The selected day stays in the middle week while the strip moves on to page 2, so a return to
  // the selection would be noticed.
  await userEvent.dragAndDrop(dayButton('Saturday 27 June'), dayButton('Tuesday 23 June'));
  await waitFor(() => expect(page()).toBeCloseTo(2, 2));
  const { style } = strip.parentElement as HTMLElement;
  // Hides the strip's container and shows it again, with ten frames after each change for layout
  // events to arrive.
  for (const display of ['none', '']) {
    style.display = display;
    for (let frame = 0; frame < 10; frame++) await new Promise(requestAnimationFrame);
  }
  // The list is looked up anew, because the strip renders it just while it has a width and the
  // element may have been replaced.
  await waitFor(() => expect(screen.getByRole('tablist').scrollLeft / pageWidth).toBeCloseTo(2, 1));
});

test('a right click, whose release the page never learns of, leaves the strip alone', async () => {
  const { strip, page } = await renderStrip();
  // No mouseup follows, so a drag begun by this button would carry the strip along with the move
  // of 100 pixels.
  fireEvent.mouseDown(strip, { button: 2, clientX: 200 });
  fireEvent.mouseMove(window, { clientX: 100 });
  expect(page()).toBeCloseTo(1, 2);
});

test('only days of the range can be chosen', async () => {
  await renderStrip();
  // The list starts with a part of its days, so the test waits for all three weeks.
  await waitFor(() => expect(screen.getAllByRole('tab')).toHaveLength(21));
  const days = screen.getAllByRole('tab').filter(({ ariaDisabled }) => ariaDisabled !== 'true');
  // Whole weeks are shown, so 15 and 16 June and 4 and 5 July are present but disabled.
  expect([days.at(0)?.ariaLabel, days.at(-1)?.ariaLabel]).toEqual([
    '17 We, Wednesday 17 June',
    '3 Fr, Friday 3 July',
  ]);
});

test('a disabled strip stays where it is', async () => {
  const { strip, page } = await renderStrip({ disabled: true });
  expect(screen.getAllByRole('tab').every(({ ariaDisabled }) => ariaDisabled === 'true')).toBe(
    true,
  );
  await userEvent.wheel(strip, { delta: { x: 300 } });
  // Forced, because the browser driver would otherwise wait for the disabled day to become
  // enabled.
  await userEvent.dragAndDrop(dayButton('Saturday 27 June'), dayButton('Tuesday 23 June'), {
    force: true,
  });
  expect(page()).toBeCloseTo(1, 2);
});

test('a week stays whole when the window becomes wider', async () => {
  // The viewport outlasts the test, so it goes back to the width on which the others rely.
  onTestFinished(() => browserPage.viewport(412, 860));
  const { strip } = await renderStrip();
  await browserPage.viewport(700, 860);
  await waitFor(() => expect(strip.clientWidth).toBe(innerWidth));
  // A page grows from 392 to 680, so the offset has to grow with it for the middle week to stay in
  // place.
  await waitFor(() => expect(strip.scrollLeft / (strip.clientWidth - 20)).toBeCloseTo(1, 2));
});

test('a swipe that the browser breaks off lands on a whole week too', async () => {
  const { strip, pageWidth, page } = await renderStrip();
  const finger = new Touch({ identifier: 1, target: strip });
  fireEvent.touchStart(strip, { touches: [finger], changedTouches: [finger] });
  strip.scrollLeft += pageWidth / 2;
  // The gesture ends with a cancel in place of a touchend, at page 1.5, and still has to go on to
  // page 2.
  fireEvent.touchCancel(strip, { changedTouches: [finger] });
  await waitFor(() => expect(page()).toBeCloseTo(2, 2));
});
