/*
 * Offers the free periods of a club's courts and books one of them. The search lists slots for
 * each court on one day, and a booking sends back the ids, start and length of a slot, from which
 * the period is looked up again in the timetable. Booked periods go into the same ledger as
 * classes, so a booking makes the slot disappear from the next search.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { Club } from '../../data/clubs.ts';
import type { ClubEnv } from '../../http/access.ts';
import { readBody, readQuery, text } from '../../http/input.ts';
import { requireOwnClub } from '../../http/membership.ts';
import { refuse } from '../../http/refusal.ts';
import { inLanguage } from '../../kit/language.ts';
import type { World } from '../../world.ts';
import { toBooking } from './booking.ts';
import { checkBooking } from './bookingRules.ts';
import { courses } from './courses.ts';
import { addEntry, attendanceOf } from './ledger.ts';
import { clubList, isPlanned, localTime, ownClubsAmong } from './seance.ts';
import { timetableOf } from './timetable.ts';
import { wallClockOf } from './wallClock.ts';

/**
 * A court whose periods are all past or taken is still returned, with an empty `timeSlots`.
 */
function freeCourtsOf(world: World, club: Club, day: string) {
  // Compared with `starts` as text, so both need the same format. A period that starts at this
  // very moment is no longer offered.
  const now = wallClockOf(world, club);
  const { courtPeriods } = timetableOf(world, club, day);
  // `?? []` lets `flatMap` skip periods without a court. The set removes duplicates by identity,
  // which is also how the filter below matches periods to a court.
  const courts = new Set(courtPeriods.flatMap(({ court }) => court ?? []));
  return [...courts].map((court) => {
    const { name, detail, minutes } = courses[court.courseKey];
    return {
      resource: {
        id: court.id,
        name: inLanguage(club, court.name),
        description: inLanguage(club, court.detail),
      },
      activities: [
        {
          id: court.activityId,
          name: inLanguage(club, name),
          description: detail?.[club.language],
        },
      ],
      timeSlots: courtPeriods
        .filter(
          (period) =>
            period.court === court && period.starts > now && !attendanceOf(world, period).isFull,
        )
        .map(({ starts }) => ({ startTime: starts, duration: minutes })),
      vlClub: { id: club.record.id },
    };
  });
}

const slotRequest = z.object({
  clubId: text,
  resourceId: z.number(),
  activityId: z.number(),
  startDate: localTime,
  length: z.number(),
});

export const openSlot = (world: World) =>
  new Hono<ClubEnv>()
    .get('/', (c) => {
      const { clubs, dateMin } = readQuery(c, z.object({ clubs: clubList, dateMin: z.iso.date() }));
      return c.json(
        ownClubsAmong(world, c.var.athlete, clubs)
          .filter((club) => isPlanned(world, club, dateMin))
          .flatMap((club) => freeCourtsOf(world, club, dateMin)),
      );
    })
    .post('/', async (c) => {
      const { clubId, resourceId, activityId, startDate, length } = await readBody(c, slotRequest);
      const club = requireOwnClub(world, c.var.athlete, clubId);
      // The first ten characters of the start are its date, which picks the timetable. All four
      // values have to match, so a made-up length or time finds nothing.
      const period = timetableOf(world, club, startDate.slice(0, 10)).courtPeriods.find(
        ({ court, starts, course }) =>
          court?.id === resourceId &&
          court.activityId === activityId &&
          starts === startDate &&
          course.minutes === length,
      );
      if (!period) return refuse(409, { reason: 'NO_BOOKING' });
      checkBooking(world, c.var.athlete, period, false);
      // There is no `await` between the check and this call, so no other request can take the
      // court in between.
      return c.json(toBooking(addEntry(world, c.var.athlete, period)), 201);
    });
