import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useSyncExternalStore } from 'react';
import { followOpening } from '@/app/loading/followFocus';
import { useAction } from '@/app/loading/useAction';
import type { Load } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session/session';
import { getSlotOwner, type StoreSlot } from './storeSlot';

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
