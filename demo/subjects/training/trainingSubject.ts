/*
 * Builds the training subject: its JSON resources and its pages. The exercise, machine, tag and
 * favorite routes are written here, while workouts, packs and reports come from their own modules.
 * Exercise and tag routes first resolve the athlete's club or the wanted exercise through a
 * require function, and only then read lists derived from the world. Favorites are the one piece
 * of state changed here: a Map per member, shared by the GET, POST and DELETE routes.
 */
import { Hono } from 'hono';
import { html, raw } from 'hono/html';
import { encodeQR } from 'qr';
import { z } from 'zod';
import type { Club } from '../../data/clubs.ts';
import type { ClubEnv } from '../../http/access.ts';
import { readBody, readQuery, text } from '../../http/input.ts';
import { requireOwnClub } from '../../http/membership.ts';
import { page } from '../../http/page.ts';
import { perMember } from '../../kit/state.ts';
import type { Subject } from '../../subject.ts';
import type { World } from '../../world.ts';
import { exerciseIdOf, exerciseRows, libraryOf, requireExercise } from './exercises/library.ts';
import { historyClubsOf } from './historyClubs.ts';
import { packIdOf, packsOf, requirePack } from './packs/packs.ts';
import { workoutPack, workoutPackReport } from './packs/workoutPack.ts';
import { workoutCovers } from './reports/covers.ts';
import { exerciseReport } from './reports/exerciseReport.ts';
import { workoutReport } from './reports/workoutReport.ts';
import { workout } from './workouts/workout.ts';
import { workoutSheets } from './workouts/workoutSheet.ts';
import { clubWorkoutsOf, requireWorkout, workoutIdOf } from './workouts/workouts.ts';

const exercise = (world: World) =>
  new Hono<ClubEnv>()
    .get('/', (c) => {
      const { club: clubId, exerciseId: machine } = c.req.query();
      const all = [...libraryOf(world, requireOwnClub(world, c.var.athlete, clubId)).values()];
      // An absent or empty exerciseId gives the whole library. Otherwise the text is turned into a
      // number, since machineNumber is compared strictly: "12" matches machine 12, and "abc"
      // becomes NaN, which equals nothing and gives an empty list.
      return c.json(machine ? all.filter((one) => one.machineNumber === Number(machine)) : all);
    })
    .get('/:id', (c) => c.json(requireExercise(world, c.var.athlete, c.req.param('id'))));

const machineRows = exerciseRows.filter((row) => row.machine);

/** The labels on the machines, to be scanned with the app. All clubs number them alike. */
const machines = () =>
  new Hono()
    .get('/', (c) => {
      const items = machineRows.map(
        ({ machine, en }) =>
          html`<li value="${machine}"><a href="/machines/${machine}">${en[0]}</a></li>`,
      );
      return c.html(page('Machines', html`<ol>${items}</ol>`));
    })
    .get('/:number', (c) => {
      // Compared as text, so the number must be spelled as the link spells it: "7" finds machine
      // 7, but "07" ends in the 404 below.
      const row = machineRows.find(({ machine }) => String(machine) === c.req.param('number'));
      if (!row) return c.notFound();
      // The code holds the bare machine number, not an address. Without raw, the html template
      // would escape the SVG and show its source as text.
      const code = raw(encodeQR(String(row.machine), 'svg', { border: 4 }));
      const label = html`<div style="max-width: 20rem; background: white">${code}</div><p><a href="/machines">All machines</a></p>`;
      return c.html(page(`${row.machine} · ${row.en[0]}`, label));
    });

/**
 * The keys serve as route names in tag(). Exercises contribute tag ids, whereas workouts and packs
 * contribute their tags as they stand.
 */
const tagsInUse = {
  exercise: (world: World, club: Club) =>
    [...libraryOf(world, club).values()].flatMap(({ tags }) => tags.map(({ id }) => id)),
  workout: (world: World, club: Club) => clubWorkoutsOf(world, club).flatMap(({ tags }) => tags),
  workoutPack: (world: World, club: Club) => packsOf(world, club).flatMap(({ tags }) => tags),
};

function tag(world: World) {
  const resource = new Hono<ClubEnv>();
  for (const [kind, listTags] of Object.entries(tagsInUse)) {
    resource.get(`/${kind}`, (c) => {
      const club = requireOwnClub(world, c.var.athlete, c.req.query('clubId'));
      // The Set removes tags that several elements share. The default sort goes by character code,
      // so a tag starting with an accented letter comes after those starting with plain ones.
      return c.json([...new Set(listTags(world, club))].sort());
    });
  }
  return resource;
}

const favoriteSchema = z.object({
  elementType: z.enum(['exercise', 'workout', 'workoutPack']),
  elementId: text,
});
type Favorite = z.output<typeof favoriteSchema>;

/**
 * One check for each elementType of the schema, all called with world, athlete and id, so the POST
 * route can pick one by key.
 */
const requireElement = {
  exercise: requireExercise,
  workout: requireWorkout,
  workoutPack: requirePack,
};

/**
 * The type is part of the key so that equal ids of different kinds stay apart. No type contains a
 * space, so the first space marks where the id begins.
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
  // The routes change this Map in place, so perMember has to hand back the same one on later
  // calls. Each history club starts with seven entries: four exercises, two workouts and a pack.
  return new Map(favorites.map((favorite) => [keyOf(favorite), favorite]));
});

const favoriteTraining = (world: World) =>
  new Hono<ClubEnv>()
    .get('/', (c) => c.json([...favoritesOf(world, c.var.athlete).values()]))
    .post('/', async (c) => {
      const favorite = await readBody(c, favoriteSchema);
      // Called only for its refusal. It has to run before the Map is touched, or an element that
      // the athlete cannot reach would be stored.
      requireElement[favorite.elementType](world, c.var.athlete, favorite.elementId);
      // Adding the same favorite again overwrites its entry, so the list does not grow.
      favoritesOf(world, c.var.athlete).set(keyOf(favorite), favorite);
      return c.json(favorite, 201);
    })
    .delete('/', (c) => {
      // Deleting a key that is not there does nothing and still answers 204. The element is not
      // looked up, so a favorite can go even after its workout was deleted.
      favoritesOf(world, c.var.athlete).delete(keyOf(readQuery(c, favoriteSchema)));
      return c.body(null, 204);
    });

export const trainingSubject: Subject = {
  api: {
    exercise,
    exerciseReport,
    'favorite/training': favoriteTraining,
    tag,
    workout,
    workoutPack,
    workoutPackReport,
    workoutReport,
  },
  pages: { machines, 'workout-covers': workoutCovers, 'workout-sheets': workoutSheets },
};
