import { isServerError } from '@/app/http/QueryManager';

/** Says why a workout or a pack cannot be shown. */
export const loadErrorText = (
  error: unknown,
  texts: { resourceGone: string; errorOnLoad: string },
): string =>
  isServerError(error) && error.restCode === 'resourceGone'
    ? texts.resourceGone
    : texts.errorOnLoad;
