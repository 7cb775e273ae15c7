import { isNetworkError, type QueryOptions } from '@/app/http/QueryManager';

type Send<T> = (options: QueryOptions) => Promise<T>;

/** One silent request, as in a cellar, must not hold up for a minute what waits behind it. */
const firstTry = { timeoutInMs: 10_000 };
/** Where every response is slow, this one has the time to arrive. */
const secondTry = { timeoutInMs: 30_000 };

/** Sends again what got no response: reads, and changes that do no harm when they are made twice. */
export const insist = <T>(send: Send<T>): Promise<T> =>
  send(firstTry).catch((error) =>
    isNetworkError(error) ? send(secondTry) : Promise.reject(error),
  );
