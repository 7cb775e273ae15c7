import { apiPath } from '@/app/http/apiPath';
import { queryList, queryRecord } from '@/app/http/checkedQueries';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';
import type { Club } from './clubApi';

const { query, queryJSON } = initQueryManager();

/** What one club knows of the member. */
export type Client = {
  clientId: string;
  /** The registration in the club is unfinished, so the member sees the restricted area. */
  isRestrictedAccess?: boolean;
};

export const getPureClientData = (clubId: string): RequestPair<Client> =>
  queryRecord(apiPath('client', 'me', clubId));

/** Makes the member a client of one more club. */
export const postPureClient = (clubId: string): RequestPair<Client | undefined> =>
  queryJSON(apiPath('client'), { method: 'POST', body: { clubId } });

export const deletePureClient = (clubId: string): RequestPair<Response> =>
  query(apiPath('client', { clubId }), { method: 'DELETE' });

/** Switches a club's push messages on or off for this installation. */
export const patchPureClient = (
  clubId: string,
  body: { installationId: string | null | undefined; notificationDisabled: boolean },
): RequestPair<Response> => query(apiPath('client', { clubId }), { method: 'PATCH', body });

/** Joins every club of the member's network. Resolves with those that were added. */
export const postPureClientBundle = (): RequestPair<Club[]> =>
  queryList<Club>(apiPath('client', 'bundle'), { method: 'POST' }, { texts: ['name'] });
