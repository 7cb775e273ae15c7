import { apiPath } from '@/app/http/apiPath';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';

/** Only a refusal counts: it makes the app ask for its update. */
export const clientAppVersionCheck = (): RequestPair<Response> =>
  initQueryManager().query(apiPath('clientAppVersionCheck'));
