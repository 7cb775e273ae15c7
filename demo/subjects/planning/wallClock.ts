import type { Club } from '../../data/clubs.ts';
import { minuteInMs, toIso } from '../../kit/calendar.ts';
import type { World } from '../../world.ts';

// Classes are timed by the club's own clock, as texts "YYYY-MM-DDTHH:mm:ss" that sort as they are.

const formats = new Map<string, Intl.DateTimeFormat>();

export function wallClockOf(world: World, { timeZone }: Club): string {
  // Swedish writes dates and times in the ISO order.
  const format =
    formats.get(timeZone) ??
    new Intl.DateTimeFormat('sv', { timeZone, dateStyle: 'short', timeStyle: 'medium' });
  formats.set(timeZone, format);
  return format.format(world.now()).replace(' ', 'T');
}

export const addMinutes = (time: string, minutes: number): string =>
  toIso(Date.parse(`${time}Z`) + minutes * minuteInMs).slice(0, 19);
