import type { RequestPair } from '@/app/http/QueryManager';
import { financialSituationGet } from './paymentApi';

export const duesIntervalInMs = 300_000;

const ignore = () => {};

/**
 * Reports the overdue amount now and at every interval, and calls `onChecked` after each time.
 * Returns a function that stops it.
 */
export function pollDues(
  clubId: string,
  onAmount: (toPay: number) => void,
  onChecked = ignore,
): () => void {
  let pending: RequestPair<unknown> | undefined;
  const check = () => {
    pending?.[1].abort();
    const request = financialSituationGet(clubId);
    pending = request;
    request[0]
      .then(
        ({ late }) => request[1].signal.aborted || onAmount(late && late > 0 ? late : 0),
        ignore,
      )
      .then(() => request[1].signal.aborted || onChecked());
  };
  check();
  const timer = setInterval(check, duesIntervalInMs);
  return () => {
    clearInterval(timer);
    pending?.[1].abort();
  };
}
