import { apiPath } from '@/app/http/apiPath';
import { queryList } from '@/app/http/checkedQueries';
import type { RequestPair } from '@/app/http/QueryManager';

/** A workout that the member has put on a date. */
export type CalendarEvent = {
  id: string;
  workout?: { id: string; name?: string | null } | null;
  date: string;
};

export const calendarEventSearch = (): RequestPair<CalendarEvent[]> =>
  queryList<CalendarEvent>(apiPath('calendarEvent'), {}, { needs: ['id', 'date'] });
