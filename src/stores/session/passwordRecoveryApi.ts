import { apiPath } from '@/app/http/apiPath';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';

const { query } = initQueryManager();

/** Mails a recovery code to the address of an account. */
export const passwordRecoveryCreate = (email: string): RequestPair<Response> =>
  query(apiPath('passwordRecovery'), { method: 'POST', body: { athlete: { email } } });

/** Sets a new password with the mailed code. */
export const passwordRecoveryUse = (
  code: string,
  email: string,
  password: string,
): RequestPair<Response> =>
  query(apiPath('passwordRecovery', code), {
    method: 'PATCH',
    body: { code, athlete: { email, password } },
  });
