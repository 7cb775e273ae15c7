import { apiPath } from '@/app/http/apiPath';
import { queryRecord } from '@/app/http/checkedQueries';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';

const { queryJSON } = initQueryManager();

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
