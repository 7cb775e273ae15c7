import { createListenerList, type Subscription } from '@/app/events';
import { isTemporaryFailure, type RequestPair, retryDelayInMs } from '@/app/http/QueryManager';
import {
  cancelPending,
  makeCancelError,
  type Pending,
  promiseOf,
  type ReadPair,
} from '@/app/loading/pending';
import { getSession } from '@/app/session';

type SessionIds = { athleteId: string; mainClubId: string };

/** Whose value a slot holds. Null while one of the ids that it depends on is missing. */
export function getSlotOwner(
  session: Record<keyof SessionIds, string | null>,
  dependsOn: (keyof SessionIds)[],
): string | null {
  const ids = dependsOn.map((name) => session[name]);
  return ids.includes(null) ? null : ids.join();
}

export type StoreSlotOptions<T> = {
  /** Without one of these there is nothing to read, and a new one drops the value. */
  dependsOn: (keyof SessionIds)[];
  load: (ids: SessionIds) => Pending<T>;
  lifetimeInMs?: number;
};

type SlotState<T> = { value?: T; error?: unknown; isRetrying: boolean; isLoading: boolean };

export type StoreSlot<T> = {
  dependsOn: (keyof SessionIds)[];
  /** Resolves from memory while the value is fresh. With `force` it always asks the server. */
  read(force?: boolean): ReadPair<T>;
  /** For use after an accepted change: never resolves with the value from before it. */
  readAfterChange(): ReadPair<T>;
  /**
   * Sends a change and resolves with the reloaded value. Say a class becomes a favourite:
   * - The server accepts it: the favourites are loaded again. If that fails, `apply` adds the class
   *   to those that are held; without `apply` the change resolves with nothing.
   * - The response is lost: the favourites are loaded again, and `isDone` tells whether the class is
   *   among them. For a change that makes something new, it has to tell the new from the old.
   * - The server refuses it: the change fails.
   */
  change(
    request: RequestPair<unknown>,
    isDone: (value: T) => boolean,
    apply?: (held: T) => T,
  ): ReadPair<T | undefined>;
  /** `listener` is called with the held value, and then with every new one. */
  addListener(listener: (value: T) => void): Subscription;
  /** The present state, for rendering. It never holds the value of another member or club. */
  getState(): SlotState<T>;
  /** Calls `listener` whenever the state changes. Returns a function that unsubscribes. */
  subscribe(listener: () => void): () => void;
  /** Drops what belongs to another member or club. Returns whether there is something to read. */
  followSession(): boolean;
  /** Drops the value and aborts the request for it. */
  clear(): void;
};

/** For `change`: whether a record holds the values that were sent. */
export const hasValues =
  (sent: object) =>
  (record: object | null): boolean => {
    const held = new Map<string, unknown>(Object.entries(record ?? {}));
    return Object.entries(sent).every(([name, value]) => (held.get(name) ?? null) === value);
  };

type Load<T> = { answer: Promise<T>; abort(): void; isOutdated: boolean };

const noReader = { cancel() {} };
const idle = { isRetrying: false, isLoading: false };
const unread: SlotState<never> = { ...idle, isLoading: true };

/** Lets one reader of a shared load stop waiting without affecting the others. */
function makeReader<T>(answer: Promise<T>): ReadPair<T> {
  let cancel = () => {};
  const cancelled = new Promise<never>((_, reject) => {
    cancel = () => reject(makeCancelError());
  });
  return [Promise.race([answer, cancelled]), { cancel }];
}

/** One value of the server that many screens share. There is one request for it at a time. */
export function createStoreSlot<T>(options: StoreSlotOptions<T>): StoreSlot<T> {
  const { dependsOn, load, lifetimeInMs = 600_000 } = options;
  const listeners = createListenerList<T>();
  const subscribers = createListenerList<void>();
  let owner: string | null = null;
  /** `freshUntil` is 0 when the value is known to be out of date. */
  let held: { value: T; freshUntil: number } | null = null;
  let loading: Load<T> | null = null;
  let state: SlotState<T> = unread;
  let retry: ReturnType<typeof setTimeout> | undefined;

  function publish(next: SlotState<T>): void {
    state = next;
    subscribers.call();
  }

  function cancelRetry(): void {
    clearTimeout(retry);
    retry = undefined;
  }

  function clear(): void {
    cancelRetry();
    loading?.abort();
    loading = null;
    held = null;
    publish(unread);
  }

  function followSession(): boolean {
    const present = getSlotOwner(getSession(), dependsOn);
    if (present !== owner) {
      owner = present;
      clear();
    }
    return owner !== null;
  }

  /** Listeners never ask by themselves, so after a failure they would wait for ever. */
  function scheduleRetry(): void {
    if (retry !== undefined || !state.isRetrying) return;
    retry = setTimeout(() => {
      retry = undefined;
      if (!listeners.isEmpty() || !subscribers.isEmpty()) read()[0].catch(() => {});
    }, retryDelayInMs);
  }

  function hold(value: T, freshUntil: number, next: Omit<SlotState<T>, 'value'>): void {
    held = { value, freshUntil };
    publish({ ...next, value });
    listeners.call(value);
  }

  async function send(own: Load<T>): Promise<T> {
    own.isOutdated = false;
    const pending = load(getSession() as SessionIds);
    own.abort = () => cancelPending(pending);
    return promiseOf(pending);
  }

  async function ask(own: Load<T>): Promise<T> {
    const outcome = await send(own).then(
      (value) => ({ value }),
      (error: unknown) => ({ error }),
    );
    followSession();
    if (loading !== own) throw 'error' in outcome ? outcome.error : makeCancelError();
    // Something has changed since the request was sent.
    if (own.isOutdated) return ask(own);
    loading = null;
    if ('error' in outcome) {
      const { error } = outcome;
      const isRetrying = !held?.freshUntil && isTemporaryFailure(error);
      publish({ value: held?.value, error, isRetrying, isLoading: false });
      scheduleRetry();
      throw outcome.error;
    }
    hold(outcome.value, Date.now() + lifetimeInMs, idle);
    return outcome.value;
  }

  function join(): Promise<T> {
    if (loading) return loading.answer;
    cancelRetry();
    const own = { abort() {}, isOutdated: false } as Load<T>;
    loading = own;
    own.answer = ask(own);
    if (!state.isLoading) publish({ ...state, isLoading: true });
    return own.answer;
  }

  function read(force = false): ReadPair<T> {
    if (!followSession()) return [Promise.reject(), noReader];
    const timeLeft = held ? held.freshUntil - Date.now() : -1;
    // More than a lifetime is left once the phone's clock has been set back.
    const isFresh = timeLeft >= 0 && timeLeft <= lifetimeInMs;
    if (held && isFresh && !force && !loading) return [Promise.resolve(held.value), noReader];
    return makeReader(join());
  }

  function readAfterChange(): ReadPair<T> {
    if (loading) loading.isOutdated = true;
    if (held) held.freshUntil = 0;
    return read(true);
  }

  function change(
    [response, request]: RequestPair<unknown>,
    isDone: (value: T) => boolean,
    apply?: (held: T) => T,
  ): ReadPair<T | undefined> {
    followSession();
    const sender = owner;
    let cancel = () => request.abort();

    const readOrApply = () =>
      readAfterChange()[0].catch(() => {
        if (!apply || !held || owner !== sender) return undefined;
        hold(apply(held.value), 0, state);
        return held.value;
      });
    const afterAcceptance = async () => {
      followSession();
      if (owner !== sender) return undefined;
      const [answer, reader] = makeReader(readOrApply());
      cancel = reader.cancel;
      return answer;
    };
    const afterFailure = async (error: unknown) => {
      followSession();
      // After an earlier try that was done unseen, the server refuses this one.
      const hasUnseenChange = held?.freshUntil === 0;
      const mayBeDone = isTemporaryFailure(error) || hasUnseenChange;
      if (!mayBeDone || owner !== sender) throw error;
      const [answer, reader] = readAfterChange();
      cancel = reader.cancel;
      const value = await answer.catch(() => Promise.reject(error));
      if (!isDone(value)) throw error;
      return value;
    };
    return [response.then(afterAcceptance, afterFailure), { cancel: () => cancel() }];
  }

  function addListener(listener: (value: T) => void): Subscription {
    followSession();
    const subscription = listeners.add(listener);
    if (held) listener(held.value);
    scheduleRetry();
    return subscription;
  }

  function getState(): SlotState<T> {
    const present = getSlotOwner(getSession(), dependsOn);
    if (present === null) return idle;
    return present === owner ? state : unread;
  }

  return {
    dependsOn,
    read,
    readAfterChange,
    change,
    addListener,
    getState,
    subscribe: (listener) => subscribers.add(listener).remove,
    followSession,
    clear,
  };
}
