/*
 * Answers the app's questions about sessions: the planning of a day, the live classes of a period,
 * one session by its id, the stream link, and the names to filter by. The lists follow one path:
 * the requested clubs are narrowed to the member's own, planningOf gives the sessions of each club
 * and day, and the merged result is sorted again and described by toSeance. Other modules share
 * requireSession, which ties a session to a club of the member.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { Club } from '../../data/clubs.ts';
import type { ClubEnv } from '../../http/access.ts';
import { readQuery } from '../../http/input.ts';
import { requireOwnClub } from '../../http/membership.ts';
import { refuse } from '../../http/refusal.ts';
import { addDays, today } from '../../kit/calendar.ts';
import { inLanguage } from '../../kit/language.ts';
import { demoClip } from '../../pictures/addresses.ts';
import { type Athlete, clubsOf, type World } from '../../world.ts';
import { noRoom } from './staff.ts';
import { byStart, findSession, hasLiveStream, planningOf, type Session } from './timetable.ts';
import { toSeance } from './toSeance.ts';
import { wallClockOf } from './wallClock.ts';

const daysPlannedAhead = 35;

export const clubList = z.string().max(2_000);
/**
 * Admits whole seconds without a fraction or an offset, the same layout as a session's starts, so
 * that the two can be compared as texts.
 */
export const localTime = z.iso.datetime({ local: true, precision: 0 });

/** A stored filter may still name a club that the member has left. That is no reason to refuse. */
export const ownClubsAmong = (world: World, athlete: Athlete, ids = ''): Club[] =>
  clubsOf(world, athlete.id).filter(({ record }) => ids.split(',').includes(record.id));

/**
 * Days are ISO texts, so they compare in date order. The limit is inclusive: the 35th day from
 * today is planned, the 36th is not. Past days pass.
 */
export const isPlanned = (world: World, club: Club, day: string): boolean =>
  day <= addDays(today(world, club), daysPlannedAhead);

export function requireSession(
  world: World,
  athlete: Athlete,
  id: string,
  clubId?: string,
): Session {
  const club = requireOwnClub(world, athlete, clubId);
  const session = findSession(world, id);
  // Compares club objects, which also covers a missing session. A session of another club gets the
  // same 404 as an unknown id.
  return session?.club === club ? session : refuse(404, { resource: { type: 'Seance' } });
}

const sevenDaysFrom = (day: string) => Array.from({ length: 7 }, (_, days) => addDays(day, days));

/**
 * Makes a new router on each call, so seance and live can each add their own list at '/' without
 * sharing it.
 */
const details = (world: World) =>
  new Hono<ClubEnv>().get('/:id', (c) => {
    const session = requireSession(world, c.var.athlete, c.req.param('id'), c.req.query('clubId'));
    return c.json(toSeance(world, session));
  });

export const seance = (world: World) =>
  details(world).get('/', (c) => {
    const { clubs, date_min } = readQuery(c, z.object({ clubs: clubList, date_min: localTime }));
    const day = date_min.slice(0, 10);
    // Today depends on the club's time zone, so the limit is tested club by club. Only the date of
    // date_min counts; its time is dropped.
    const sessions = ownClubsAmong(world, c.var.athlete, clubs)
      .filter((club) => isPlanned(world, club, day))
      .flatMap((club) => planningOf(world, club, day, wallClockOf(world, club)));
    return c.json(sessions.sort(byStart).map((session) => toSeance(world, session)));
  });

/** The live classes that overlap a period of at most eight days. */
export const live = (world: World) =>
  details(world).get('/', (c) => {
    const period = z.object({
      clubs: clubList,
      date_min: localTime,
      date_max: localTime.optional(),
    });
    // Without date_max, '9999' stands in as a text that sorts after the usual dates, so no day is
    // cut off.
    const { clubs, date_min: from, date_max: until = '9999' } = readQuery(c, period);
    const day = from.slice(0, 10);
    // A bare date sorts before the same date with a time, so the last day stays in: until
    // "2030-05-07T10:00:00" keeps "2030-05-07" and drops "2030-05-08".
    const days = [...sevenDaysFrom(day), addDays(day, 7)].filter((each) => each <= until);
    // Passing from as the current time makes planningOf pick the stream hours around the start of
    // the period. The filter drops a class that ends exactly at from and keeps one that starts
    // exactly at until.
    const sessions = ownClubsAmong(world, c.var.athlete, clubs)
      .flatMap((club) => days.flatMap((each) => planningOf(world, club, each, from)))
      .filter(({ course, starts, ends }) => course.isLive && ends > from && starts <= until);
    return c.json(sessions.sort(byStart).map((session) => toSeance(world, session)));
  });

export const liveLink = (world: World) =>
  new Hono<ClubEnv>().get('/:clubId', (c) => {
    const club = requireOwnClub(world, c.var.athlete, c.req.param('clubId'));
    // A club without a stream gets a null link, not a refusal.
    return c.json({ liveServerSecureLink: hasLiveStream(club) ? demoClip.hls : null });
  });

/**
 * A reader returns undefined where a session has no such name, and names drops those.
 */
const nameReaders = {
  class: ({ club, course }: Session) => inLanguage(club, course.name),
  coach: ({ coach }: Session) => coach?.name,
  room: ({ room }: Session) => (room === noRoom ? undefined : room),
};

/** The classes, coaches or rooms of a week, for the clubs of `?club=id,id`. */
export const names = (kind: keyof typeof nameReaders) => (world: World) =>
  new Hono<ClubEnv>().get('/', (c) =>
    c.json(
      ownClubsAmong(world, c.var.athlete, c.req.query('club')).flatMap((club) => {
        const now = wallClockOf(world, club);
        const week = sevenDaysFrom(today(world, club)).flatMap((day) =>
          planningOf(world, club, day, now),
        );
        // The set keeps the order in which names first occur in the week. The id below is just a
        // name's place in that order, so it can change with the week.
        const found = new Set(week.flatMap((session) => nameReaders[kind](session) ?? []));
        return [...found].map((name, place) => ({
          id: `${club.record.id}-${kind}-${place}`,
          name,
        }));
      }),
    ),
  );
