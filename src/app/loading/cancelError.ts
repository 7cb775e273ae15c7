const cancelErrorName = 'CancelError';

/** The error of a read that its reader has cancelled. */
export function makeCancelError(): Error {
  const error = new Error('Store query cancelled');
  error.name = cancelErrorName;
  return error;
}

export const isCancelError = (error: unknown): boolean =>
  (error as Error | null | undefined)?.name === cancelErrorName;
