import { isAbortError, type RequestPair } from '@/app/http/QueryManager';
import { isCancelError } from './cancelError';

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
