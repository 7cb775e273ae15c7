/*
 * Plays an app whose login throws while rendering, with the restart replaced by a spy. Since the
 * spy restarts nothing, the tests do it by hand: they unmount the app and render it anew. The
 * record of earlier restarts lies in storage and so outlives each mount.
 */
import { renderInApp } from '@test/renderInApp';
import { screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { initStorageManager } from '@/app/StorageManager';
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
  // The spy is shared by both tests, so its count goes back to zero before each.
  vi.mocked(restartApp).mockClear();
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

test('an app that fails at each start restarts itself three times, then leaves it to the member', async () => {
  // The date stands still from here, so slow renders cannot push the restarts out of that minute.
  vi.setSystemTime(Date.now()); // Only restarts within a minute count.
  for (const restarts of [1, 2, 3]) {
    const { unmount } = renderInApp(<App />);
    await waitFor(() => expect(restartApp).toHaveBeenCalledTimes(restarts));
    unmount();
  }
  // The fourth start follows three recent restarts and shows the button instead; the fourth
  // restart comes from the member's press.
  renderInApp(<App />);
  const next = await screen.findByRole('button', { name: 'Continue' });
  expect(restartApp).toHaveBeenCalledTimes(3);
  await userEvent.click(next);
  await waitFor(() => expect(restartApp).toHaveBeenCalledTimes(4));
});

test('whoever comes back to the crash at once can sign out', async () => {
  vi.setSystemTime(Date.now());
  const storage = initStorageManager();
  await storage.setLoginUserToken('of a member');
  await storage.setLastMainClubLogin({ id: 'fails' });
  // Three restarts at this moment are recorded beforehand, so the first render already shows the
  // button.
  localStorage.setItem('vl-crash-restarts', [1, 2, 3].map(() => Date.now()).join());

  const { unmount } = renderInApp(<App />);
  await userEvent.click(await screen.findByRole('button', { name: 'Continue' }));
  await waitFor(() => expect(restartApp).toHaveBeenCalledOnce());
  unmount();

  // Crashing again right after Continue brings up the way to sign out, which removes the stored
  // token and club and restarts as well.
  renderInApp(<App />);
  await userEvent.click(await screen.findByRole('button', { name: 'Log out' }));
  await waitFor(() => expect(restartApp).toHaveBeenCalledTimes(2));
  expect(await storage.getLoginUserToken()).toBeNull();
  expect(await storage.getLastMainClubLogin()).toBeNull();
});
