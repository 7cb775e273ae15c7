/*
 * Serves a club's products as a list, and a single product by id from the clubs the member belongs
 * to.
 */
import { Hono } from 'hono';
import type { ClubEnv } from '../../http/access.ts';
import { requireOwnClub } from '../../http/membership.ts';
import { refuse } from '../../http/refusal.ts';
import { clubsOf, type World } from '../../world.ts';
import { productsOf } from './products.ts';

export const shopProduct = (world: World) =>
  new Hono<ClubEnv>()
    .get('/', (c) =>
      c.json(productsOf(world, requireOwnClub(world, c.var.athlete, c.req.query('clubId')))),
    )
    .get('/:id', (c) => {
      // No club is named in the request, so all the member's clubs are searched; a product of
      // another club gives the same 404 as an unknown id.
      const product = clubsOf(world, c.var.athlete.id)
        .flatMap((club) => productsOf(world, club))
        .find(({ id }) => id === c.req.param('id'));
      return product ? c.json(product) : refuse(404, { resource: { type: 'ShopProduct' } });
    });
