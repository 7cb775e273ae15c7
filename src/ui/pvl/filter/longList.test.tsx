import { FlashList } from '@shopify/flash-list';
import { renderInApp } from '@test/renderInApp';
import { fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { View } from 'react-native';
import { expect, test } from 'vitest';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLTouchableSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { PVLFilterHeader } from './PVLFilterHeader';

const exercises = Array.from({ length: 2000 }, (_, index) => `Exercise ${index + 1}`);
const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));
let drawnRows = 0;

/** Rows are still being measured for some frames after the first ones are there. */
async function waitForRest() {
  for (let still = 0, drawn = drawnRows; still < 10; still += 1) {
    await nextFrame();
    if (drawn !== drawnRows) still = 0;
    drawn = drawnRows;
  }
}

function Row({ name }: { name: string }) {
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
      <FlashList
        data={shown}
        keyExtractor={(name) => name}
        // Other filters show other rows: the list starts from its top again.
        maintainVisibleContentPosition={{ disabled: true }}
        renderItem={({ item }) => <Row name={item} />}
      />
    </View>
  );
}

/** What a member sees at some heights of the list, right before the page is painted. */
function countBlanks(list: Element): number {
  const { top, bottom } = list.getBoundingClientRect();
  let blanks = 0;
  for (let y = top + 20; y < bottom; y += 60) {
    if (!document.elementFromPoint(60, y)?.closest('[role=button]')) blanks += 1;
  }
  return blanks;
}

test('2,000 rows scroll without a blank area', async () => {
  renderInApp(<Library />);
  const row = await screen.findByRole('button', { name: /^Exercise 1 / });
  let list: Element = row;
  while (list.scrollHeight < list.clientHeight + 50_000) list = list.parentElement as Element;

  // From a slow finger to the fastest fling that a phone knows, 8,000 units a second.
  for (const step of [40, 135]) {
    let blanks = 0;
    for (let frames = 0; frames < 60; frames += 1) {
      list.scrollTop += step;
      await nextFrame();
      blanks += countBlanks(list);
    }
    expect(blanks).toBe(0);
  }
  expect(list.scrollTop).toBe(60 * (40 + 135));

  list.scrollTop = list.scrollHeight;
  await waitForRest();
  list.scrollTop = list.scrollHeight;
  await screen.findByRole('button', { name: /^Exercise 2000 / });
  expect(countBlanks(list)).toBe(0);
});

test('typing a search draws no row until the member pauses', async () => {
  renderInApp(<Library />);
  await screen.findByRole('button', { name: /^Exercise 1 / });
  const field = screen.getByRole('textbox', { name: 'Search' });
  await waitForRest();

  const drawnBefore = drawnRows;
  for (const text of ['E', 'Ex', 'Exe', 'Exer', 'Exercise 1999']) {
    fireEvent.change(field, { target: { value: text } });
    await nextFrame();
    expect(field).toHaveProperty('value', text);
  }
  expect(drawnRows).toBe(drawnBefore);
  await screen.findByText('1 result');
  expect(screen.getAllByRole('button', { name: /^Exercise/ })).toHaveLength(1);
});
