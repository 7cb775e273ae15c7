import { apiPath } from '@/app/http/apiPath';
import { queryRecord } from '@/app/http/checkedQueries';
import type { RequestPair } from '@/app/http/QueryManager';

/** The people in a club now, and how many it may hold. */
type Attendance = { current?: number | null; max?: number | null };

export const getAttendanceClub = (clubId: string): RequestPair<Attendance> =>
  queryRecord(apiPath('attendance', clubId));
