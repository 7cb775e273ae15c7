import { isRecord } from '@/app/validation';
import { padLeft } from '@/localization/textFunctions';

/** Moments of the device's clock. Each pause moves `start` later; `end` is set while paused. */
export type TimeStamp = { start?: number; end?: number };
/** `laps` are times since the start, newest first. */
export type TimerData = { timeStamp: TimeStamp; laps: number[] };

const milliInSec = 1000;
const secInMin = 60;
const minInHour = 60;
const maxHour = 100;
/** From here on the display stands still. */
export const maxValue = milliInSec * secInMin * minInHour * maxHour;

export const idleTimer: TimerData = { timeStamp: {}, laps: [] };

export const isStarted = ({ start }: TimeStamp): boolean => start !== undefined;
export const isRunning = ({ start, end }: TimeStamp): boolean =>
  start !== undefined && end === undefined;

/** Never negative, also when the device's clock has been set back. */
export const elapsedTime = ({ start, end }: TimeStamp, now: number): number =>
  Math.max(0, (end ?? now) - (start ?? now));

/** Starts, pauses or resumes. */
export function toggled(timeStamp: TimeStamp, now: number): TimeStamp {
  if (isRunning(timeStamp)) return { start: timeStamp.start, end: now };
  return { start: now - elapsedTime(timeStamp, now) };
}

const isWhole = (value: unknown): value is number => Number.isInteger(value);

/** Makes a stopwatch of whatever the device has stored. */
export function readTimerData(stored: unknown): TimerData {
  if (!isRecord(stored)) return idleTimer;
  const laps = Array.isArray(stored.laps) ? stored.laps.filter(isWhole) : [];
  if (!isRecord(stored.timeStamp)) return { timeStamp: {}, laps };
  const { start, end } = stored.timeStamp;
  if (!isWhole(start)) return { timeStamp: {}, laps };
  return { timeStamp: isWhole(end) ? { start, end } : { start }, laps };
}

function computeDisplayTime(duration: number) {
  const seconds = Math.floor(duration / milliInSec);
  const minutes = Math.floor(seconds / secInMin);
  return [
    padLeft('0', duration % milliInSec, 3),
    padLeft('0', seconds % secInMin, 2),
    padLeft('0', minutes % minInHour, 2),
    padLeft('0', Math.floor(minutes / minInHour), 2),
  ] as const;
}

/** "04:07" with ".250", and from the first hour on "01:04:07" alone. */
export function formatDuration(duration: number): [whole: string, fraction: string] {
  const [milliseconds, seconds, minutes, hours] = computeDisplayTime(Math.max(0, duration));
  return hours === '00'
    ? [`${minutes}:${seconds}`, `.${milliseconds}`]
    : [`${hours}:${minutes}:${seconds}`, ''];
}
