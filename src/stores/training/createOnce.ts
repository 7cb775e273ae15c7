import { type Pending, promiseOf, type ReadPair } from '@/app/loading/pending';
import { sendOnce } from '@/app/loading/sendOnce';

type Identified = { id: string };

/**
 * `sendOnce` for a record that may equal an earlier one of the member's. `list` reads all that
 * equal it, and only one that was not there before the request has come of it.
 */
export function createOnce(
  name: string,
  create: () => Pending<Identified>,
  list: () => Pending<Identified[]>,
): ReadPair<Identified> {
  let earlier: Identified[] | undefined;
  return sendOnce(
    name,
    async () => {
      earlier = await promiseOf(list());
      return promiseOf(create());
    },
    async () => (await promiseOf(list())).find(({ id }) => earlier?.every((one) => one.id !== id)),
  );
}
