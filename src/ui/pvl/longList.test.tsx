import { FlashList } from '@shopify/flash-list';
import { screen } from '@testing-library/react';
import { useState } from 'react';
import { View } from 'react-native';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { renderInApp } from '../../../test/renderInApp';
import { PVLEmptyListView } from './PVLEmptyListView';
import { PVLFilterHeader } from './PVLFilterHeader';
import { PVLLabel } from './PVLLabel';
import { PVLTouchableSurface } from './PVLTouchableSurface';

const exercises = Array.from({ length: 2000 }, (_, index) => `Exercise ${index + 1}`);
const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));
let drawnRows = 0;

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
        ListEmptyComponent={
          <PVLEmptyListView title="No exercise" resetFilter={() => setSearch('')} />
        }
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

  // From a slow finger to a hard fling of some 20,000 units a second.
  for (const step of [40, 150, 330]) {
    let blanks = 0;
    for (let frames = 0; frames < 40; frames += 1) {
      list.scrollTop += step;
      await nextFrame();
      blanks += countBlanks(list);
    }
    expect(blanks).toBe(0);
  }
  expect(list.scrollTop).toBeGreaterThan(15_000);
});

test('typing a search draws no row until the member pauses', async () => {
  renderInApp(<Library />);
  await screen.findByRole('button', { name: /^Exercise 1 / });
  await new Promise((resolve) => setTimeout(resolve, 300));
  const field = screen.getByRole('textbox', { name: 'Search' });
  drawnRows = 0;
  await userEvent.type(field, 'cise 1999');
  expect(drawnRows).toBe(0);
  await screen.findByText('1 result');

  await userEvent.type(field, '9');
  await userEvent.click(await screen.findByRole('button', { name: 'Reset my filters' }));
  await screen.findByRole('button', { name: /^Exercise 1 / });
  expect(field).toHaveProperty('value', '');
});
