import { apiPath } from '@/app/http/apiPath';
import { queryRecord, queryTexts } from '@/app/http/checkedQueries';
import type { RequestPair } from '@/app/http/QueryManager';

/** One analysis, by the analyser's field codes. Any of them may be missing. */
export type UserData = Record<string, unknown>;
type BodyReport = { userData?: UserData | null };

/** The ids of the member's analyses. Each is also its date: "YYYYMMDDHHmmss". */
export const getInBodyDateTimesSearch = (clubId: string): RequestPair<string[]> =>
  queryTexts(apiPath('bodyReport', 'bodyReportDateTimeSearch', { clubId }));

export const getInbodyReport = (reportId: string, clubId: string): RequestPair<BodyReport> =>
  queryRecord(apiPath('bodyReport', 'bodyReport', { clubId, reportId }));
