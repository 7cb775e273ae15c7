/*
 * Serves a member's measurement points and a club's assessment appointments, and joins these
 * routes with the imported ones into one subject. The points live in a map per member that the
 * four biometric routes share; the first list request for a club puts sample history into it.
 * Appointments keep no state: the list and the page behind each link work out the same array, and
 * a position in it ties them together. The api routes read the athlete from the request context,
 * the pages do without one.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { z } from 'zod';
import type { Club } from '../../data/clubs.ts';
import type { ClubEnv } from '../../http/access.ts';
import { readBody, readQuery, text } from '../../http/input.ts';
import { requireClub, requireOwnClub } from '../../http/membership.ts';
import { ownAddress } from '../../http/ownAddress.ts';
import { page } from '../../http/page.ts';
import { refuse } from '../../http/refusal.ts';
import { daysFromNow } from '../../kit/calendar.ts';
import { idOf, newId } from '../../kit/ids.ts';
import { inLanguage } from '../../kit/language.ts';
import { perClient, perMember } from '../../kit/state.ts';
import type { Subject } from '../../subject.ts';
import type { Athlete, World } from '../../world.ts';
import { bodyReport } from './bodyReport.ts';
import { customForm, customFormAnswer } from './customForm.ts';
import { assessmentFiles, report } from './documents.ts';
import { formReport } from './formReport.ts';
import { type BiometricType, biometricTypes, readingOf } from './progress.ts';

const reading = z.object({ date: z.iso.datetime(), value: z.number().min(0).max(1_000) });
const series = z.object({ clubId: text, type: z.enum(biometricTypes) });

type Point = { id: string } & z.output<typeof reading> & z.output<typeof series>;

/**
 * Counts up from the first day and stays below 365: every(28, 22) has ceil(343 / 28) = 13 places
 * and ends at 22 + 12 * 28 = 358.
 */
const every = (days: number, from: number) =>
  Array.from({ length: Math.ceil((365 - from) / days) }, (_, place) => from + place * days);

/** She steps on the scales every week, lately more often, and takes the rest once a month. */
const daysAgoOf = (type: BiometricType) =>
  type === 'TYPE_WEIGHT' ? [1, 2, 4, 6, ...every(7, 8)] : [2, 8, ...every(28, 22)];

/** The member's points in all clubs, by id. */
const pointsOf = perMember(() => new Map<string, Point>());

/**
 * The ids are derived from the member, club, type and day, so a second run would bring back
 * deleted points and overwrite changed ones. It relies on perClient to run it once for a member
 * and club.
 */
const addHistoryOnce = perClient((world, athlete, club) => {
  if (!athlete.hasHistory) return;
  const clubId = club.record.id;
  for (const type of biometricTypes) {
    for (const daysAgo of daysAgoOf(type)) {
      const id = idOf('biometric', athlete.id, clubId, type, daysAgo);
      const date = daysFromNow(world, club, -daysAgo, '07:30');
      pointsOf(world, athlete).set(id, { id, clubId, type, date, value: readingOf(type, daysAgo) });
    }
  }
});

const requirePoint = (world: World, athlete: Athlete, id: string): Point =>
  pointsOf(world, athlete).get(id) ?? refuse(404, { resource: { type: 'Biometric' } });

const biometric = (world: World) =>
  new Hono<ClubEnv>()
    .get('/', (c) => {
      const { clubId, type } = readQuery(c, series);
      // Has to come before the points are read, or the first list would lack the history. The club
      // is checked while the arguments are worked out, so a refused club gets no history.
      addHistoryOnce(world, c.var.athlete, requireOwnClub(world, c.var.athlete, clubId));
      const points = [...pointsOf(world, c.var.athlete).values()];
      return c.json(points.filter((point) => point.clubId === clubId && point.type === type));
    })
    .post('/', async (c) => {
      const point = { id: newId(), ...(await readBody(c, series.extend(reading.shape))) };
      requireOwnClub(world, c.var.athlete, point.clubId);
      pointsOf(world, c.var.athlete).set(point.id, point);
      return c.json(point, 201);
    })
    .patch('/:id', async (c) => {
      const point = requirePoint(world, c.var.athlete, c.req.param('id'));
      // Both date and value are required, while clubId and type can't be changed, so a point stays
      // in its series. The stored object itself is changed, which is why no set follows.
      return c.json(Object.assign(point, await readBody(c, reading)));
    })
    .delete('/:id', (c) => {
      const { id } = requirePoint(world, c.var.athlete, c.req.param('id'));
      pointsOf(world, c.var.athlete).delete(id);
      return c.body(null, 204);
    });

/**
 * An entry's position goes into its id and link, so both languages need the same appointments in
 * the same order.
 */
const appointments = {
  en: [
    {
      title: 'Full assessment (45 min)',
      text: 'A coach takes your measurements, tests your mobility, strength and stamina, and sets goals with you.',
      hours: 'Monday to Friday, 8:00 to 19:00. Ask at the reception for the next free time.',
    },
    {
      title: 'Progress check (20 min)',
      text: 'A body analysis and a short talk about what to change. Come before you train, not after.',
      hours:
        'Tuesday, Thursday and Saturday mornings. Ask at the reception for the next free time.',
    },
  ],
  fr: [
    {
      title: 'Bilan complet (45 min)',
      text: 'Un coach prend vos mesures, teste mobilité, force et endurance, puis fixe vos objectifs avec vous.',
      hours: 'Du lundi au vendredi, de 8 h à 19 h. Demandez le prochain créneau à l’accueil.',
    },
    {
      title: 'Point d’étape (20 min)',
      text: 'Une analyse corporelle et un court échange sur la suite. Venez avant votre séance.',
      hours: 'Mardi, jeudi et samedi matin. Demandez le prochain créneau à l’accueil.',
    },
  ],
};

/**
 * A small club offers none: its list is empty and its booking pages end in 404.
 */
const appointmentsOf = (club: Club) =>
  club.size === 'small' ? [] : inLanguage(club, appointments);

const bookingBilanLink = (world: World) =>
  new Hono<ClubEnv>().get('/', (c) => {
    const club = requireOwnClub(world, c.var.athlete, c.req.query('clubId'));
    return c.json(
      appointmentsOf(club).map(({ title }, place) => ({
        id: idOf('bookingBilanLink', club.record.id, place),
        title,
        link: ownAddress(`assessment-booking/${club.record.id}/${place}`),
      })),
    );
  });

const assessmentBookingPage = (world: World) =>
  new Hono().get('/:clubId/:place', (c) => {
    // Membership can't be asked for here, as a page opened from a link has no athlete.
    const club = requireClub(world, c.req.param('clubId'));
    // '1' leads to the progress check. 'x' becomes NaN and '2' lies past the end, so both find
    // undefined and are refused.
    const { title, text, hours } =
      appointmentsOf(club)[Number(c.req.param('place'))] ?? refuse(404);
    const content = html`<p>${text}</p><h2>${club.record.name}</h2><p>${hours}</p>`;
    return c.html(page(title, content, club.language === 'fr' ? 'fr' : 'en'));
  });

/**
 * The page keys are the first part of public addresses: bookingBilanLink and publishPdf write the
 * same words into their links, so a key and its link must change together.
 */
export const assessmentsSubject: Subject = {
  api: {
    biometric,
    bodyReport,
    bookingBilanLink,
    customForm,
    customFormAnswer,
    formReport,
    report,
  },
  pages: { 'assessment-booking': assessmentBookingPage, 'assessment-files': assessmentFiles },
};
