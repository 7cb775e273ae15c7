import { isServerError, isTemporaryFailure } from '@/app/http/QueryManager';
import { getSession } from '@/app/session';
import { makeCancelError, type Pending, promiseOf, type ReadPair } from './pending';

type Find = () => Pending<unknown>;

const running = new Map<string, Promise<unknown>>();
/** What may have been done without anybody knowing, and how to find out. */
const unseen = new Map<string, Find>();

/** A refused look, such as a 404, has found nothing. */
const look = (find: Find): Promise<unknown> =>
  promiseOf(find()).catch((error) => {
    if (!isServerError(error) || isTemporaryFailure(error)) throw error;
  });

async function run(key: string, send: Find, find: Find): Promise<unknown> {
  const earlier = unseen.get(key);
  const made = earlier && (await look(earlier));
  if (made !== undefined) return made;
  unseen.set(key, find);
  return promiseOf(send()).catch(async (error) => {
    if (!isTemporaryFailure(error)) unseen.delete(key);
    const found = unseen.has(key) ? await look(find).catch(() => undefined) : undefined;
    if (found === undefined) throw error;
    return found;
  });
}

/**
 * Sends a request that must not be done twice. When its response is lost, `find` looks for what it
 * has made, at once and again before the next try, and what it finds counts as the response.
 *
 * Tries with the same `name` are for the same thing: one that comes while another runs joins it.
 * `cancel`, for a member who leaves early, lets the request go on, and the next try looks first.
 */
export function sendOnce<T>(
  name: string,
  send: () => Pending<T>,
  find: () => Pending<T | undefined>,
): ReadPair<T> {
  const key = `${getSession().athleteId} ${name}`;
  const answer = running.get(key) ?? run(key, send, find).finally(() => running.delete(key));
  running.set(key, answer);
  let hasLeft = false;
  const seen = answer.then((value) => {
    if (hasLeft) throw makeCancelError();
    unseen.delete(key);
    return value as T;
  });
  const cancel = () => {
    hasLeft = true;
  };
  return [seen, { cancel }];
}
