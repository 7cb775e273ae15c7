import { apiPath } from '@/app/http/apiPath';
import { queryOptionalList } from '@/app/http/checkedQueries';
import type { RequestPair } from '@/app/http/QueryManager';

/** What the club gives for an invitation. */
type Gift = {
  id: string;
  name?: string | null;
  /** A file name of the media storage, or a whole address. */
  picture?: string | null;
};

export const giftSearchByClub = (clubId: string): RequestPair<Gift[]> =>
  queryOptionalList(apiPath('gift', { clubs: clubId }));
