export type Clock = ReturnType<typeof createClock>;

/** Lets everything run that promises have made ready. */
const settlePromises = () => new Promise<void>((done) => setImmediate(done));

/**
 * The time in the phone. It only moves while somebody waits, and stands still during a request: a
 * journey takes the same course on a busy machine, and its animations cost no waiting.
 */
export function createClock(start: number, onError: (error: unknown) => void) {
  let time = 0;
  let lastId = 0;
  const tasks = new Map<number, { at: number; run: () => void }>();
  const requests = new Set<Promise<unknown>>();

  const attempt = (run: () => void) => {
    try {
      run();
    } catch (error) {
      onError(error);
    }
  };

  const plan = (id: number, run: () => void, delay: unknown) =>
    tasks.set(id, { at: time + Math.max(Number(delay) || 0, 0), run });

  const takeNext = (end: number) => {
    let next: number | undefined;
    let earliest = end;
    for (const [id, { at }] of tasks)
      if (at < earliest || (at === earliest && next === undefined)) [next, earliest] = [id, at];
    const task = next && tasks.get(next);
    if (next) tasks.delete(next);
    return task;
  };

  return {
    now: () => time,
    date: () => start + Math.round(time),
    soon: (run: () => void) => queueMicrotask(() => attempt(run)),
    after(run: () => void, delay?: unknown): number {
      lastId += 1;
      plan(lastId, run, delay);
      return lastId;
    },
    every(run: () => void, delay: unknown): number {
      lastId += 1;
      const id = lastId;
      const runAgain = () => {
        plan(id, runAgain, delay || 1);
        run();
      };
      plan(id, runAgain, delay);
      return id;
    },
    cancel: (id: unknown) => void tasks.delete(Number(id)),
    holdFor(request: Promise<unknown>): void {
      const end = () => requests.delete(request);
      requests.add(request);
      request.then(end, end);
    },
    async pass(milliseconds: number): Promise<void> {
      const end = time + milliseconds;
      for (;;) {
        await settlePromises();
        if (requests.size > 0) {
          await Promise.allSettled(requests);
          continue;
        }
        const task = takeNext(end);
        if (!task) break;
        time = task.at;
        attempt(task.run);
      }
      time = end;
    },
  };
}
