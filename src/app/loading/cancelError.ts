const cancelErrorName = 'CancelError';

/** What a reader gets who has lost interest in the answer. */
export function makeCancelError(): Error {
  const error = new Error('Store query cancelled');
  error.name = cancelErrorName;
  return error;
}

export const isCancelError = (error: unknown): boolean =>
  (error as Error | null | undefined)?.name === cancelErrorName;
