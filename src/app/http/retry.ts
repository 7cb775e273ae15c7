import { isNetworkError, isServerError } from './QueryManager';

export const retryDelayInMs = 4000;

export const isServerFailure = (error: unknown): boolean =>
  isServerError(error) && (error.statusCode ?? 0) >= 500;

/** No network, or a server in trouble: the same request may work a moment later. */
export const isTemporaryFailure = (error: unknown): boolean =>
  isNetworkError(error) || isServerFailure(error);
