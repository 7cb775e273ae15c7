/*
 * Lets a member list, read, make and cancel bookings. The ledger holds the entries; the booking
 * rules get to refuse before anything is added or removed.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { ClubEnv } from '../../http/access.ts';
import { readBody, text } from '../../http/input.ts';
import { refuse } from '../../http/refusal.ts';
import { inLanguage } from '../../kit/language.ts';
import type { Athlete, World } from '../../world.ts';
import { checkBooking, checkCancellation } from './bookingRules.ts';
import {
  addEntry,
  attendanceOf,
  bookingsOf,
  type Entry,
  entriesOf,
  removeEntry,
} from './ledger.ts';
import { requireSession } from './seance.ts';

export function toBooking({ id, session, isWaiting, isCancelled = false }: Entry) {
  const { club, course, starts, ends, room } = session;
  return {
    id,
    seance: { id: session.id, name: inLanguage(club, course.name), starts, ends },
    vlClub: { id: club.record.id },
    room: { name: room },
    waiting: isWaiting,
    canceled: isCancelled,
    costSignIn: course.tickets ?? 0,
  };
}

const bookingRequest = z.object({
  seance: z.object({ id: text, vlClubId: text }),
  waiting: z.boolean().default(false),
});

export function booking(world: World) {
  // Searches the athlete's own entries, so another member's booking id gets the same 404 as one
  // already cancelled.
  const requireEntry = (athlete: Athlete, id: string): Entry =>
    entriesOf(world, athlete).find((entry) => entry.id === id) ??
    refuse(404, { reason: 'ALREADY_CANCELLED', resource: { type: 'Booking' } });

  return new Hono<ClubEnv>()
    .get('/', (c) => c.json(bookingsOf(world, c.var.athlete).map(toBooking)))
    .get('/:id', (c) => {
      const entry = requireEntry(c.var.athlete, c.req.param('id'));
      const { regularsAhead, queue } = attendanceOf(world, entry.session);
      // Ranks start at 1 behind the regulars: with 2 ahead and queue index 2, the rank is 5.
      // `indexOf` compares by identity, so the queue must hold the very entry found above.
      const waitingRanking = entry.isWaiting ? regularsAhead + queue.indexOf(entry) + 1 : undefined;
      return c.json({ ...toBooking(entry), waitingRanking });
    })
    .post('/', async (c) => {
      const { seance, waiting } = await readBody(c, bookingRequest);
      const session = requireSession(world, c.var.athlete, seance.id, seance.vlClubId);
      // `waiting` is consent to be queued and is not passed on to `addEntry`. Nothing is awaited
      // between check and adding, so no other request can take the place in between.
      checkBooking(world, c.var.athlete, session, waiting);
      return c.json(toBooking(addEntry(world, c.var.athlete, session)), 201);
    })
    .delete('/:id', (c) => {
      const entry = requireEntry(c.var.athlete, c.req.param('id'));
      checkCancellation(world, entry);
      removeEntry(world, c.var.athlete, entry);
      return c.body(null, 204);
    });
}
