/*
 * Tests a filter bar over a list of 2,000 rows in a browser. The first test scrolls step by step
 * and checks that rows are ready below the visible part while few are mounted; the second checks
 * that typing leaves the rows alone until the pause is over. `drawnRows` counts the renders of all
 * rows across the tests, so only differences in it mean something.
 */
import { renderInApp } from '@test/renderInApp';
import { act, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { View } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { ModalProvider } from '@/ui/pvl/modal/ModalProvider';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { RecyclingList } from '@/ui/shared/lists/RecyclingList';
import { PVLFilterHeader } from './PVLFilterHeader';

const exercises = Array.from({ length: 2000 }, (_, index) => `Exercise ${index + 1}`);
const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));
let drawnRows = 0;

/** Rows are still being measured for some frames after the first ones are there. */
async function waitForRest() {
  // Ends after about ten frames in a row without a row render; each new one starts the count
  // again.
  for (let still = 0, drawn = drawnRows; still < 10; still += 1) {
    await nextFrame();
    if (drawn !== drawnRows) still = 0;
    drawn = drawnRows;
  }
}

function Row({ name }: { name: string }) {
  // Counts renders, not mounted rows. The text below varies in length: "Exercise 1" has 10
  // characters, and 1 + 10 % 3 repeats it twice.
  drawnRows += 1;
  return (
    <PVLTouchableSurface style={{ padding: 20, borderRadius: 0 }}>
      <PVLLabel tag="b2">{name}</PVLLabel>
      <PVLLabel odd="t2">{'Muscles and equipment '.repeat(1 + (name.length % 3))}</PVLLabel>
    </PVLTouchableSurface>
  );
}

function Library() {
  const [search, setSearch] = useState('');
  // An empty search matches all names; otherwise upper and lower case matter.
  const shown = exercises.filter((name) => name.includes(search));
  return (
    <View style={{ flex: 1 }}>
      <PVLFilterHeader
        contentCount={shown.length}
        dataList={{ name: 'SearchTextField' }}
        itemLocalText={{}}
        filterSetting={{ name: search }}
        setFilterSettingValue={(_, text) => setSearch(String(text))}
        resetFilterSetting={() => setSearch('')}
      />
      <RecyclingList data={shown} renderItem={({ item }) => <Row name={item} />} />
    </View>
  );
}

/** How far the rows reach below the list's lower edge, without a gap from its upper edge on. */
function rowsAhead(list: Element): number {
  // With a list from 0 to 600 and rows at 0–300, 300–620 and 700–800, the reach stops at 620
  // because of the gap, and the result is 20. Sorting is needed since recycled elements need not
  // stand in the document in the order seen on screen. One pixel of slack absorbs rounding.
  const { top, bottom } = list.getBoundingClientRect();
  const rows = [...list.querySelectorAll('[role=button]')]
    .map((row) => row.getBoundingClientRect())
    .sort((a, b) => a.top - b.top);
  let reach = top;
  for (const row of rows) if (row.top <= reach + 1) reach = Math.max(reach, row.bottom);
  return reach - bottom;
}

test('2,000 rows are recycled, with enough of them ahead to leave no blank area', async () => {
  renderInApp(
    <ModalProvider>
      <Library />
    </ModalProvider>,
  );
  // The space after the 1 keeps "Exercise 10" and the like from matching.
  const row = await screen.findByRole('button', { name: /^Exercise 1 / });
  let list: Element = row;
  // Climbs from the row to the first ancestor with at least 50,000 px of content beyond its
  // height, which is the element that scrolls.
  while (list.scrollHeight < list.clientHeight + 50_000) list = list.parentElement as Element;

  // What a frame moves, from a slow finger to the fastest fling that a phone knows. The rows for a
  // step are there before it is made; whether they come within a frame is for the bench to tell.
  for (const step of [40, 135]) {
    for (let frames = 0; frames < 60; frames += 1) {
      await vi.waitFor(() => expect(rowsAhead(list)).toBeGreaterThanOrEqual(step));
      list.scrollTop += step;
      await nextFrame();
    }
  }
  // 60 steps of 40 and 60 of 135 make 10,500 px; an exact match shows that no step was cut short
  // or shifted.
  expect(list.scrollTop).toBe(60 * (40 + 135));
  expect(list.querySelectorAll('[role=button]').length).toBeLessThan(100);

  // The end moves while the last rows are measured.
  await vi.waitFor(() => {
    // Repeated on each attempt, because the height still changes as rows are measured.
    list.scrollTop = list.scrollHeight;
    screen.getByText('Exercise 2000');
    expect(rowsAhead(list)).toBeGreaterThanOrEqual(-1);
  });
});

test('typing a search renders no row until the member pauses', async () => {
  renderInApp(
    <ModalProvider>
      <Library />
    </ModalProvider>,
  );
  await screen.findByRole('button', { name: /^Exercise 1 / });
  const field = screen.getByRole('textbox', { name: 'Search' });
  // Late renders from the first measuring would otherwise be counted as caused by the typing.
  await waitForRest();

  const drawnBefore = drawnRows;
  // Only these two are replaced, so animation frames keep running for the list.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  // Each wait of 400 ms is shorter than the pause of 500, so no search goes out although 2,000 ms
  // pass in all.
  for (const text of ['E', 'Ex', 'Exe', 'Exer', 'Exercise 1999']) {
    fireEvent.change(field, { target: { value: text } });
    act(() => void vi.advanceTimersByTime(400));
    expect(field).toHaveProperty('value', text);
  }
  expect(drawnRows).toBe(drawnBefore);

  // 400 + 100 ms completes the pause after the last text. Real timers must be back before the
  // queries below start to poll.
  act(() => void vi.advanceTimersByTime(100));
  vi.useRealTimers();
  await screen.findByText('1 result');
  await vi.waitFor(() => expect(screen.getAllByText(/^Exercise/)).toHaveLength(1));
});
