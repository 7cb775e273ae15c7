/*
 * Checks what successive emits of one name return as its listener is replaced, used up and
 * registered anew.
 */
import { expect, test } from 'vitest';
import { EventDispatcher } from './events';

test('only the latest listener is called, once, and it may register the next one', () => {
  const events = new EventDispatcher();
  events.addEventListenerOnce('picked', () => 'replaced');
  events.addEventListenerOnce('picked', (one: number, other: number) => {
    // Survives this emit, because the dispatcher deletes the old entry before running its
    // listener.
    events.addEventListenerOnce('picked', () => 'next');
    return one + other;
  });
  const results = [1, 2, 3].map((value) => events.emit('picked', value, 10));
  expect(results).toEqual([11, 'next', undefined]);
});
