import { createListenerList, type Subscription } from '@/app/events/createListenerList';
import type { RequestPair } from '@/app/http/QueryManager';
import { makeCancelError } from '@/app/loading/cancelError';
import { getSession } from '@/app/session/session';

/** A pending answer and the handle by which its reader alone gives it up. */
export type ReadPair<T> = [answer: Promise<T>, reader: { cancel(): void }];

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
  load: (ids: SessionIds) => RequestPair<T>;
  lifetimeInMs?: number;
};

export type StoreSlot<T> = {
  /** Answers from memory while the value is fresh. With `force` it asks the server in any case. */
  read(force?: boolean): ReadPair<T>;
  /** For use after an accepted change: never answers with the value from before it. */
  readAfterChange(): ReadPair<T>;
  /** Sends a change, and answers with the value that it led to. */
  change(request: RequestPair<unknown>): ReadPair<T>;
  /** `listener` is called with the value at hand, and then with every new one. */
  addListener(listener: (value: T) => void): Subscription;
  /** Drops the value and aborts the request for it. */
  clear(): void;
};

type Load<T> = { answer: Promise<T>; abort(): void; isOutdated: boolean };

const noReader = { cancel() {} };

/** Lets one reader of a shared answer go without a loss for the others. */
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
  let owner: string | null = null;
  let held: { value: T; freshUntil: number } | null = null;
  let loading: Load<T> | null = null;

  function clear(): void {
    loading?.abort();
    loading = null;
    held = null;
  }

  /** Drops what belongs to another member or club. Answers whether there is something to read. */
  function followSession(): boolean {
    const present = getSlotOwner(getSession(), dependsOn);
    if (present !== owner) clear();
    owner = present;
    return owner !== null;
  }

  async function send(own: Load<T>): Promise<T> {
    own.isOutdated = false;
    const [answer, request] = load(getSession() as SessionIds);
    own.abort = () => request.abort();
    return answer;
  }

  async function ask(own: Load<T>): Promise<T> {
    const outcome = await send(own).then(
      (value) => ({ value }),
      (error: unknown) => ({ error }),
    );
    // Something has changed since the server was asked.
    if (own.isOutdated && loading === own) return ask(own);
    const isWanted = loading === own;
    if (isWanted) loading = null;
    if ('error' in outcome) throw outcome.error;
    if (!isWanted) throw makeCancelError();
    held = { value: outcome.value, freshUntil: Date.now() + lifetimeInMs };
    listeners.call(outcome.value);
    return outcome.value;
  }

  function join(): Promise<T> {
    if (loading) return loading.answer;
    const own = { abort() {}, isOutdated: false } as Load<T>;
    loading = own;
    own.answer = ask(own);
    return own.answer;
  }

  function read(force = false): ReadPair<T> {
    if (!followSession()) return [Promise.reject(), noReader];
    const isFresh = held !== null && Date.now() <= held.freshUntil;
    if (held && isFresh && !force && !loading) return [Promise.resolve(held.value), noReader];
    return makeReader(join());
  }

  function readAfterChange(): ReadPair<T> {
    if (loading) loading.isOutdated = true;
    if (held) held.freshUntil = 0;
    return read(true);
  }

  function change([accepted, request]: RequestPair<unknown>): ReadPair<T> {
    let cancel = () => request.abort();
    const run = async () => {
      await accepted;
      const [answer, reader] = readAfterChange();
      cancel = reader.cancel;
      return answer;
    };
    return [run(), { cancel: () => cancel() }];
  }

  function addListener(listener: (value: T) => void): Subscription {
    followSession();
    const subscription = listeners.add(listener);
    if (held) listener(held.value);
    return subscription;
  }

  return { read, readAfterChange, change, addListener, clear };
}
