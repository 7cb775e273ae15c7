/*
 * Answers club lookups by join code or id, along with a club's custom view. Every route filters
 * world.clubs and sends only the record or view of the matches, not the whole entry.
 */
import { Hono } from 'hono';
import type { ClubEnv } from '../../http/access.ts';
import type { World } from '../../world.ts';

// A single club comes as a list too, an unknown one as an empty list.
export const club = (world: World) =>
  new Hono<ClubEnv>()
    .get('/', (c) => {
      const joinCode = c.req.query('joinCode');
      // A missing or empty joinCode lets every club through.
      const clubs = world.clubs.filter((entry) => !joinCode || entry.joinCode === joinCode);
      return c.json(clubs.map(({ record }) => record));
    })
    .get('/customView/:id', (c) => {
      const clubs = world.clubs.filter(({ record }) => record.id === c.req.param('id'));
      return c.json(clubs.map(({ customView }) => customView));
    })
    .get('/:id', (c) => {
      const clubs = world.clubs.filter(({ record }) => record.id === c.req.param('id'));
      return c.json(clubs.map(({ record }) => record));
    });
