import { mapAnswer } from '@/app/http/mapAnswer';
import { initQueryManager, type RequestPair, type RequestParam } from '@/app/http/QueryManager';

const { query } = initQueryManager();

/**
 * Providers also refuse with a 200, so only one status is a success. Rejects with the body
 * otherwise.
 */
export const queryStatus = (
  status: number,
  path: string,
  requestParam: RequestParam,
): RequestPair<Response> =>
  mapAnswer(query(path, requestParam), async (response) => {
    if (response.status === status) return response;
    throw await response.json();
  });
