import { apiPath } from '@/app/http/apiPath';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';

const { query } = initQueryManager();

/** Mails a new code to the address of the member's account. */
export const emailValidationCreate = (): RequestPair<Response> =>
  query(apiPath('emailValidation'), { method: 'POST', body: {} });

/** Confirms the address with the mailed code. */
export const emailValidationUse = (code: string): RequestPair<Response> =>
  query(apiPath('emailValidation'), { method: 'PATCH', body: { code } });
