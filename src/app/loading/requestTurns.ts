import type { RequestPair } from '@/app/http/QueryManager';
import type { ReadPair } from './pending';

/** The end of each record's queue. It outlives the screen: reopening waits for the last save. */
const queues = new Map<string, Promise<void>>();

/** Runs the tasks of one record or stored entry one at a time, in order, even after a failure. */
export function inTurn<T>(recordId: string, task: () => Promise<T>): Promise<T> {
  const result = (queues.get(recordId) ?? Promise.resolve()).then(task);
  const release = () => {
    if (queues.get(recordId) === end) queues.delete(recordId);
  };
  const end = result.then(release, release);
  queues.set(recordId, end);
  return result;
}

/** Like `inTurn`, but lets every task go first that comes while it waits. */
export async function afterSaves<T>(recordId: string, task: () => Promise<T>): Promise<T> {
  while (queues.has(recordId)) await queues.get(recordId);
  return inTurn(recordId, task);
}

/** A screen's first read of a record, which holds what an earlier visit was still saving. */
export function readAfterSaves<T>(
  recordId: string,
  read: (id: string) => RequestPair<T>,
): ReadPair<T> {
  let request: RequestPair<T> | undefined;
  let isCancelled = false;
  const answer = afterSaves(recordId, () => {
    if (isCancelled) return Promise.reject();
    request = read(recordId);
    return request[0];
  });
  const cancel = () => {
    isCancelled = true;
    request?.[1].abort();
  };
  return [answer, { cancel }];
}
