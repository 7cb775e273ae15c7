/*
 * Lists, adds and removes the exercises, workouts and packs that a member has marked as
 * favourites. They live in a map for each member, which begins with some elements of the clubs
 * where the member has history and which the routes then change in place.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { ClubEnv } from '../../http/access.ts';
import { readBody, readQuery, text } from '../../http/input.ts';
import { perMember } from '../../kit/state.ts';
import type { World } from '../../world.ts';
import { exerciseIdOf, requireExercise } from './exercises/library.ts';
import { historyClubsOf } from './historyClubs.ts';
import { packIdOf, requirePack } from './packs/packs.ts';
import { requireWorkout, workoutIdOf } from './workouts/workouts.ts';

const favoriteSchema = z.object({
  elementType: z.enum(['exercise', 'workout', 'workoutPack']),
  elementId: text,
});
type Favorite = z.output<typeof favoriteSchema>;

const requireElement = {
  exercise: requireExercise,
  workout: requireWorkout,
  workoutPack: requirePack,
};

/**
 * The type is part of the key, so an exercise and a workout with the same id would stay apart.
 * Adding a favourite twice keeps one entry.
 */
const keyOf = ({ elementType, elementId }: Favorite) => `${elementType} ${elementId}`;

const favoritesOf = perMember((world, athlete) => {
  const ofType = (elementType: Favorite['elementType'], ids: string[]) =>
    ids.map((elementId) => ({ elementType, elementId }));
  const poses = ['back-squat', 'bench-press', 'hip-thrust', 'rower'] as const;
  const favorites = historyClubsOf(world, athlete).flatMap((club) => [
    ...ofType(
      'exercise',
      poses.map((pose) => exerciseIdOf(club, pose)),
    ),
    ...ofType('workout', [workoutIdOf(club, 'fullBody'), workoutIdOf(club, 'mobility')]),
    ...ofType('workoutPack', [packIdOf(club, 'strong')]),
  ]);
  return new Map(favorites.map((favorite) => [keyOf(favorite), favorite]));
});

export const favoriteTraining = (world: World) =>
  new Hono<ClubEnv>()
    .get('/', (c) => c.json([...favoritesOf(world, c.var.athlete).values()]))
    .post('/', async (c) => {
      const favorite = await readBody(c, favoriteSchema);
      // Comes before the map is changed, so that an element which is refused is not stored.
      requireElement[favorite.elementType](world, c.var.athlete, favorite.elementId);
      favoritesOf(world, c.var.athlete).set(keyOf(favorite), favorite);
      return c.json(favorite, 201);
    })
    .delete('/', (c) => {
      // Read from the query, not from a body. Removing something that is no favourite answers 204
      // as well.
      favoritesOf(world, c.var.athlete).delete(keyOf(readQuery(c, favoriteSchema)));
      return c.body(null, 204);
    });
