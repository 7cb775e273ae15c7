/*
 * Orders workout reports for the list and narrows them by name, without changing the array passed
 * in.
 */
import { sortDate } from '@/localization/sortDate';
import { hasMatch } from '@/localization/textFunctions';
import type { WorkoutReport } from '@/stores/workout-report/workoutReport';

/** The latest first, after those that are not finished yet. */
export const sortReports = (reports: readonly WorkoutReport[]): WorkoutReport[] =>
  [...reports].sort((a, b) => {
    if (a.reportDate && b.reportDate) return sortDate(a.reportDate, b.reportDate);
    // Just one of the two is finished here: a positive result moves it behind the unfinished one.
    if (a.reportDate || b.reportDate) return a.reportDate ? 1 : -1;
    return sortDate(a.startDate ?? '', b.startDate ?? '');
  });

export const searchReports = (reports: WorkoutReport[], search = ''): WorkoutReport[] =>
  search ? reports.filter(({ name }) => name && hasMatch(search, name)) : reports;
