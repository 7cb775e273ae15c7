import { queryList } from '@/app/http/checkedQueries';
import type { RequestPair } from '@/app/http/QueryManager';
import { memberAreaPath } from './memberAreaPath';

export type DueScheduleItem = {
  date?: string | null;
  articleName?: string | null;
  /** In cents. */
  finalAmount?: number | null;
};

/** The past and future dues of one subscription. */
export const duesScheduleGet = (
  clubId: string,
  subscriptionId: string,
): RequestPair<DueScheduleItem[]> =>
  queryList(memberAreaPath('duesSchedule', { club: clubId, subscriptionId }));
