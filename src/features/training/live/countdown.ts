/*
 * Works out countdowns as plain values, without a timer. `getCountdown` lists the phases after a
 * series, `startCountdown` gives the first of them an end time, and `advanceCountdown` moves on to
 * the phase for a given clock time. Ends are absolute time stamps, so late or irregular calls do
 * not make the countdown drift.
 */
import { padLeft } from '@/localization/textFunctions';
import { isFieldValueValid } from '@/stores/reference/trainingData';
import { isSuperset } from '@/stores/training/workoutApi';
import type { WorkoutReport } from '@/stores/training/workoutReportApi';
import { findSeries } from './reportRules';

export type CountdownPhase = {
  /** In milliseconds. */
  duration: number;
  type: 'effort' | 'rest';
  label: string;
};

type Place = NonNullable<ReturnType<typeof findSeries>>;

/**
 * In a superset only the last exercise of the round is followed by a rest; the 0 of the others
 * yields no phase. Series and entries are compared by identity, so a `Place` must hold the very
 * objects of its block.
 */
function restAfter({ block, entry, series }: Place): number | null | undefined {
  if (isSuperset(block)) return entry === block.exercises.at(-1) ? block.exerciseRecoveryTime : 0;
  const isLast = series === entry.exerciseReports.at(-1);
  return isLast ? block.exerciseRecoveryTime : entry.exercise.seriesRecoveryTime;
}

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
  // With 2 repetitions of 30 seconds, A gives the efforts "A - 1" and "A - 2"; without valid
  // repetitions it gives a single "A".
  const labels = isFieldValueValid(repetition)
    ? Array.from({ length: repetition }, (_, index) => `${name} - ${index + 1}`)
    : [name];
  return [
    ...labels.flatMap((label) => phaseOf('effort', duration, label)),
    ...phaseOf('rest', restAfter(place), name),
  ];
}

export type RunningCountdown = {
  phase: CountdownPhase;
  endTimeStamp: number;
  following: CountdownPhase[];
};

/** Lets a phase show its full duration for a second, and 00:00 for another. */
const phaseMargin = 1000;

/**
 * An empty list gives undefined. The margin is part of the end: 30 seconds started at 0 end at
 * 31,000.
 */
export function startCountdown(
  [phase, ...following]: CountdownPhase[],
  startTimeStamp: number,
): RunningCountdown | undefined {
  return phase && { phase, following, endTimeStamp: startTimeStamp + phase.duration + phaseMargin };
}

/** The phase that the clock has reached, also when several ended in the background. */
export function advanceCountdown(countdown: RunningCountdown, now: number): RunningCountdown {
  let current = countdown;
  // The next phase starts where the last one ended, not at `now`. For three phases of 30 seconds
  // and a `now` of 70,000, the ends 31,000 and 62,000 have passed and the third phase is returned.
  // When nothing follows, the finished phase is returned, with an end in the past.
  while (current.endTimeStamp < now) {
    const next = startCountdown(current.following, current.endTimeStamp);
    if (!next) break;
    current = next;
  }
  return current;
}

const milliInSec = 1000;
const secInMin = 60;
const minInHour = 60;
const maxDurationHour = 100;
const maxDuration = maxDurationHour * minInHour * secInMin * milliInSec - 1;

/** "mm:ss", from an hour on "hh:mm:ss", between 00:00 and 99:59:59. */
export function computeDisplayTime(durationInMs: number): string {
  const seconds = Math.floor(Math.min(Math.max(durationInMs, 0), maxDuration) / milliInSec);
  const minutes = Math.floor(seconds / secInMin);
  const hours = Math.floor(minutes / minInHour);
  // Hours are left out while they are 0. 3,661,000 ms are 3661 seconds, so the fields 1, 1 and 1
  // read 01:01:01.
  const fields = [...(hours ? [hours] : []), minutes % minInHour, seconds % secInMin];
  return fields.map((field) => padLeft('0', field, 2)).join(':');
}
