import { useEffect, useState } from 'react';
import { useContextSession } from '@/app/session/session';
import { createStoreSlot, getSlotOwner, type StoreSlot, type StoreSlotOptions } from './storeSlot';

export type StoreOptions<T> = StoreSlotOptions<T> & {
  /** Loads at mount and for each new owner, before anybody asks. True unless given. */
  preload?: boolean;
};

/** A slot that lives as long as its provider. */
export function useStoreSlot<T>(options: StoreOptions<T>): StoreSlot<T> {
  const [slot] = useState(() => createStoreSlot(options));
  const owner = getSlotOwner(useContextSession(), options.dependsOn);
  const { preload = true } = options;

  useEffect(() => {
    slot.followSession();
    if (owner !== null && preload) slot.read()[0].catch(() => {});
  }, [slot, owner, preload]);

  useEffect(() => () => slot.clear(), [slot]);

  return slot;
}
