import { type Pending, promiseOf } from './pending';

export type SaveQueue<T> = {
  /** Resolves when this state or a newer one is saved, and rejects when the newest one failed. */
  push(state: T): Promise<void>;
  /** Waits for the running save, and sends a state whose save failed once more. */
  flush(): Promise<void>;
  /** Forgets what is not sent yet, and resolves when no save is running any more. */
  discard(): Promise<void>;
};

/** Saves on every change: one save at a time, the newest state next, and none is ever aborted. */
export function createSaveQueue<T>(save: (state: T) => Pending<unknown>): SaveQueue<T> {
  let unsaved: { state: T } | null = null;
  let running: Promise<void> | null = null;

  async function drain(): Promise<void> {
    while (unsaved) {
      const sent = unsaved;
      try {
        await new Promise((resolve) => resolve(promiseOf(save(sent.state))));
        if (unsaved === sent) unsaved = null;
      } catch (error) {
        if (unsaved !== sent) continue;
        running = null;
        throw error;
      }
    }
    running = null;
  }

  function flush(): Promise<void> {
    if (unsaved) running ??= drain();
    return running ?? Promise.resolve();
  }

  return {
    push(state) {
      unsaved = { state };
      return flush();
    },
    flush,
    discard() {
      unsaved = null;
      return flush();
    },
  };
}
