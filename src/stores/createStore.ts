import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState, useSyncExternalStore } from 'react';
import { createProvider, type Provided } from '@/app/contexts';
import { followOpening } from '@/app/loading/followFocus';
import { useAction } from '@/app/loading/useAction';
import type { Load } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session';
import { createStoreSlot, getSlotOwner, type StoreSlot, type StoreSlotOptions } from './storeSlot';

/**
 * A store of one slot: its provider, the hook for its operations, which never change, and the hook
 * for its value, which renders again with every new one.
 */
export function createStore<T, Api>(
  options: StoreOptions<T>,
  expose: (slot: StoreSlot<T>) => Api,
): [...Provided<Api & { slot: StoreSlot<T> }>, useValue: () => Load<T>] {
  const [Provider, useStore] = createProvider(function useOwnStore() {
    const slot = useStoreSlot(options);
    return useState(() => ({ ...expose(slot), slot }))[0];
  });
  return [Provider, useStore, () => useSlotValue(useStore().slot)];
}

type StoreOptions<T> = StoreSlotOptions<T> & {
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

const ignore = () => {};

/**
 * A store's value, current after every change made anywhere in the app. A held value is there in
 * the first render, and a stale one is loaded again at mount and whenever the screen is opened.
 */
export function useSlotValue<T>(slot: StoreSlot<T>): Load<T> {
  const state = useSyncExternalStore(slot.subscribe, slot.getState);
  const owner = getSlotOwner(useContextSession(), slot.dependsOn);
  const screen = use(NavigationContext);
  const [reload, isReloading] = useAction(() => slot.read(true), ignore);

  useEffect(() => {
    if (owner !== null) return followOpening(screen, () => slot.read()[0].catch(ignore));
  }, [slot, owner, screen]);

  return { ...state, isReloading, reload };
}
