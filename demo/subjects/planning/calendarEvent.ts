/*
 * Serves a member's planned workouts as calendar events. For each club that `historyClubsOf`
 * returns, the first six workouts at most are paired by position with the six entries of `dates`,
 * so the third falls two days before today at 12:15. The slice keeps `dates[place]` within the
 * table.
 */
import { Hono } from 'hono';
import type { ClubEnv } from '../../http/access.ts';
import { daysFromNow } from '../../kit/calendar.ts';
import { idOf } from '../../kit/ids.ts';
import { perMember } from '../../kit/state.ts';
import type { World } from '../../world.ts';
import { historyClubsOf, listedFor } from '../training/historyClubs.ts';
import { clubWorkoutsOf } from '../training/workouts/workouts.ts';

/** Days from today, and the time. */
const dates = [
  [5, '07:30'],
  [3, '18:00'],
  [-2, '12:15'],
  [-5, '18:30'],
  [-5, '07:00'],
  [-9, '19:00'],
] as const;

const eventsOf = perMember((world, athlete) =>
  historyClubsOf(world, athlete).flatMap((club) =>
    clubWorkoutsOf(world, club)
      .slice(0, dates.length)
      .map(({ id, name }, place) => ({
        id: idOf('calendarEvent', athlete.id, id),
        workout: { id, name },
        date: daysFromNow(world, club, dates[place][0], dates[place][1]),
        clubId: club.record.id,
        isHistory: true,
      })),
  ),
);

/**
 * `clubId` and `isHistory` are still on the events when the filter runs, and the last step drops
 * them from the response.
 */
export const calendarEvent = (world: World) =>
  new Hono<ClubEnv>().get('/', (c) =>
    c.json(
      eventsOf(world, c.var.athlete)
        .filter(listedFor(world, c))
        .map(({ id, workout, date }) => ({ id, workout, date })),
    ),
  );
