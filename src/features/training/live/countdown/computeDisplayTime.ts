/*
 * Formats milliseconds as a clock text and cuts off parts of a second.
 */
import { padLeft } from '@/localization/textFunctions';

const milliInSec = 1000;
const secInMin = 60;
const minInHour = 60;
const maxDurationHour = 100;
/**
 * One millisecond below 100 hours, so that the hours never need a third digit.
 */
const maxDuration = maxDurationHour * minInHour * secInMin * milliInSec - 1;

/** "mm:ss", from an hour on "hh:mm:ss", between 00:00 and 99:59:59. */
export function computeDisplayTime(durationInMs: number): string {
  const seconds = Math.floor(Math.min(Math.max(durationInMs, 0), maxDuration) / milliInSec);
  const minutes = Math.floor(seconds / secInMin);
  const hours = Math.floor(minutes / minInHour);
  // 3,725,000 ms give 1, 2 and 5, read as 01:02:05.
  const fields = [...(hours ? [hours] : []), minutes % minInHour, seconds % secInMin];
  return fields.map((field) => padLeft('0', field, 2)).join(':');
}
