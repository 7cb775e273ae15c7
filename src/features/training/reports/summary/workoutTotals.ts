/*
 * Adds up the series of a report and turns the sums into display texts. The sums are plain numbers
 * until getResumeData pairs each with the field of the same key, which tells buildDisplayLabel how
 * to write it.
 */
import { buildDisplayLabel } from '@/stores/reference/measureDisplay';
import type { StatKey } from '@/stores/reference/shareOptions';
import type { TrainingData } from '@/stores/reference/trainingData';
import type { WorkoutReport } from '@/stores/workout-report/workoutReport';

/** The totals as display texts. */
export type ResumeData = Record<StatKey, string>;

type Blocks = Pick<WorkoutReport, 'blocks'>;

/**
 * Null, undefined, texts, NaN and infinite values give the fallback. Zero is a valid number and
 * stays.
 */
const numberOr = (value: unknown, fallback: number): number =>
  typeof value === 'number' && Number.isFinite(value) ? value : fallback;

/** Sums every series, ticked or not. Duration, load and distance count once for each repetition. */
function sumTotals({ blocks }: Blocks): Record<StatKey, number> {
  const totals = { repetition: 0, duration: 0, load: 0, distance: 0 };
  const series = blocks.flatMap((block) => block.exercises).flatMap((e) => e.exerciseReports);
  for (const { format } of series) {
    // A missing factor must be one, since zero would wipe out the series: 4 series with a load of
    // 50 and no repetition count as 4 repetitions and 200.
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
  // Undefined without blocks, which gives a bare '0'. An empty list of blocks still gives sums,
  // hence zeros with units.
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
