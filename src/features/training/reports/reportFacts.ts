/*
 * Derives what the screens show of a workout report: the line with its day and length, the totals
 * of its series as texts, and the sorted or searched list. The functions keep no state and leave
 * their input unchanged. For the totals, the series of all blocks are first summed as plain
 * numbers, and only the sums are turned into texts with units.
 */
import { DateUtils, sortDate } from '@/localization/DateUtils';
import { formatDurationSecond } from '@/localization/formats';
import { hasMatch } from '@/localization/textFunctions';
import type { StatKey } from '@/stores/reference/shareOptions';
import { buildDisplayLabel, type TrainingData } from '@/stores/reference/trainingData';
import type { WorkoutReport } from '@/stores/training/workoutReportApi';

/** "3 May 2026 • 46min". A workout that is not finished has the day of its start, if any. */
export function reportDateLine({
  startDate,
  reportDate,
}: Pick<WorkoutReport, 'startDate' | 'reportDate'>): string {
  if (!reportDate) return startDate ? DateUtils.format(startDate, 'LL') : '';
  const day = DateUtils.format(reportDate, 'LL');
  if (!startDate) return day;
  // A negative difference, from an end before the start, is left to the formatter, which shows it
  // as 0s.
  const seconds = DateUtils.date(reportDate).diff(startDate, 'second');
  return `${day} • ${formatDurationSecond(seconds, 'min')}`;
}

/** The totals as display texts. */
export type ResumeData = Record<StatKey, string>;

type Blocks = Pick<WorkoutReport, 'blocks'>;

/**
 * Null, undefined, NaN, infinities and numeric strings give the fallback. Zero is kept, which `||`
 * would replace.
 */
const numberOr = (value: unknown, fallback: number): number =>
  typeof value === 'number' && Number.isFinite(value) ? value : fallback;

/** Sums every series, ticked or not. Duration, load and distance count once for each repetition. */
function sumTotals({ blocks }: Blocks): Record<StatKey, number> {
  const totals = { repetition: 0, duration: 0, load: 0, distance: 0 };
  const series = blocks.flatMap((block) => block.exercises).flatMap((e) => e.exerciseReports);
  for (const { format } of series) {
    // A missing count is one, so 3 series of 8 give 24 and a series without any format gives 1. An
    // explicit 0 in either field removes the whole series from the totals.
    const repetitions = numberOr(format?.repetition, 1) * numberOr(format?.seriesCount, 1);
    totals.repetition += repetitions;
    totals.duration += numberOr(format?.duration, 0) * repetitions;
    totals.load += numberOr(format?.load, 0) * repetitions;
    totals.distance += numberOr(format?.distance, 0) * repetitions;
  }
  return totals;
}

export function getResumeData(
  report: Partial<Blocks> | undefined,
  { TrainingReportFieldMap }: TrainingData,
): ResumeData {
  // An empty array of blocks still counts as a report and gets zeros with units; only missing
  // blocks lead to the bare '0'.
  const totals = report?.blocks && sumTotals({ blocks: report.blocks });
  const text = (key: StatKey) =>
    totals ? buildDisplayLabel(totals[key], TrainingReportFieldMap[key]) : '0';
  return {
    repetition: text('repetition'),
    duration: text('duration'),
    load: text('load'),
    distance: text('distance'),
  };
}

/** The latest first, after those that are not finished yet. */
export const sortReports = (reports: readonly WorkoutReport[]): WorkoutReport[] =>
  [...reports].sort((a, b) => {
    // Equal dates keep their given order, since the sort is stable.
    if (a.reportDate && b.reportDate) return sortDate(a.reportDate, b.reportDate);
    if (a.reportDate || b.reportDate) return a.reportDate ? 1 : -1;
    return sortDate(a.startDate ?? '', b.startDate ?? '');
  });

export const searchReports = (reports: WorkoutReport[], search = ''): WorkoutReport[] =>
  search ? reports.filter(({ name }) => name && hasMatch(search, name)) : reports;
