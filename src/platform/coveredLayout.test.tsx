import { render, screen, waitFor } from '@testing-library/react';
import { View } from 'react-native';
import { expect, test } from 'vitest';

test('a view that another screen covers keeps the size that it has reported', async () => {
  const sizes: Record<string, number[]> = { covered: [], beside: [] };
  render(
    Object.keys(sizes).map((name) => (
      <View
        key={name}
        testID={name}
        style={{ height: 40 }}
        onLayout={({ nativeEvent }) => sizes[name].push(nativeEvent.layout.height)}
      />
    )),
  );
  const { style } = screen.getByTestId('covered');
  const resize = async (display: string, height: number) => {
    style.display = display;
    screen.getByTestId('beside').style.height = `${height}px`;
    // Both are reported in one go.
    await waitFor(() => expect(sizes.beside.at(-1)).toBe(height));
  };
  await resize('flex', 41);
  await resize('none', 42);
  expect(sizes.covered.every((height) => height === 40)).toBe(true);
  await resize('flex', 43);
  expect(sizes.covered.at(-1)).toBe(40);
});
