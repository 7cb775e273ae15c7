import { screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { renderInApp } from '../../../test/renderInApp';
import { AnimationSpin } from './AnimationSpin';
import { PVLButtonRound } from './PVLButtonRound';
import { PVLLabel } from './PVLLabel';

test('a turning mark stands upright as soon as it stops', async () => {
  const mark = (isActive: boolean) => (
    <AnimationSpin isActive={isActive}>
      <PVLLabel>mark</PVLLabel>
    </AnimationSpin>
  );
  const view = renderInApp(mark(true));
  const box = (await screen.findByText('mark')).parentElement;
  const turn = () => /rotate\((.+)deg\)/.exec(box?.style.transform ?? '')?.[1];
  await expect.poll(() => Number(turn())).toBeGreaterThan(20);
  view.rerender(mark(false));
  await expect.poll(turn).toBe('0');
});

test('a round button says what it does and is met by a finger just beside it', async () => {
  const close = vi.fn();
  renderInApp(<PVLButtonRound onPress={close} style={{ margin: 20 }} />);
  const button = await screen.findByRole('button', { name: 'Close' });
  await userEvent.click(button, { position: { x: -1, y: 20 }, force: true });
  expect(close).toHaveBeenCalledOnce();
});
