/*
 * Renders small pieces of the kit in a browser and checks what the page then shows: a rotation,
 * the reach of a click, a measured width and a position. The pieces share no state, and values
 * that settle late are polled.
 */
import { renderInApp } from '@test/renderInApp';
import { screen } from '@testing-library/react';
import { Animated } from 'react-native';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { PVLButtonRound } from './buttons/PVLButtonRound';
import { PVLEmptyListView } from './lists/PVLEmptyListView';
import { PVLPaginationAnimated } from './lists/PVLPagination';
import { AnimationSpin } from './progress/AnimationSpin';
import { PVLLabel } from './text/PVLLabel';

test('a turning mark stands upright as soon as it stops', async () => {
  const mark = (isActive: boolean) => (
    <AnimationSpin isActive={isActive}>
      <PVLLabel>mark</PVLLabel>
    </AnimationSpin>
  );
  const view = renderInApp(mark(true));
  const box = (await screen.findByText('mark')).parentElement;
  // Without a box or a rotation this gives undefined, which becomes NaN below and fails the
  // comparison, so the poll simply goes on.
  const turn = () => /rotate\((.+)deg\)/.exec(box?.style.transform ?? '')?.[1];
  // Waiting for a clear turn first keeps the later 0 from being the angle at which the mark
  // started.
  await expect.poll(() => Number(turn())).toBeGreaterThan(20);
  view.rerender(mark(false));
  await expect.poll(turn).toBe('0');
});

test('a round button says what it does and is met by a finger just beside it', async () => {
  const close = vi.fn();
  renderInApp(<PVLButtonRound onPress={close} style={{ margin: 20 }} />);
  const button = await screen.findByRole('button', { name: 'Close' });
  // x: -1 lies one pixel outside the button's left edge, and force skips the checks that come
  // before an ordinary click.
  await userEvent.click(button, { position: { x: -1, y: 20 }, force: true });
  expect(close).toHaveBeenCalledOnce();
});

test('the light of a single step fills its track, whatever room the caller leaves beside it', async () => {
  renderInApp(
    <PVLPaginationAnimated
      animationValue={new Animated.Value(0)}
      total={1}
      style={{ width: 300, paddingHorizontal: 20 }}
    />,
  );
  const light = () => document.querySelector<HTMLElement>('[style*="left: 0px"]');
  // The track is 300 wide less 20 of padding on either side, and a single step takes all 260.
  await expect.poll(() => light()?.offsetWidth).toBe(260);
});

test('an empty list keeps no room for texts that it does not have', async () => {
  const { rerender } = renderInApp(<PVLEmptyListView resetFilter={() => {}} />);
  const top = (element: Element) => element.getBoundingClientRect().top;
  const topWithoutTitle = top(await screen.findByRole('button'));
  rerender(<PVLEmptyListView title="No class" resetFilter={() => {}} />);
  // The heading must begin exactly where the button stood without a title.
  expect(top(screen.getByRole('heading'))).toBe(topWithoutTitle);
});
