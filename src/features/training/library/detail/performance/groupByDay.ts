import { DateUtils } from '@/localization/DateUtils';
import type { ExerciseReportDataType, LoggedSet } from '../../../shared/set-log/reportList';

type DayGroup = { title: string; date: string; data: LoggedSet[] };

/** The sets by local day. As they come newest first, those of one day follow each other. */
export function groupByDay(sets: ExerciseReportDataType): DayGroup[] {
  const days: DayGroup[] = [];
  for (const set of sets) {
    const { reportDate: date } = set;
    const last = days.at(-1);
    if (last && DateUtils.date(date).isSame(last.date, 'day')) last.data.push(set);
    else days.push({ title: DateUtils.format(date, 'LL'), date, data: [set] });
  }
  return days;
}
