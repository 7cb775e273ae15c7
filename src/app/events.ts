import { useSyncExternalStore } from 'react';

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

export type Subscription = { remove(): void };

type ListenerList<News> = {
  add(listener: (news: News) => void): Subscription;
  call(news: News): void;
  isEmpty(): boolean;
};

/** Functions to be called in the order in which they came. The same one may be added twice. */
export function createListenerList<News>(): ListenerList<News> {
  const listeners = new Map<symbol, (news: News) => void>();
  return {
    add(listener) {
      const key = Symbol();
      listeners.set(key, listener);
      return { remove: () => void listeners.delete(key) };
    },
    call(news) {
      for (const listener of [...listeners.values()]) listener(news);
    },
    isEmpty: () => listeners.size === 0,
  };
}

type Callback = (...values: never[]) => unknown;

/** Carries the result of a modal screen back to its opener, who passes the event's name along. */
export class EventDispatcher {
  private readonly eventMap = new Map<string, Callback | undefined>();

  /** Replaces an earlier listener of that name, which is then never called. */
  addEventListenerOnce(name: string, callback?: Callback): void {
    this.eventMap.set(name, callback);
  }

  /** Returns what the listener returns. */
  emit(name: string, ...values: unknown[]): unknown {
    const callback = this.eventMap.get(name);
    this.eventMap.delete(name);
    return callback?.(...(values as never[]));
  }
}

const dispatcher = new EventDispatcher();

export const initEventDispatcher = (): EventDispatcher => dispatcher;
