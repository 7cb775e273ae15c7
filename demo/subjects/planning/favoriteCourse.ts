/*
 * Keeps a set of favourite course templates for each member and lets the member read, extend and
 * shorten it. Members with a history start with three favourites, the others with none.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { ClubEnv } from '../../http/access.ts';
import { readBody, readQuery, text } from '../../http/input.ts';
import { refuse } from '../../http/refusal.ts';
import { perMember } from '../../kit/state.ts';
import type { World } from '../../world.ts';
import { isTemplateId, templateIdOf } from './toSeance.ts';

const favoritesOf = perMember(
  (_world, { hasHistory }) =>
    new Set(hasHistory ? (['yoga', 'spin', 'reformer'] as const).map(templateIdOf) : []),
);

const favorite = z.object({ courseTemplateId: text });

export const favoriteCourse = (world: World) =>
  new Hono<ClubEnv>()
    .get('/', (c) =>
      c.json([...favoritesOf(world, c.var.athlete)].map((id) => ({ courseTemplateId: id }))),
    )
    .post('/', async (c) => {
      const { courseTemplateId } = await readBody(c, favorite);
      // Checked before the set is touched, so an unknown id is never stored.
      if (!isTemplateId(courseTemplateId)) return refuse(404, { resource: { type: 'Course' } });
      // Adding an id twice changes nothing, and the answer is 204 both times.
      favoritesOf(world, c.var.athlete).add(courseTemplateId);
      return c.body(null, 204);
    })
    .delete('/', (c) => {
      // The id comes from the query here, not from a body. Removing one that is not a favourite
      // also gives 204.
      favoritesOf(world, c.var.athlete).delete(readQuery(c, favorite).courseTemplateId);
      return c.body(null, 204);
    });
