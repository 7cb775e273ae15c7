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
