/*
 * Turns the authored rows into Workout records and finds them again for a member. toWorkouts drops
 * the rows that a club cannot offer and words the others in the club's language. The results form
 * two lists: one per club, and one per member, to which the workout routes add and in which they
 * edit or mark records. requireWorkout looks through both, and is the common way to a single
 * workout.
 */
import type { Club } from '../../../data/clubs.ts';
import { ownAddress } from '../../../http/ownAddress.ts';
import { refuse } from '../../../http/refusal.ts';
import { daysFromNow } from '../../../kit/calendar.ts';
import { idOf } from '../../../kit/ids.ts';
import { inLanguage } from '../../../kit/language.ts';
import { perClub, perMember } from '../../../kit/state.ts';
import { figurePicture } from '../../../pictures/addresses.ts';
import { type Athlete, clubsOf, findClient, type World } from '../../../world.ts';
import { type Exercise, exerciseContent, exerciseIdOf, libraryOf } from '../exercises/library.ts';
import { historyClubsOf, type Listed } from '../historyClubs.ts';
import type { WorkoutBlock } from './workoutBlock.ts';
import { type BlockRow, blockNames, trainingTags, type WorkoutRow } from './workoutRow.ts';
import { clubWorkoutRows, ownWorkoutRows, sentWorkoutRows } from './workoutRows.ts';

export type Workout = Listed & {
  id: string;
  name: string;
  info?: string;
  pictureFileName?: string;
  duration?: number;
  calories?: number;
  difficulty?: number;
  tags: string[];
  blocks: WorkoutBlock[];
  /**
   * Present only on workouts the member made; requireOwnWorkout compares it before allowing a
   * change.
   */
  athleteId?: string;
  clientId?: string;
  createdByUser?: boolean;
  createdAt: string;
  pdf?: string;
  visibilityTag?: string;
  isDeleted?: boolean;
};

/**
 * Depends only on the club and the key, so favorites can name a workout without building the list
 * first.
 */
export const workoutIdOf = (club: Club, key: string): string =>
  idOf('workout', club.record.id, key);

function toBlock(world: World, club: Club, id: string, row: BlockRow): WorkoutBlock {
  return {
    id,
    name: inLanguage(club, blockNames[row.name]),
    exerciseRecoveryTime: row.restInSeconds,
    supersetRepetition: row.loops,
    exercises: row.items.map(([pose, series, restInSeconds, comment]) => {
      // The cast holds because toWorkouts has already dropped rows with a pose missing from this
      // library. Calling toBlock on an unfiltered row could fail on the next lines.
      const exercise = libraryOf(world, club).get(exerciseIdOf(club, pose)) as Exercise;
      return {
        id: idOf(id, pose),
        exerciseId: exercise.id,
        ...exerciseContent(exercise),
        seriesRecoveryTime: restInSeconds,
        formatComment: comment && inLanguage(club, comment),
        seriesFormats: series.map((values, place) => ({ id: idOf(id, pose, place), ...values })),
      };
    }),
  };
}

/** The workouts that the club has the exercises for, the first being the newest. */
function toWorkouts(world: World, club: Club, rows: Record<string, WorkoutRow>): Workout[] {
  // A single missing exercise rules out the whole workout, so none is shown with gaps.
  const hasExercises = ({ items }: BlockRow) =>
    items.every(([pose]) => libraryOf(world, club).has(exerciseIdOf(club, pose)));
  return Object.entries(rows)
    .filter(([, row]) => row.blocks.every(hasExercises))
    .map(([key, row], place) => {
      // Here place counts only the rows that passed the filter, so dates stay nine days apart even
      // when some were dropped.
      const id = workoutIdOf(club, key);
      const [name, info] = inLanguage(club, row);
      return {
        id,
        clubId: club.record.id,
        name,
        info,
        pictureFileName:
          row.picture && figurePicture(row.picture[0], { tint: row.picture[1], ground: 'deep' }),
        duration: row.minutes * 60,
        calories: row.calories,
        difficulty: row.level,
        tags: row.tags.map((tag) => inLanguage(club, trainingTags[tag])),
        blocks: row.blocks.map((block) => toBlock(world, club, idOf(id, block.name), block)),
        createdAt: daysFromNow(world, club, -200 - 9 * place),
        pdf: row.hasSheet ? ownAddress(`workout-sheets/${club.record.id}/${id}.pdf`) : undefined,
        visibilityTag: row.isPremium ? 'premiumUser' : undefined,
      };
    });
}

export const clubWorkoutsOf = perClub((world, club) => toWorkouts(world, club, clubWorkoutRows));

/** The fields that mark a workout as made by the member. */
export const madeBy = (world: World, athlete: Athlete, clubId: string) => ({
  clubId,
  clientId: findClient(world, athlete.id, clubId)?.clientId,
  athleteId: athlete.id,
  createdByUser: true,
});

/** The member's own workouts, deleted ones too, and those sent to them. */
export const memberWorkoutsOf = perMember((world, athlete): Workout[] =>
  historyClubsOf(world, athlete).flatMap((club) => {
    // Own workouts get all the marks of madeBy. Sent ones get just the clientId, which is why the
    // member can read but not edit them.
    const own = madeBy(world, athlete, club.record.id);
    const sent = { clientId: own.clientId };
    // The new createdAt replaces the one from toWorkouts, which would date both groups from the
    // same day. With all three rows kept, they fall 40, 105 and 170 days back.
    return [
      ...toWorkouts(world, club, sentWorkoutRows).map((workout) => ({ ...workout, ...sent })),
      ...toWorkouts(world, club, ownWorkoutRows).map((workout) => ({ ...workout, ...own })),
    ].map((workout, place) => ({
      ...workout,
      createdAt: daysFromNow(world, club, -40 - 65 * place),
      isHistory: true,
    }));
  }),
);

/** Returns a workout that the member may see, or refuses with 404 or 410. */
export function requireWorkout(world: World, athlete: Athlete, id: string): Workout {
  const hasId = (workout: Workout) => workout.id === id;
  // The member's list comes first, then the workouts of all their clubs. Only when neither has the
  // id does refuse run, with 404.
  const workout =
    memberWorkoutsOf(world, athlete).find(hasId) ??
    clubsOf(world, athlete.id)
      .flatMap((club) => clubWorkoutsOf(world, club))
      .find(hasId) ??
    refuse(404, { resource: { type: 'Workout' } });
  // Deleted workouts remain in the member's list, so they are found above and answered with 410
  // here.
  return workout.isDeleted ? refuse(410, { restCode: 'resourceGone' }) : workout;
}
