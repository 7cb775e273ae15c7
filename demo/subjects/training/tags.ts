/*
 * Lists the tags in use in a club, with one route per kind of content. Each key of the table below
 * becomes a path, and its function collects the tags from that content.
 */
import { Hono } from 'hono';
import type { Club } from '../../data/clubs.ts';
import type { ClubEnv } from '../../http/access.ts';
import { requireOwnClub } from '../../http/membership.ts';
import type { World } from '../../world.ts';
import { libraryOf } from './exercises/library.ts';
import { packsOf } from './packs/packs.ts';
import { clubWorkoutsOf } from './workouts/workouts.ts';

const tagsInUse = {
  exercise: (world: World, club: Club) =>
    [...libraryOf(world, club).values()].flatMap(({ tags }) => tags.map(({ id }) => id)),
  workout: (world: World, club: Club) => clubWorkoutsOf(world, club).flatMap(({ tags }) => tags),
  workoutPack: (world: World, club: Club) => packsOf(world, club).flatMap(({ tags }) => tags),
};

export function tag(world: World) {
  const resource = new Hono<ClubEnv>();
  for (const [kind, listTags] of Object.entries(tagsInUse)) {
    resource.get(`/${kind}`, (c) => {
      const club = requireOwnClub(world, c.var.athlete, c.req.query('clubId'));
      // The set drops tags shared by several items, and sorting makes the order independent of
      // theirs.
      return c.json([...new Set(listTags(world, club))].sort());
    });
  }
  return resource;
}
