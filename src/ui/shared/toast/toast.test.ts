/*
 * Checks the toast state without rendering it, by moving a fake clock and reading the messages
 * that are up. It covers when a caller's promise settles, and how repeated, crowded and delayed
 * messages share the list.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { getToastState, hideToast, showToast } from './toast';

beforeEach(() => void vi.useFakeTimers());
afterEach(async () => {
  // The state outlives a test, so the remaining timers run out here and empty it for the next one.
  await vi.runAllTimersAsync();
  vi.useRealTimers();
});

const messages = () => getToastState().toasts.map(({ message }) => message);

test('a toast is over for its caller when its time has passed, also when tapped away', async () => {
  const settled = vi.fn();
  void showToast('Saved', { duration: 10_000 }).then(settled);
  expect(messages()).toEqual(['Saved']);

  void hideToast(getToastState().toasts[0]);
  // The fade has long removed the toast, yet the promise still counts the full 10,000.
  await vi.advanceTimersByTimeAsync(9999);
  expect(messages()).toEqual([]);
  expect(settled).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  expect(settled).toHaveBeenCalledOnce();
});

test('a message said again starts anew in place of standing there twice', async () => {
  void showToast('No network', { duration: 1000 });
  void showToast('Saved', { duration: 5000 });
  await vi.advanceTimersByTimeAsync(900);
  void showToast('No network', { duration: 1000 });
  expect(messages()).toEqual(['Saved', 'No network']);
  // At 1800 the first run has ended too, but it hides by its own id and leaves the second toast
  // standing.
  await vi.advanceTimersByTimeAsync(900);
  expect(messages()).toEqual(['Saved', 'No network']);
});

test('a burst of messages leaves the newest ones, a delayed one comes later', async () => {
  void showToast('later', { delay: 500 });
  for (const message of ['1', '2', '3', '4']) void showToast(message);
  expect(messages()).toEqual(['2', '3', '4']);
  await vi.advanceTimersByTimeAsync(500);
  expect(messages()).toEqual(['3', '4', 'later']);
});
