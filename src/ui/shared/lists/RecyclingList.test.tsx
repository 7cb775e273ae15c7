/*
 * Checks that a list keeps its scroll position and its full height while its screen is hidden and
 * shown again, with one column and with two.
 */
import { renderInApp } from '@test/renderInApp';
import { screen, waitFor } from '@testing-library/react';
import { Text, View } from 'react-native';
import { expect, test } from 'vitest';
import { RecyclingList } from './RecyclingList';

const nextFrame = () => new Promise(requestAnimationFrame);

// Both cases make 24 lines of 100, thus 2400 in height. In a screen of 600 the end is reached at
// 1800, where the last row must be rendered.
test.each([
  ['one column', 1, 24],
  ['two columns', 2, 48],
])(
  'a list of %s is still scrolled after another screen has covered it',
  async (_, numColumns, count) => {
    renderInApp(
      <View testID="screen" style={{ height: 600 }}>
        <RecyclingList
          testID="list"
          data={Array.from({ length: count }, (_row, place) => `Row ${place}`)}
          numColumns={numColumns}
          renderItem={({ item }) => <Text style={{ height: 100 }}>{item}</Text>}
        />
      </View>,
    );
    const list = screen.getByTestId('list');
    await waitFor(() => expect(list.scrollHeight).toBe(2400));
    list.scrollTop = 1800;
    await screen.findByText(`Row ${count - 1}`);

    // As the navigators hide a covered screen.
    const cover = screen.getByTestId('screen');
    // The frames after each change give the list time to react to its lost size, and then to the
    // regained one.
    for (const display of ['none', 'flex']) {
      cover.style.display = display;
      for (let frame = 0; frame < 10; frame++) await nextFrame();
    }
    await waitFor(() => expect([list.scrollTop, list.scrollHeight]).toEqual([1800, 2400]));
  },
);
