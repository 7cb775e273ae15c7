/*
 * Checks the loading wrapper in a real browser layout: that it blocks presses while loading, lets
 * them through afterwards, and does not grow with a long child.
 */
import { renderInApp } from '@test/renderInApp';
import { screen, waitFor } from '@testing-library/react';
import { Pressable, ScrollView, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { PVLLoaderWrapper } from './PVLProgress';

test('content that loads shows so and takes no presses until it is there', async () => {
  const onPress = vi.fn();
  const list = (isLoading?: boolean) => (
    <PVLLoaderWrapper isLoading={isLoading}>
      <Pressable onPress={onPress}>
        <PVLLabel>Yoga</PVLLabel>
      </Pressable>
    </PVLLoaderWrapper>
  );
  // Without `isLoading` the wrapper counts as loading, which the first expectations rely on.
  const { rerender } = renderInApp(list());
  const { left, top } = (await screen.findByText('Yoga')).getBoundingClientRect();
  // Clicks a point of the page and not the row itself, so that whatever lies on top there receives
  // the press, as it would from a finger.
  const pressRow = () => userEvent.click(document.body, { position: { x: left + 2, y: top + 2 } });

  expect(screen.queryByRole('progressbar')).not.toBeNull();
  await pressRow();
  expect(onPress).not.toHaveBeenCalled();

  rerender(list(false));
  // Waits, since the indicator need not vanish in the same step as the prop changes.
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  await pressRow();
  expect(onPress).toHaveBeenCalledOnce();

  rerender(list(true));
  await screen.findByRole('progressbar');
});

test('a long list scrolls within it', async () => {
  renderInApp(
    <View style={{ height: 300 }}>
      <PVLLoaderWrapper isLoading={false}>
        <ScrollView testID="list">
          <View style={{ height: 3000 }} />
        </ScrollView>
      </PVLLoaderWrapper>
    </View>,
  );
  // The list must take the 300 of its parent and not the 3000 of its content, or it would have
  // nothing to scroll.
  expect((await screen.findByTestId('list')).clientHeight).toBe(300);
});
