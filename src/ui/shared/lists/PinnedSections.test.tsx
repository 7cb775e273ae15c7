/*
 * Scrolls two sections of unequal title height in a browser layout and compares the edges of their
 * titles with the top of the list.
 */
import { renderInApp } from '@test/renderInApp';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { View } from 'react-native';
import { expect, test } from 'vitest';
import { PinnedSections } from './PinnedSections';

const section = (key: string, titleHeight: number) => ({
  key,
  title: <View testID={key} style={{ height: titleHeight }} />,
  content: <View style={{ height: 1000 }} />,
});

test('a pinned title leaves as the next one comes, also when it is higher', async () => {
  renderInApp(
    <PinnedSections
      testID="list"
      header={<View style={{ height: 50 }} />}
      sections={[section('long', 90), section('short', 30)]}
    />,
  );
  const edges = (name: string) => screen.getByTestId(name).getBoundingClientRect();
  const scrollTo = (top: number) => {
    screen.getByTestId('list').scrollTop = top;
    fireEvent.scroll(screen.getByTestId('list'));
  };

  scrollTo(500);
  await waitFor(() => expect(edges('long').top).toBe(edges('list').top));
  // The first section ends at 50 + 90 + 1000 = 1140, so at 1100 the second title stands 40 below
  // the list's top. The first, 90 high, is held by the end of its box and reaches from -50 to 40.
  scrollTo(1100);
  await waitFor(() => expect(edges('short').top).toBe(edges('list').top + 40));
  expect(edges('long').bottom).toBe(edges('short').top);
  scrollTo(1300);
  await waitFor(() => expect(edges('short').top).toBe(edges('list').top));
  expect(edges('long').bottom).toBeLessThanOrEqual(edges('list').top);
});
