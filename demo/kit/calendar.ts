import type { Club } from '../data/clubs.ts';
import type { World } from '../world.ts';

// A day is a text "YYYY-MM-DD" of the club's own calendar, a moment a number of milliseconds.

export const minuteInMs = 60_000;
export const hourInMs = 60 * minuteInMs;
export const dayInMs = 24 * hourInMs;

const formats = new Map<string, Intl.DateTimeFormat>();

function offsetInMs({ timeZone }: Club, moment: number): number {
  const format =
    formats.get(timeZone) ??
    new Intl.DateTimeFormat('en', { timeZone, timeZoneName: 'longOffset' });
  formats.set(timeZone, format);
  const [, sign = '+', hours = 0, minutes = 0] =
    /GMT([+-])(\d\d):(\d\d)/.exec(format.format(moment)) ?? [];
  return (sign === '+' ? 1 : -1) * (Number(hours) * hourInMs + Number(minutes) * minuteInMs);
}

export const toIso = (moment: number): string => new Date(moment).toISOString();

export const dayOf = (club: Club, moment: number): string =>
  toIso(moment + offsetInMs(club, moment)).slice(0, 10);

export const today = (world: World, club: Club): string => dayOf(club, world.now());

export const addDays = (day: string, count: number): string =>
  toIso(Date.parse(day) + count * dayInMs).slice(0, 10);

/** Monday is 0. */
export const weekdayOf = (day: string): number => (new Date(day).getUTCDay() + 6) % 7;

/** The moment at which the club's clock shows `time` ("18:30") on that day. */
export function momentAt(club: Club, day: string, time: string): number {
  const asInUtc = Date.parse(`${day}T${time.padStart(5, '0')}:00Z`);
  // The offset at the first guess differs from the true one on the night that the clocks change.
  return asInUtc - offsetInMs(club, asInUtc - offsetInMs(club, asInUtc));
}

/** An ISO date some days from the club's today: `daysFromNow(world, club, -3, '18:30')`. */
export const daysFromNow = (world: World, club: Club, days: number, time = '12:00'): string =>
  toIso(momentAt(club, addDays(today(world, club), days), time));
