/*
 * Shows toasts through `showToast` and checks where they appear, in the host that comes with
 * `renderInApp` or in one mounted later inside an overlay.
 */
import { renderInApp } from '@test/renderInApp';
import { act, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { ToastHost } from './ToastHost';
import { showToast } from './toast';

/** Longer than a test may take. */
const lasting = { duration: 600_000 };

test('a toast is announced, stands 100 above the bottom and goes on a tap', async () => {
  renderInApp(null);
  const region = await screen.findByRole('status');
  act(() => void showToast('Your class is booked.', lasting));
  const message = await screen.findByText('Your class is booked.');
  expect(region.contains(message)).toBe(true);
  const bubble = message.parentElement as HTMLElement;
  // Waits until the bubble has come to its place; rounding allows for fractions of a pixel.
  await waitFor(() =>
    expect(Math.round(bubble.getBoundingClientRect().bottom)).toBe(innerHeight - 100),
  );
  await userEvent.click(message);
  await waitFor(() => expect(screen.queryByText('Your class is booked.')).toBeNull());
});

test('an overlay with a place for toasts of its own takes them over', async () => {
  const { rerender } = renderInApp(null);
  // The app's own host has to be there first, so that the overlay's is the later one.
  await screen.findByRole('status');
  rerender(
    <div data-testid="overlay">
      <ToastHost />
    </div>,
  );
  act(() => void showToast('Saved', lasting));
  // `findByText` fails on two matches, so this also proves that the app's host doesn't show the
  // toast as well.
  const message = await screen.findByText('Saved');
  expect(screen.getByTestId('overlay').contains(message)).toBe(true);
});
