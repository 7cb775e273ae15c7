const queues = new Map<string, Promise<void>>();

/** Runs the tasks under one name one at a time and in order, even after a failure. */
export function inOrder<T>(name: string, task: () => Promise<T>): Promise<T> {
  const result = (queues.get(name) ?? Promise.resolve()).then(task);
  const release = () => {
    if (queues.get(name) === end) queues.delete(name);
  };
  const end = result.then(release, release);
  queues.set(name, end);
  return result;
}

/** Resolves when the tasks queued so far have ended. Undefined while there are none. */
export const getQueueEnd = (name: string): Promise<void> | undefined => queues.get(name);
