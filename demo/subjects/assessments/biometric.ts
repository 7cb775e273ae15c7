/*
 * Lists, adds, changes and deletes a member's measurement points. One map per member holds the
 * points of all clubs, so the list filters by club and type. Sample history enters that map on the
 * first list request for a club, not on a POST, and points are listed in the order they were
 * inserted, not by date.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { ClubEnv } from '../../http/access.ts';
import { readBody, readQuery, text } from '../../http/input.ts';
import { requireOwnClub } from '../../http/membership.ts';
import { refuse } from '../../http/refusal.ts';
import { daysFromNow } from '../../kit/calendar.ts';
import { idOf, newId } from '../../kit/ids.ts';
import { perClient, perMember } from '../../kit/state.ts';
import type { Athlete, World } from '../../world.ts';
import { type BiometricType, biometricTypes, readingOf } from './progress.ts';

/**
 * Both bounds of the value are allowed. The date needs a time and a final Z: a bare day fails, and
 * so does an offset.
 */
const reading = z.object({ date: z.iso.datetime(), value: z.number().min(0).max(1_000) });
const series = z.object({ clubId: text, type: z.enum(biometricTypes) });

type Point = { id: string } & z.output<typeof reading> & z.output<typeof series>;

const every = (days: number, from: number) =>
  Array.from({ length: Math.ceil((365 - from) / days) }, (_, place) => from + place * days);

/** She steps on the scales every week, lately more often, and takes the rest once a month. */
const daysAgoOf = (type: BiometricType) =>
  type === 'TYPE_WEIGHT' ? [1, 2, 4, 6, ...every(7, 8)] : [2, 8, ...every(28, 22)];

/** The member's points in all clubs, by id. */
const pointsOf = perMember(() => new Map<string, Point>());

/**
 * One run adds 4 + 51 = 55 weights and 2 + 13 = 15 points of each other type. The days within a
 * type differ, so no id overwrites another.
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

/**
 * Only the member's own map is searched, so another member's id gets the same 404 as an unknown
 * one.
 */
const requirePoint = (world: World, athlete: Athlete, id: string): Point =>
  pointsOf(world, athlete).get(id) ?? refuse(404, { resource: { type: 'Biometric' } });

export const biometric = (world: World) =>
  new Hono<ClubEnv>()
    .get('/', (c) => {
      const { clubId, type } = readQuery(c, series);
      addHistoryOnce(world, c.var.athlete, requireOwnClub(world, c.var.athlete, clubId));
      const points = [...pointsOf(world, c.var.athlete).values()];
      return c.json(points.filter((point) => point.clubId === clubId && point.type === type));
    })
    .post('/', async (c) => {
      const point = { id: newId(), ...(await readBody(c, series.extend(reading.shape))) };
      // Stands before the set, so that a refused club leaves no point behind.
      requireOwnClub(world, c.var.athlete, point.clubId);
      pointsOf(world, c.var.athlete).set(point.id, point);
      return c.json(point, 201);
    })
    .patch('/:id', async (c) => {
      const point = requirePoint(world, c.var.athlete, c.req.param('id'));
      return c.json(Object.assign(point, await readBody(c, reading)));
    })
    .delete('/:id', (c) => {
      const { id } = requirePoint(world, c.var.athlete, c.req.param('id'));
      pointsOf(world, c.var.athlete).delete(id);
      return c.body(null, 204);
    });
