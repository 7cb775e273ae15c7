import { renderInApp } from '@test/renderInApp';
import { screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { PVLActionBarButtonFavorite } from './PVLActionBarButtonFavorite';

/** A store of favourites whose responses wait until the test releases them. */
function createStore() {
  const reading = { cancel: vi.fn() };
  const reads: PromiseWithResolvers<string[]>[] = [];
  const changes: PromiseWithResolvers<unknown>[] = [];
  const change = (_: string) => {
    changes.push(Promise.withResolvers());
    return [changes.at(-1)?.promise as Promise<unknown>, {}] as const;
  };
  return {
    reading,
    reads,
    changes,
    getFavorites: () => {
      reads.push(Promise.withResolvers());
      return [reads.at(-1)?.promise as Promise<string[]>, reading] as const;
    },
    addFavorite: vi.fn(change),
    deleteFavorite: vi.fn(change),
  };
}

const heart = () => screen.findByRole('button', { name: 'Favorite', busy: false });

test('a class becomes a favourite, which is said only once the server has accepted it', async () => {
  const store = createStore();
  renderInApp(<PVLActionBarButtonFavorite itemId="yoga" {...store} />);
  await screen.findByRole('button', { name: 'Favorite', busy: true });
  store.reads[0]?.resolve(['boxing']);

  await userEvent.click(await heart());
  expect(store.addFavorite).toHaveBeenCalledExactlyOnceWith('yoga');
  expect(screen.queryByText('Added to favorites')).toBeNull();

  store.changes[0]?.resolve({});
  await screen.findByText('Added to favorites');
  store.reads[1]?.resolve(['boxing', 'yoga']);
  expect((await heart()).ariaPressed).toBe('true');
  await userEvent.click(await heart());
  expect(store.deleteFavorite).toHaveBeenCalledExactlyOnceWith('yoga');
});

test.each([
  { answer: 'refused', isAccepted: false, said: 'Error editing favorites', next: 'deleteFavorite' },
  { answer: 'accepted', isAccepted: true, said: 'Removed from favourites', next: 'addFavorite' },
] as const)(
  'after a change that is $answer the last known state comes back when the favourites cannot be read',
  async ({ isAccepted, said, next }) => {
    const store = createStore();
    renderInApp(<PVLActionBarButtonFavorite itemId="yoga" {...store} />);
    await screen.findByRole('button');
    store.reads[0]?.resolve(['yoga']);
    await userEvent.click(await heart());

    if (isAccepted) store.changes[0]?.resolve({});
    else store.changes[0]?.reject(new Error('refused'));
    await screen.findByText(said);
    store.reads[1]?.reject(new Error('no network'));

    store.addFavorite.mockClear();
    store.deleteFavorite.mockClear();
    await userEvent.click(await heart());
    expect(store[next]).toHaveBeenCalledOnce();
  },
);

test('a screen that closes gives up its reading', async () => {
  const store = createStore();
  const { unmount } = renderInApp(<PVLActionBarButtonFavorite itemId="yoga" {...store} />);
  await screen.findByRole('button');
  unmount();
  expect(store.reading.cancel).toHaveBeenCalledOnce();
});
