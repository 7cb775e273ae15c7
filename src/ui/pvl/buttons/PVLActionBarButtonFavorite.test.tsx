/*
 * Tests the favourite button in a real browser against two fake server calls that the test answers
 * by hand. Each test renders it through renderHeart, presses it if needed, and then settles the
 * response to see what the member is told.
 */
import { expectToast } from '@test/expectToast';
import { renderInApp } from '@test/renderInApp';
import { screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { PVLActionBarButtonFavorite } from './PVLActionBarButtonFavorite';

/**
 * Finding the heart also waits for its state: heart() resolves once it is no longer busy.
 */
const heart = (isBusy = false) => screen.findByRole('button', { name: 'Favorite', busy: isBusy });

/** The heart of a class, and the response to its next change, which waits for the test. */
function renderHeart(favorites?: string[]) {
  // Settled from outside, so that the time between press and answer can be examined.
  const response = Promise.withResolvers<unknown>();
  const store = {
    addFavorite: vi.fn(() => response.promise),
    deleteFavorite: vi.fn(() => response.promise),
  };
  const draw = (known?: string[]) => (
    <PVLActionBarButtonFavorite itemId="yoga" favorites={known} {...store} />
  );
  const { rerender } = renderInApp(draw(favorites));
  return { response, store, show: (known: string[]) => rerender(draw(known)) };
}

test('a heart that could not be read first follows the favourites as soon as they are known', async () => {
  const { show } = renderHeart();
  await heart(true);
  // The new list reaches the same mounted button, not a fresh one.
  show(['boxing', 'yoga']);
  expect((await heart()).ariaPressed).toBe('true');
});

test.each([
  { favorites: ['boxing'], sent: 'addFavorite', text: 'Added to favorites' },
  { favorites: ['yoga'], sent: 'deleteFavorite', text: 'Removed from favourites' },
] as const)('$text: said only once the server has accepted it', async (row) => {
  const { response, store } = renderHeart([...row.favorites]);
  await userEvent.click(await heart());
  await heart(true);
  expect(store[row.sent]).toHaveBeenCalledExactlyOnceWith('yoga');
  // The response is still pending here, so a toast would be premature.
  expect(screen.queryByText(row.text)).toBeNull();
  response.resolve({});
  await expectToast(row.text);
});

test('a refused change is told, and the heart can be pressed again', async () => {
  const { response } = renderHeart(['yoga']);
  await userEvent.click(await heart());
  response.reject(new Error('refused'));
  await expectToast('Error editing favorites');
  // The list given still holds yoga, so the heart remains pressed.
  expect((await heart()).ariaPressed).toBe('true');
});
