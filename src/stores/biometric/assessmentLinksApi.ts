import { apiPath } from '@/app/http/apiPath';
import { queryList } from '@/app/http/checkedQueries';
import type { RequestPair } from '@/app/http/QueryManager';

/** Where a member books an assessment with a coach. */
type BookingLink = { id: string; title?: string | null; link?: string | null };
/** A file that the club has attached to the member's assessment. */
export type AttachedDocument = { id: string; name?: string | null; url?: string | null };

export const bilanBookinkLinks = (clubId: string): RequestPair<BookingLink[]> =>
  queryList(apiPath('bookingBilanLink', { clubId }));

export const reportSearch = (clubId: string): RequestPair<AttachedDocument[]> =>
  queryList(apiPath('report', { clubId }));
