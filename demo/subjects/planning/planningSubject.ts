/*
 * Mounts the planning endpoints under their API names, next to the provider's web pages. Most
 * handlers come from neighbouring modules; calendar events, favourite courses and invitations are
 * handled here, each with state kept per member. The events are worked out from the workouts of
 * the member's history clubs and are only read, while the favourites and invitations are changed
 * in place by the requests.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { ClubEnv } from '../../http/access.ts';
import { nullOr, readBody, readQuery, text } from '../../http/input.ts';
import { requireOwnClub } from '../../http/membership.ts';
import { refuse } from '../../http/refusal.ts';
import { daysFromNow } from '../../kit/calendar.ts';
import { idOf } from '../../kit/ids.ts';
import { perMember } from '../../kit/state.ts';
import type { Subject } from '../../subject.ts';
import type { World } from '../../world.ts';
import { historyClubsOf, listedFor } from '../training/historyClubs.ts';
import { clubWorkoutsOf } from '../training/workouts/workouts.ts';
import { booking } from './booking.ts';
import { openSlot } from './openSlot.ts';
import { providerPages } from './providerPages.ts';
import { live, liveLink, names, requireSession, seance } from './seance.ts';
import { isTemplateId, templateIdOf } from './toSeance.ts';

/** When the sessions of the home calendar are planned: days from today, and the time. */
const eventDates = [
  [5, '07:30'],
  [3, '18:00'],
  [-2, '12:15'],
  [-5, '18:30'],
  [-5, '07:00'],
  [-9, '19:00'],
] as const;

/**
 * A workout's place in its club's list picks the row of eventDates, so the slice keeps that index
 * within the six rows. The third workout of a club, for example, is dated two days back at 12:15.
 * The count starts again for each club.
 */
const eventsOf = perMember((world, athlete) =>
  historyClubsOf(world, athlete).flatMap((club) =>
    clubWorkoutsOf(world, club)
      .slice(0, eventDates.length)
      .map(({ id, name }, place) => ({
        id: idOf('calendarEvent', athlete.id, id),
        workout: { id, name },
        date: daysFromNow(world, club, eventDates[place][0], eventDates[place][1]),
        clubId: club.record.id,
        isHistory: true,
      })),
  ),
);

/**
 * The filter gets whole events, with clubId and isHistory; the answer then leaves those two fields
 * out.
 */
const calendarEvent = (world: World) =>
  new Hono<ClubEnv>().get('/', (c) =>
    c.json(
      eventsOf(world, c.var.athlete)
        .filter(listedFor(world, c))
        .map(({ id, workout, date }) => ({ id, workout, date })),
    ),
  );

/**
 * Being a set, it holds a course once however often it is added. The handlers below change it in
 * place, so perMember has to hand back the same set on later calls.
 */
const favoritesOf = perMember(
  (_world, { hasHistory }) =>
    new Set(hasHistory ? (['yoga', 'spin', 'reformer'] as const).map(templateIdOf) : []),
);

const favorite = z.object({ courseTemplateId: text });

const favoriteCourse = (world: World) =>
  new Hono<ClubEnv>()
    .get('/', (c) =>
      c.json([...favoritesOf(world, c.var.athlete)].map((id) => ({ courseTemplateId: id }))),
    )
    .post('/', async (c) => {
      const { courseTemplateId } = await readBody(c, favorite);
      // Checked before the set is touched, so the favourites hold only ids that templateIdOf can
      // make.
      if (!isTemplateId(courseTemplateId)) return refuse(404, { resource: { type: 'Course' } });
      favoritesOf(world, c.var.athlete).add(courseTemplateId);
      return c.body(null, 204);
    })
    .delete('/', (c) => {
      // Unlike the post, this reads the id from the query and does not check it: removing a course
      // that is no favourite changes nothing and still answers 204.
      favoritesOf(world, c.var.athlete).delete(readQuery(c, favorite).courseTemplateId);
      return c.body(null, 204);
    });

const invitationSchema = z.object({
  user: z.object({
    phone: text.min(1),
    firstname: nullOr(text),
    lastname: nullOr(text),
    email: nullOr(text),
  }),
  club: z.object({ id: text }),
  seance: z.object({ id: text }).optional(),
});

/** The friends whom a member has invited. */
export const invitationsOf = perMember((): z.output<typeof invitationSchema>[] => []);

const invitation = (world: World) =>
  new Hono<ClubEnv>().post('/', async (c) => {
    const { athlete } = c.var;
    const invited = await readBody(c, invitationSchema);
    requireOwnClub(world, athlete, invited.club.id);
    // Passing the club as well refuses a session that belongs to another club. Both checks come
    // before the push, so a refused invitation is not stored.
    if (invited.seance) requireSession(world, athlete, invited.seance.id, invited.club.id);
    invitationsOf(world, athlete).push(invited);
    return c.body(null, 204);
  });

export const planningSubject: Subject = {
  api: {
    booking,
    calendarEvent,
    class: names('class'),
    coach: names('coach'),
    'favorite/course': favoriteCourse,
    invitation,
    live,
    liveLink,
    openSlot,
    room: names('room'),
    seance,
  },
  pages: { provider: providerPages },
};
