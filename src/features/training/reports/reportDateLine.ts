import { DateUtils } from '@/localization/DateUtils';
import { formatDurationSecond } from '@/localization/formats';
import type { WorkoutReport } from '@/stores/workout-report/workoutReport';

/** "3 May 2026 • 46min". A workout that is not finished has the day of its start, if any. */
export function reportDateLine({
  startDate,
  reportDate,
}: Pick<WorkoutReport, 'startDate' | 'reportDate'>): string {
  if (!reportDate) return startDate ? DateUtils.format(startDate, 'LL') : '';
  const day = DateUtils.format(reportDate, 'LL');
  if (!startDate) return day;
  const seconds = DateUtils.date(reportDate).diff(startDate, 'second');
  return `${day} • ${formatDurationSecond(seconds, 'min')}`;
}
