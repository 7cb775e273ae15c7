/*
 * Drives the queue with saves that settle by hand, so a test decides what is pushed while one is
 * still running.
 */
import { expect, test, vi } from 'vitest';
import { createSaveQueue } from './createSaveQueue';

function openQueue() {
  const saves: ({ state: string } & PromiseWithResolvers<void>)[] = [];
  const queue = createSaveQueue((state: string) => {
    const save = { state, ...Promise.withResolvers<void>() };
    saves.push(save);
    return save.promise;
  });
  // The next save starts some microtasks after the last one settles, so its entry has to be waited
  // for.
  const save = (place: number) => vi.waitUntil(() => saves[place]);
  return { queue, save, sent: () => saves.map(({ state }) => state) };
}

test('changes made during a save go out as one, also after that save has failed', async () => {
  const { queue, save, sent } = openQueue();
  // 'a' is sent at once. 'ab' is replaced by 'abc' before that save ends, and all three pushes
  // share one promise.
  const pushes = ['a', 'ab', 'abc'].map(queue.push);
  expect(sent()).toEqual(['a']);
  (await save(0)).reject(new Error('offline'));
  (await save(1)).resolve();
  await Promise.all(pushes);
  await queue.flush();
  expect(sent()).toEqual(['a', 'abc']);
});

test('a state whose save failed is sent again by flush, unless it was discarded', async () => {
  const { queue, save, sent } = openQueue();
  const first = queue.push('a');
  (await save(0)).reject('refused');
  await expect(first).rejects.toBe('refused');
  const second = queue.flush();
  // Discarding drops 'ab' during the second save, whose failure then rejects nothing.
  void queue.push('ab');
  const discarded = queue.discard();
  (await save(1)).reject('refused');
  await Promise.all([second, discarded, queue.flush()]);
  expect(sent()).toEqual(['a', 'a']);
});
