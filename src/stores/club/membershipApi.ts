import { apiPath } from '@/app/http/apiPath';
import { queryList } from '@/app/http/checkedQueries';
import type { RequestPair } from '@/app/http/QueryManager';

/** One of the club's offers. */
export type Membership = {
  id: string;
  name?: string | null;
  /** What it includes, and its price. */
  detail?: string | null;
  /** A whole address. */
  pictureFileName?: string | null;
};

export const membershipSearchByClub = (clubId: string): RequestPair<Membership[]> =>
  queryList(apiPath('membership', { clubs: clubId }));
