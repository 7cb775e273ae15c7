import { isAbortError, type RequestPair } from './QueryManager';

/** For a load whose failure must replace what is shown. An aborted request still rejects. */
export const nullOnFailure = <T>([response, request]: RequestPair<T>): RequestPair<T | null> => [
  response.catch((error) => (isAbortError(error) ? Promise.reject(error) : null)),
  request,
];
