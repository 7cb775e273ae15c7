import { type Club, clubIdOf } from '../../data/clubs.ts';
import { addDays, today, weekdayOf } from '../../kit/calendar.ts';
import { createRandom } from '../../kit/random.ts';
import type { World } from '../../world.ts';
import { type Session, timetableOf } from './timetable.ts';

const daysOfHistory = 120;

/** When a regular comes on each weekday, Monday first. */
const habits = [
  ['17:00', '13:15'],
  [],
  ['07:15', '06:30'],
  ['18:15'],
  [],
  ['09:30', '10:30', '14:30'],
  [],
];

/** Days from today, and the time. The class at 18:00 is full, so that one is on the waiting list. */
const plans: Record<string, [number, string][]> = {
  [clubIdOf.harbourLane]: [
    [0, '21:00'],
    [1, '09:30'],
    [1, '18:15'],
    [2, '18:00'],
    [4, '17:00'],
  ],
  [clubIdOf.halleVapeur]: [[6, '09:30']],
  [clubIdOf.quaiNeuf]: [[9, '12:30']],
};

/** The classes that a long-standing member has been to in a club, and has booked. */
export function sessionsOfRegular(world: World, club: Club): Session[] {
  const first = today(world, club);
  const random = createRandom('attendance', club.record.id);
  const past = Array.from({ length: club.size === 'full' ? daysOfHistory : 0 }, (_, place) => {
    const days = place - daysOfHistory;
    const time = random.chance(0.75) ? random.pick(habits[weekdayOf(addDays(first, days))]) : '';
    return [days, time] as const;
  });
  // Nobody trains in two towns on one day: the first month was spent in the other club.
  const isHome = club.record.id === clubIdOf.harbourLane;
  const visits = past.filter(([days, time]) => time && days > -90 === isHome);
  return [...visits, ...(plans[club.record.id] ?? [])].flatMap(([days, time]) =>
    timetableOf(world, club, addDays(first, days)).classes.filter(({ starts }) =>
      starts.endsWith(`${time}:00`),
    ),
  );
}
