import { apiPath } from '@/app/http/apiPath';
import { queryRecord, type Shape } from '@/app/http/checkedQueries';
import { HttpStatusCode, isServerError, type RequestPair } from '@/app/http/QueryManager';

/** The member's latest record of a resource, or null when there is none. */
export function queryLastMine<T extends object>(
  resource: string,
  shape?: Shape<T>,
): RequestPair<T | null> {
  const [answer, request] = queryRecord<T>(apiPath(resource, 'lastMine'), {}, shape);
  const noneIfNotFound = (error: unknown) => {
    if (isServerError(error) && error.statusCode === HttpStatusCode.notFound) return null;
    throw error;
  };
  return [answer.catch(noneIfNotFound), request];
}
