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

async function sendOrFind(key: string, send: Find, find: Find): Promise<unknown> {
  unseen.set(key, find);
  try {
    return await promiseOf(send());
  } catch (error) {
    const isRefused = !isTemporaryFailure(error);
    if (isRefused) unseen.delete(key);
    const made = isRefused ? undefined : await look(find).catch(() => undefined);
    if (made === undefined) throw error;
    return made;
  }
}

async function run(key: string, send: Find, find: Find): Promise<unknown> {
  const findEarlier = unseen.get(key);
  const earlier = findEarlier && (await look(findEarlier));
  return earlier === undefined ? sendOrFind(key, send, find) : earlier;
}

/**
 * Sends a request that must not be done twice. When its response is lost, `find` looks for what it
 * has made, at once and again before the next try, and what it finds counts as the response.
 *
 * Say the network breaks while a comment is sent. If `find` sees the comment in the article, the
 * member hears of no failure. If the network is still down, the press fails, and the next one sends
 * the comment only if it is not there.
 *
 * So `find` must give what this request has made, and nothing else:
 * - Was it there before? Then leave out what was known before the press, or compare a date.
 * - Is it of another club or another press? Then compare all that was sent, and name the club.
 * - Is it still on its way? That is why nothing found means a failure, and another look later.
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
