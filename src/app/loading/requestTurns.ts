import { getSession } from '@/app/session';
import { getQueueEnd, inOrder } from './inOrder';
import { cancelPending, makeCancelError, type Pending, promiseOf, type ReadPair } from './pending';

/** A task that has to wait is cancelled if somebody else is signed in by then. */
function forPresentMember<T>(task: () => Promise<T>): () => Promise<T> {
  const { athleteId } = getSession();
  return () => (getSession().athleteId === athleteId ? task() : Promise.reject(makeCancelError()));
}

/** Queues a request for a record. The queue outlives the screen: reopening waits for the last save. */
export const inTurn = <T>(recordId: string, task: () => Promise<T>): Promise<T> =>
  inOrder(recordId, forPresentMember(task));

/** Like `inTurn`, but lets every task go first that comes while it waits. */
export async function afterSaves<T>(recordId: string, task: () => Promise<T>): Promise<T> {
  const ownTask = forPresentMember(task);
  while (getQueueEnd(recordId)) await getQueueEnd(recordId);
  return inOrder(recordId, ownTask);
}

/** A screen's first read of a record, which holds what an earlier visit was still saving. */
export function readAfterSaves<T>(recordId: string, read: (id: string) => Pending<T>): ReadPair<T> {
  let reading: Pending<T> | undefined;
  let isCancelled = false;
  const answer = afterSaves(recordId, () => {
    if (isCancelled) return Promise.reject();
    reading = read(recordId);
    return promiseOf(reading);
  });
  const cancel = () => {
    isCancelled = true;
    if (reading) cancelPending(reading);
  };
  return [answer, { cancel }];
}
