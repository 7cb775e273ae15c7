/**
 * Resolves by a timer that callers cannot clear, and never rejects.
 */
export const wait = (durationInMs: number): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, durationInMs));
