/*
 * Requests that open a session with an email and a password and end the member's own, leaving the
 * raw response to the caller.
 */
import { apiPath } from '@/app/http/apiPath';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';

const { query } = initQueryManager();

/** Responds 201 with the session's token in the header `set-authorization`. */
export const sessionCreate = (email: string, password: string): RequestPair<Response> =>
  query(apiPath('session'), { method: 'POST', body: { email, password } }, { handleError: true });

/**
 * The path says `mine`, so the caller passes no id.
 */
export const sessionDelete = (): RequestPair<Response> =>
  query(apiPath('session', 'mine'), { method: 'DELETE' }, { handleError: true });
