/*
 * Decides whether a session may be booked or a booking cancelled. Each check hands `refuseFirst` a
 * map of reasons whose key order is their priority, and the first truthy one becomes a 409. Times
 * are compared as text, so they must share one fixed-width format.
 */
import { refuse } from '../../http/refusal.ts';
import { addDays, weekdayOf } from '../../kit/calendar.ts';
import type { Athlete, World } from '../../world.ts';
import { attendanceOf, type Entry, entriesOf } from './ledger.ts';
import { bookingRightsOf } from './rights.ts';
import type { Session } from './timetable.ts';
import { addMinutes, wallClockOf } from './wallClock.ts';

const mostUpcomingBookings = 12;
const longestWaitingList = 8;

/**
 * Opens at noon, 28 days ahead unless the course says otherwise: with 7, a session on the 30th
 * opens on the 23rd.
 */
export const opensAt = ({ starts, course }: Session): string =>
  `${addDays(starts.slice(0, 10), -(course.opensDaysAhead ?? 28))}T12:00:00`;

function mondayOf({ starts }: Session): string {
  const day = starts.slice(0, 10);
  return addDays(day, -weekdayOf(day));
}

/** Refuses with the first reason that applies. */
function refuseFirst(reasons: Record<string, unknown>): void {
  const reason = Object.keys(reasons).find((code) => reasons[code]);
  if (reason) refuse(409, { reason });
}

export function checkBooking(
  world: World,
  athlete: Athlete,
  session: Session,
  acceptsWaiting: boolean,
): void {
  const { club, course, court, starts } = session;
  const now = wallClockOf(world, club);
  const rights = bookingRightsOf(world, athlete, club);
  // Bookings at other clubs count towards neither the weekly nor the overall limit.
  const booked = entriesOf(world, athlete)
    .map((entry) => entry.session)
    .filter((other) => other.club === club);
  const thisWeek = booked.filter(
    (other) => other.course === course && mondayOf(other) === mondayOf(session),
  );
  const { isFull, waitingCount } = attendanceOf(world, session);
  const isMistimed = starts <= now || now < opensAt(session);

  // Order matters: `isMistimed` also holds for a past session, so `PAST_CLASS` must come before
  // `TOO_EARLY_TO_BOOK`. A full session passes `FULL_BEFORE` when waiting is possible and
  // accepted, until eight are waiting.
  refuseFirst({
    NO_BOOKING: !course.places,
    ALREADY_BOOKED: booked.some(({ id }) => id === session.id),
    BOOKING_TIME_NOT_RIGHT: court && isMistimed,
    PAST_CLASS: starts <= now,
    TOO_EARLY_TO_BOOK: isMistimed,
    CONTACT_DEBT: course.isBilled && rights.hasDebt,
    MISSING_SUBSCRIPTION_REQUIREMENT:
      (course.needsPremium && !rights.hasPremium) || (course.tickets ?? 0) > rights.tickets,
    WEEK_LIMIT_REACHED: course.timesPerWeek && thisWeek.length >= course.timesPerWeek,
    BOOKING_LIMIT_REACHED:
      booked.filter((other) => other.starts > now).length >= mostUpcomingBookings,
    FULL_BEFORE: isFull && (court || course.hasNoWaitingList || !acceptsWaiting),
    FULL_WAITING_LIST: isFull && waitingCount >= longestWaitingList,
  });
}

export function checkCancellation(world: World, { session, isWaiting }: Entry): void {
  const { club, course, starts } = session;
  const now = wallClockOf(world, club);
  // With 2 hours' notice, an 18:00 booking can be cancelled at 16:00 but not at 16:01. A waiting
  // entry may leave until the start.
  refuseFirst({
    PAST_CLASS: starts <= now,
    TOO_LATE_TO_CANCEL: !isWaiting && addMinutes(now, (course.cancelHoursAhead ?? 0) * 60) > starts,
  });
}
