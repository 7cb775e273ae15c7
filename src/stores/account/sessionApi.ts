import { apiPath } from '@/app/http/apiPath';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';

const { query } = initQueryManager();

/** Responds 201 with the session's token in the header `set-authorization`. */
export const sessionCreate = (email: string, password: string): RequestPair<Response> =>
  query(apiPath('session'), { method: 'POST', body: { email, password } }, { handleError: true });

export const sessionDelete = (): RequestPair<Response> =>
  query(apiPath('session', 'mine'), { method: 'DELETE' }, { handleError: true });

/** Mails a new code to the address of the member's account. */
export const emailValidationCreate = (): RequestPair<Response> =>
  query(apiPath('emailValidation'), { method: 'POST', body: {} });

/** Confirms the address with the mailed code. */
export const emailValidationUse = (code: string): RequestPair<Response> =>
  query(apiPath('emailValidation'), { method: 'PATCH', body: { code } });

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

/** Only a refusal counts: it makes the app ask for its update. */
export const clientAppVersionCheck = (): RequestPair<Response> =>
  initQueryManager().query(apiPath('clientAppVersionCheck'));
