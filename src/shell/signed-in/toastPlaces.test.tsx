/*
 * Follows a single toast through several screens and measures where it stands after each move. One
 * measuring function serves both checks, and each check waits, since the toast may move only after
 * the screen has changed.
 */
import { clubIdOf } from '@demo/data/clubs';
import { idOf } from '@demo/kit/ids';
import { openSignedIn } from '@test/renderSignedIn';
import { act, screen, waitFor } from '@testing-library/react';
import { expect, onTestFinished, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { openRoute } from '@/app/navigation/openRoute';
import { clearToasts, showToast } from '@/ui/shared/toast/toast';

const id = (kind: string, key: string) => idOf(kind, clubIdOf.harbourLane, key);
const product = { shopProductId: id('shopProduct', 'shirt') };

test('a toast stands above the button at a screen’s foot, or else at its usual place', async () => {
  await openSignedIn();
  onTestFinished(clearToasts);
  // The long duration is there to keep this one toast up for the whole walk.
  act(() => void showToast('Saved', { duration: 600_000 }));
  const toast = await screen.findByText('Saved');
  // Without a parent the result is NaN, on which both comparisons fail.
  const bottom = () => toast.parentElement?.getBoundingClientRect().bottom ?? Number.NaN;
  const expectAbove = async (name: string) => {
    const button = await screen.findByRole('button', { name });
    await waitFor(() => expect(bottom()).toBeLessThan(button.getBoundingClientRect().top));
  };
  // In a window 800 high the bottom edge belongs at 700, with less than half a pixel of tolerance.
  const expectUsualPlace = () => waitFor(() => expect(bottom()).toBeCloseTo(innerHeight - 100, 0));

  await expectUsualPlace();
  await act(async () => openRoute('WorkoutDetailScreen', { workoutId: id('workout', 'fullBody') }));
  await expectAbove('Start');
  // With initial set to false, the shop navigator's first screen lies beneath the product.
  await act(async () =>
    openRoute('ShopGate', { screen: 'ShopProductScreen', params: product, initial: false }),
  );
  await expectAbove('Add to cart');
  await act(async () => openRoute('PlanningScreen'));
  await expectUsualPlace();

  await userEvent.click(await screen.findByText('Club'));
  await expectAbove('Apply');
  await userEvent.click(screen.getByRole('button', { name: 'Apply' }));
  await expectUsualPlace();
});
