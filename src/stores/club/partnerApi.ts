import { apiPath } from '@/app/http/apiPath';
import { queryOptionalList, queryRecord } from '@/app/http/checkedQueries';
import type { RequestPair } from '@/app/http/QueryManager';

/** A business that offers the club's members a deal. */
export type Partner = {
  id: string;
  name?: string | null;
  offer?: string | null;
  /** A file name of the media storage, or a whole address. */
  pictureFileName?: string | null;
  phone?: string | null;
  address?: string | null;
  website?: string | null;
  /** A whole address. */
  facebook?: string | null;
};

export const searchPartner = (clubId: string): RequestPair<Partner[]> =>
  queryOptionalList(apiPath('partner', { clubId }));

export const getPartner = (partnerId: string): RequestPair<Partner> =>
  queryRecord(apiPath('partner', partnerId));
