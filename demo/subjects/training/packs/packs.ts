/*
 * Builds the packs of a club from `packRows` and finds a single one for a member. The ids follow
 * from the club, the key of the pack, the week and the day, so a schedule can point to a slot by
 * its id. `requirePack` searches the member's own clubs, so a pack of another club is refused like
 * one that does not exist.
 */
import type { Club } from '../../../data/clubs.ts';
import { refuse } from '../../../http/refusal.ts';
import { daysFromNow } from '../../../kit/calendar.ts';
import { idOf } from '../../../kit/ids.ts';
import { inLanguage } from '../../../kit/language.ts';
import { perClub } from '../../../kit/state.ts';
import { figurePicture } from '../../../pictures/addresses.ts';
import { type Athlete, clubsOf, type World } from '../../../world.ts';
import { trainingTags } from '../workouts/workoutRow.ts';
import { clubWorkoutsOf, type Workout, workoutIdOf } from '../workouts/workouts.ts';
import { type PackRow, packRows } from './packRows.ts';

/** A workout in a week of a pack, under the id of that place. */
type Slot = Workout & { workoutId: string };

/**
 * `workoutPlan` has one entry for each week, and a null among its workouts is a rest.
 */
export type Pack = {
  id: string;
  clubId: string;
  name: string;
  description: string;
  pictureFileName: string;
  isPremium: boolean;
  difficulty: number;
  tags: string[];
  weekDuration: number;
  activeDayCount: number;
  updatedAt: string;
  workoutPlan: { id: string; description?: string; workouts: (Slot | null)[] }[];
};

/**
 * Needs no more than the club and the key, so favourites and history can name a pack without
 * building it.
 */
export const packIdOf = (club: Club, key: string): string => idOf('pack', club.record.id, key);

/** The packs that the club has the workouts for. */
export const packsOf = perClub((world, club): Pack[] => {
  // Rows name workouts by key, but the club's workouts are found by an id made from club and key.
  const findWorkout = (key: string) => {
    const id = workoutIdOf(club, key);
    return clubWorkoutsOf(world, club).find((workout) => workout.id === id);
  };
  // The same workout can fill several slots, so the id of the place replaces its own, which moves
  // to `workoutId`. A rest stays null.
  const toSlot = (key: string | null, id: string): Slot | null => {
    const workout = key && findWorkout(key);
    return workout ? { ...workout, id, workoutId: workout.id } : null;
  };
  // One missing workout hides the whole pack, while rests pass. The filter runs first, so `place`
  // counts the packs that are left: they were updated 30, 50 and 70 days ago.
  return Object.entries<PackRow>(packRows)
    .filter(([, row]) =>
      row.weeks.every(([slots]) => slots.every((key) => !key || findWorkout(key))),
    )
    .map(([key, row], place) => {
      const id = packIdOf(club, key);
      const [name, description] = inLanguage(club, row);
      return {
        id,
        clubId: club.record.id,
        name,
        description,
        pictureFileName: figurePicture(row.picture[0], { tint: row.picture[1], ground: 'deep' }),
        isPremium: row.isPremium ?? false,
        difficulty: row.level,
        tags: row.tags.map((tag) => inLanguage(club, trainingTags[tag])),
        weekDuration: row.weeks.length,
        activeDayCount: row.weeks[0][0].length,
        updatedAt: daysFromNow(world, club, -30 - 20 * place),
        workoutPlan: row.weeks.map(([slots, note], week) => ({
          id: idOf(id, week),
          description: note && inLanguage(club, note),
          workouts: slots.map((slot, day) => toSlot(slot, idOf(id, week, day))),
        })),
      };
    });
});

/** Returns a pack of one of the member's clubs, or refuses with 404. */
export const requirePack = (world: World, athlete: Athlete, id: string): Pack =>
  clubsOf(world, athlete.id)
    .flatMap((club) => packsOf(world, club))
    .find((pack) => pack.id === id) ?? refuse(404, { resource: { type: 'WorkoutPack' } });
