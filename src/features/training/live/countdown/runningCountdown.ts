import type { CountdownPhase } from './getCountdown';

export type RunningCountdown = {
  phase: CountdownPhase;
  endTimeStamp: number;
  following: CountdownPhase[];
};

/** Lets a phase show its full duration for a second, and 00:00 for another. */
const phaseMargin = 1000;

export function startCountdown(
  [phase, ...following]: CountdownPhase[],
  startTimeStamp: number,
): RunningCountdown | undefined {
  return phase && { phase, following, endTimeStamp: startTimeStamp + phase.duration + phaseMargin };
}

/** The phase that the clock has reached, also when several ended in the background. */
export function advanceCountdown(countdown: RunningCountdown, now: number): RunningCountdown {
  let current = countdown;
  while (current.endTimeStamp < now) {
    const next = startCountdown(current.following, current.endTimeStamp);
    if (!next) break;
    current = next;
  }
  return current;
}
