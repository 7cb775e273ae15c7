import { type Club, clubIdOf } from '../../data/clubs.ts';
import { addDays, today, weekdayOf } from '../../kit/calendar.ts';
import { idOf, newId } from '../../kit/ids.ts';
import { createRandom } from '../../kit/random.ts';
import { perWorld } from '../../kit/state.ts';
import { type Athlete, clubsOf, type World } from '../../world.ts';
import { bookingRightsOf } from './rights.ts';
import { type Session, timetableOf } from './timetable.ts';

export type Entry = {
  id: string;
  athleteId: string;
  session: Session;
  isWaiting: boolean;
  isCancelled?: boolean;
};

const ledgerOf = perWorld((world) => ({
  /** In the order of booking, which is the order of the waiting lists. */
  entries: [...world.athletes.values()]
    .filter(({ hasHistory }) => hasHistory)
    .flatMap(({ id: athleteId }) =>
      clubsOf(world, athleteId)
        .flatMap((club) => sessionsOfRegular(world, club))
        .map(
          (session): Entry => ({
            id: idOf('booking', athleteId, session.id),
            athleteId,
            session,
            isWaiting: session.waitingRegulars > 0,
          }),
        ),
    ),
  /** How many of a session's waiting regulars have got a place. */
  promoted: new Map<string, number>(),
}));

/** Everything that the member has booked, with what a club has kept of the cancelled bookings. */
export const bookingsOf = (world: World, athlete: Athlete): Entry[] =>
  ledgerOf(world).entries.filter(({ athleteId }) => athleteId === athlete.id);

export const entriesOf = (world: World, athlete: Athlete): Entry[] =>
  bookingsOf(world, athlete).filter(({ isCancelled }) => !isCancelled);

export function attendanceOf(world: World, session: Session) {
  const { entries, promoted } = ledgerOf(world);
  const movedUp = promoted.get(session.id) ?? 0;
  // A deleted account holds no place.
  const members = entries.filter(
    (entry) =>
      entry.session.id === session.id && !entry.isCancelled && world.athletes.has(entry.athleteId),
  );
  const queue = members.filter(({ isWaiting }) => isWaiting);
  const taken = session.regulars + movedUp + members.length - queue.length;
  const regularsAhead = session.waitingRegulars - movedUp;
  return {
    taken,
    isFull: taken >= (session.course.places ?? Number.POSITIVE_INFINITY),
    waitingCount: regularsAhead + queue.length,
    regularsAhead,
    queue,
  };
}

export function addEntry(world: World, athlete: Athlete, session: Session): Entry {
  const isWaiting = attendanceOf(world, session).isFull;
  const entry = { id: newId(), athleteId: athlete.id, session, isWaiting };
  ledgerOf(world).entries.push(entry);
  bookingRightsOf(world, athlete, session.club).tickets -= session.course.tickets ?? 0;
  return entry;
}

/** Returns the ticket, and gives the place to whoever has waited longest. */
export function removeEntry(world: World, athlete: Athlete, entry: Entry): void {
  const ledger = ledgerOf(world);
  const { session } = entry;
  if (session.club.keepsCancelledBookings) entry.isCancelled = true;
  else ledger.entries = ledger.entries.filter((other) => other !== entry);
  bookingRightsOf(world, athlete, session.club).tickets += session.course.tickets ?? 0;

  const { isFull, regularsAhead, queue } = attendanceOf(world, session);
  if (isFull) return;
  if (regularsAhead > 0)
    ledger.promoted.set(session.id, (ledger.promoted.get(session.id) ?? 0) + 1);
  else if (queue[0]) queue[0].isWaiting = false;
}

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
function sessionsOfRegular(world: World, club: Club): Session[] {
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
