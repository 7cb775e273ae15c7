import { renderInApp } from '@test/renderInApp';
import { screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { restartApp } from '@/platform/restart';
import { App } from '@/shell/App';

// The login asks for it, and no screen that follows a crash does.
vi.mock('@/platform/reduceMotion', () => ({
  followReduceMotion() {
    throw new Error('The login cannot be rendered');
  },
}));
vi.mock('@/platform/restart', () => ({ restartApp: vi.fn() }));

beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

test('an app that fails at each start restarts itself three times, then leaves it to the member', async () => {
  vi.setSystemTime(Date.now()); // Only restarts within a minute count.
  for (const restarts of [1, 2, 3]) {
    const { unmount } = renderInApp(<App />);
    await waitFor(() => expect(restartApp).toHaveBeenCalledTimes(restarts));
    unmount();
  }
  renderInApp(<App />);
  const next = await screen.findByRole('button', { name: 'Continue' });
  expect(restartApp).toHaveBeenCalledTimes(3);
  await userEvent.click(next);
  expect(restartApp).toHaveBeenCalledTimes(4);
});
