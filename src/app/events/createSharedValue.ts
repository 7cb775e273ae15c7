import { useSyncExternalStore } from 'react';
import { createListenerList } from './createListenerList';

/** A value that lives outside of the screens, for them to follow. */
export function createSharedValue<T>(initial: T) {
  const listeners = createListenerList<void>();
  let value = initial;
  const get = (): T => value;
  const subscribe = (listener: () => void) => listeners.add(listener).remove;
  return {
    get,
    set(next: T): void {
      value = next;
      listeners.call();
    },
    /** Calls `listener` after each change. Returns an unsubscribe function. */
    subscribe,
    useValue: (): T => useSyncExternalStore(subscribe, get, get),
  };
}
