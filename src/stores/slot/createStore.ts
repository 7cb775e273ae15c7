import { useState } from 'react';
import { createProvider, type Provided } from './createProvider';
import type { StoreSlot } from './storeSlot';
import { type StoreOptions, useStoreSlot } from './useStoreSlot';

/** A store of one slot. Its operations never change, so only `useSlotValue(slot)` renders again. */
export function createStore<T, Api>(
  options: StoreOptions<T>,
  expose: (slot: StoreSlot<T>) => Api,
): Provided<Api & { slot: StoreSlot<T> }> {
  return createProvider(function useStore() {
    const slot = useStoreSlot(options);
    return useState(() => ({ ...expose(slot), slot }))[0];
  });
}
