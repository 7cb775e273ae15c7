import { useEffect, useState } from 'react';
import { useContextSession } from '@/app/session/session';
import { createStoreSlot, getSlotOwner, type StoreSlot, type StoreSlotOptions } from './storeSlot';

/** A slot that lives as long as its provider and is filled before anybody asks for its value. */
export function useStoreSlot<T>(
  options: StoreSlotOptions<T> & { preload?: boolean },
): StoreSlot<T> {
  const [slot] = useState(() => createStoreSlot(options));
  const owner = getSlotOwner(useContextSession(), options.dependsOn);
  const { preload = true } = options;

  useEffect(() => {
    if (owner === null) slot.clear();
    else if (preload) slot.read()[0].catch(() => {});
  }, [slot, owner, preload]);

  useEffect(() => () => slot.clear(), [slot]);

  return slot;
}
