/*
 * Finds a series by its id and turns its values and its place in the block into a list of phases,
 * efforts before the rest. An id that is not in the report gives an empty list.
 */
import { isFieldValueValid } from '@/stores/reference/measureDisplay';
import { isSuperset } from '@/stores/workout/blocks';
import type { WorkoutReport } from '@/stores/workout-report/workoutReport';
import { findSeries } from '../perform/state/reportRules';

export type CountdownPhase = {
  /** In milliseconds. */
  duration: number;
  type: 'effort' | 'rest';
  label: string;
};

type Place = NonNullable<ReturnType<typeof findSeries>>;

/**
 * The 0 within a superset round means that the next exercise follows without a rest phase.
 */
function restAfter({ block, entry, series }: Place): number | null | undefined {
  if (isSuperset(block)) return entry === block.exercises.at(-1) ? block.exerciseRecoveryTime : 0;
  const isLast = series === entry.exerciseReports.at(-1);
  return isLast ? block.exerciseRecoveryTime : entry.exercise.seriesRecoveryTime;
}

/**
 * Returning a list lets the caller spread the result without a check: 1.5 seconds become one phase
 * of 1500 ms, an invalid value none.
 */
const phaseOf = (
  type: CountdownPhase['type'],
  seconds: number | null | undefined,
  label: string,
): CountdownPhase[] =>
  isFieldValueValid(seconds) ? [{ duration: Math.round(seconds * 1000), type, label }] : [];

/** The phases that follow a tick or new values: a timed series' efforts, then the rest. */
export function getCountdown(
  { exerciseReportId }: { exerciseReportId: string },
  report: Pick<WorkoutReport, 'blocks'>,
): CountdownPhase[] {
  const place = findSeries(report, exerciseReportId);
  if (!place) return [];
  const name = place.entry.exercise.name ?? '';
  const { duration, repetition } = place.series.format ?? {};
  // Repetitions count only together with a duration: 10 of them without one make ten labels but no
  // effort.
  const labels = isFieldValueValid(repetition)
    ? Array.from({ length: repetition }, (_, index) => `${name} - ${index + 1}`)
    : [name];
  return [
    ...labels.flatMap((label) => phaseOf('effort', duration, label)),
    ...phaseOf('rest', restAfter(place), name),
  ];
}
