import { isAbortError, type RequestPair } from '@/app/http/QueryManager';

/** A shared load, and the handle with which one reader stops waiting for it. */
export type ReadPair<T> = [answer: Promise<T>, reader: { cancel(): void }];

/** A value on its way: from a request, from a store, or from anywhere else. */
export type Pending<T> = RequestPair<T> | ReadPair<T> | Promise<T>;

export const promiseOf = <T>(pending: Pending<T>): Promise<T> =>
  Array.isArray(pending) ? pending[0] : pending;

export function cancelPending(pending: Pending<unknown>): void {
  if (!Array.isArray(pending)) return;
  const handle = pending[1];
  if ('abort' in handle) handle.abort();
  else handle.cancel();
}

/** Cancelled requests and reads, and declined dialogs (which reject without a reason). */
export const isCalledOff = (error: unknown): boolean =>
  error === undefined || isAbortError(error) || isCancelError(error);

/** Several loads at once, with one handle that cancels them all. */
export function allOf<T extends unknown[]>(
  ...parts: { [I in keyof T]: Pending<T[I]> }
): ReadPair<T> {
  const cancel = () => {
    for (const part of parts) cancelPending(part);
  };
  return [Promise.all(parts.map(promiseOf)) as Promise<T>, { cancel }];
}

/** The same request with its response brought into another form. */
export const mapAnswer = <From, To, Handle>(
  [answer, handle]: [Promise<From>, Handle],
  change: (answer: From) => To | Promise<To>,
): [Promise<To>, Handle] => [answer.then(change), handle];

/** For a load whose failure must replace what is shown. An aborted request still rejects. */
export const nullOnFailure = <T>([response, request]: RequestPair<T>): RequestPair<T | null> => [
  response.catch((error) => (isAbortError(error) ? Promise.reject(error) : null)),
  request,
];

const cancelErrorName = 'CancelError';

/** The error of a read that its reader has cancelled. */
export function makeCancelError(): Error {
  const error = new Error('Store query cancelled');
  error.name = cancelErrorName;
  return error;
}

export const isCancelError = (error: unknown): boolean =>
  (error as Error | null | undefined)?.name === cancelErrorName;

/**
 * Returns a function for the successive responses of one list. A record that equals one of the last
 * response stays the same object, so its row does not render again.
 */
export function createKeepUnchanged<Item>(): (items: Item[]) => Item[] {
  let known = new Map<string, Item>();
  return (items) => {
    const entries = items.map((item): [string, Item] => {
      const content = JSON.stringify(item);
      return [content, known.get(content) ?? item];
    });
    known = new Map(entries);
    return [...known.values()];
  };
}

export const wait = (durationInMs: number): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, durationInMs));
