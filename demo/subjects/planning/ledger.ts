import { idOf, newId } from '../../kit/ids.ts';
import { perWorld } from '../../kit/state.ts';
import { type Athlete, clubsOf, type World } from '../../world.ts';
import { sessionsOfRegular } from './history.ts';
import { bookingRightsOf } from './rights.ts';
import type { Session } from './timetable.ts';

export type Entry = { id: string; athleteId: string; session: Session; isWaiting: boolean };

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

export const entriesOf = (world: World, athlete: Athlete): Entry[] =>
  ledgerOf(world).entries.filter(({ athleteId }) => athleteId === athlete.id);

export function attendanceOf(world: World, session: Session) {
  const { entries, promoted } = ledgerOf(world);
  const movedUp = promoted.get(session.id) ?? 0;
  // A deleted account holds no place.
  const members = entries.filter(
    (entry) => entry.session.id === session.id && world.athletes.has(entry.athleteId),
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
  ledger.entries = ledger.entries.filter((other) => other !== entry);
  bookingRightsOf(world, athlete, session.club).tickets += session.course.tickets ?? 0;

  const { isFull, regularsAhead, queue } = attendanceOf(world, session);
  if (isFull) return;
  if (regularsAhead > 0)
    ledger.promoted.set(session.id, (ledger.promoted.get(session.id) ?? 0) + 1);
  else if (queue[0]) queue[0].isWaiting = false;
}
