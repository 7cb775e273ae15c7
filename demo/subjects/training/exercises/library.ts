/*
 * Builds the exercise library of a club from the written rows and answers lookups in it. The rows
 * are first tagged with a type and tint, then filtered by club size, translated into the club's
 * language and, for a large club, multiplied into course variants. The result is a map by id,
 * which lists read in insertion order and `requireExercise` searches club by club. Ids contain the
 * club's record id, so the same pose has a different id in another club.
 */
import type { Club } from '../../../data/clubs.ts';
import { refuse } from '../../../http/refusal.ts';
import { idOf } from '../../../kit/ids.ts';
import { inLanguage } from '../../../kit/language.ts';
import { perClub } from '../../../kit/state.ts';
import { figurePicture } from '../../../pictures/addresses.ts';
import type { PoseName } from '../../../pictures/poseNames.ts';
import type { Tint } from '../../../pictures/tints.ts';
import { type Athlete, clubsOf, type World } from '../../../world.ts';
import type { Values, VideoProvider } from '../records.ts';
import { type ExerciseRow, gearTags, loggedMeasures, muscleIds, typeIds } from './exerciseRow.ts';
import { cardioExercises } from './rows/cardioExercises.ts';
import { coreExercises } from './rows/coreExercises.ts';
import { legExercises } from './rows/legExercises.ts';
import { stretchingExercises } from './rows/stretchingExercises.ts';
import { upperBodyExercises } from './rows/upperBodyExercises.ts';

export type Exercise = {
  id: string;
  name: string;
  info: string;
  instruction: string;
  pictureFileName: string;
  provider: VideoProvider;
  exerciseType: string;
  difficulty: number;
  muscles: { id: string; name: string }[];
  tags: { id: string }[];
  reportFields: Partial<Record<keyof Values, boolean>>;
  /**
   * This and the next two fields are set together, for machines that log a load, and are absent
   * otherwise.
   */
  seriesFormats?: Values[];
  seriesRecoveryTime?: number;
  formatComment?: string;
  machineNumber?: number;
};

/**
 * Type and tint belong to the whole list, so the rows do not repeat them.
 */
const group = (rows: ExerciseRow[], type: keyof typeof typeIds, tint: Tint) =>
  rows.map((row) => ({ ...row, type, tint }));

/**
 * This order is the order of the library, as the map keeps it.
 */
export const exerciseRows = [
  ...group(legExercises, 'strength', 'indigo'),
  ...group(upperBodyExercises, 'strength', 'sky'),
  ...group(coreExercises, 'strength', 'amber'),
  ...group(cardioExercises, 'cardio', 'coral'),
  ...group(stretchingExercises, 'stretching', 'green'),
];

const smallLibrary: PoseName[] = ['squat', 'push-up', 'plank'];
const largeLibrarySize = 2_000;
/**
 * Six courses of four stages give 24 names, from 'Base Camp I' to 'Peak IV'.
 */
const largeClubCourses = ['Base Camp', 'Ridge', 'Glacier', 'Traverse', 'Ascent', 'Peak'].flatMap(
  (course) => ['I', 'II', 'III', 'IV'].map((stage) => `${course} ${stage}`),
);

const machineAdvice = {
  en: 'Choose a weight that leaves two repetitions in reserve.',
  fr: 'Choisissez une charge qui laisse deux répétitions en réserve.',
};

/**
 * Exported so that other code can name an exercise by its pose without searching the library.
 */
export const exerciseIdOf = (club: Club, pose: PoseName): string =>
  idOf('exercise', club.record.id, pose);

function toExercise(club: Club, row: (typeof exerciseRows)[number]): Exercise {
  const [name, info, instruction] = inLanguage(club, row);
  // Such an exercise gets three sets that grow heavier as repetitions fall: 20 for 15, 25 for 12
  // and 30 for 10, with a recovery time of 60.
  const hasPlan = row.gear === 'machine' && row.logs === 'load';
  return {
    id: exerciseIdOf(club, row.pose),
    name,
    info,
    instruction,
    pictureFileName: figurePicture(row.pose, { tint: row.tint }),
    provider: { name: 'funxtion', type: 'exercise', id: row.pose },
    exerciseType: typeIds[row.type],
    difficulty: row.level,
    muscles: row.muscles.map((muscle) => ({ id: muscleIds[muscle], name: muscle })),
    tags: [{ id: inLanguage(club, gearTags[row.gear]) }],
    reportFields: loggedMeasures[row.logs],
    machineNumber: row.machine,
    ...(hasPlan && {
      seriesFormats: [15, 12, 10].map((repetition, set) => ({ load: 20 + 5 * set, repetition })),
      seriesRecoveryTime: 60,
      formatComment: inLanguage(club, machineAdvice),
    }),
  };
}

function listExercises(club: Club): Exercise[] {
  // Small clubs keep three poses and medium ones the levels below 3; other sizes keep all rows.
  const rows = exerciseRows.filter((row) => {
    if (club.size === 'small') return smallLibrary.includes(row.pose);
    return club.size !== 'medium' || row.level < 3;
  });
  const exercises = rows.map((row) => toExercise(club, row));
  if (club.size !== 'large') return exercises;
  // Variants drop the machine number, so a search by machine finds the original alone instead of
  // 25 entries. Their ids derive from the original's id and the course, which keeps them distinct
  // in the map.
  const variants = largeClubCourses.flatMap((course) =>
    exercises.map((exercise) => ({
      ...exercise,
      id: idOf(exercise.id, course),
      name: `${exercise.name} · ${course}`,
      machineNumber: undefined,
    })),
  );
  // Originals come first, so the cut falls on the variants. With 24 courses, 80 rows make exactly
  // 2,000 entries; beyond that the last courses are shortened or lost.
  return [...exercises, ...variants].slice(0, largeLibrarySize);
}

/** A club's exercises by id. */
export const libraryOf = perClub(
  (_, club) => new Map(listExercises(club).map((exercise) => [exercise.id, exercise])),
);

/** What a workout or a report copies of an exercise. */
export function exerciseContent(exercise: Exercise) {
  // The copy is shallow: `provider` is still the library's own object, so changing it in place
  // would change the exercise too.
  const { name, info, instruction, pictureFileName, provider } = exercise;
  return { name, info, instruction, pictureFileName, provider };
}

/** Returns an exercise of one of the member's clubs, or refuses with 404. */
export function requireExercise(world: World, athlete: Athlete, id: string): Exercise {
  // Walks the member's clubs alone, so an exercise of any other club is refused just like an
  // unknown id.
  for (const club of clubsOf(world, athlete.id)) {
    const exercise = libraryOf(world, club).get(id);
    if (exercise) return exercise;
  }
  return refuse(404, { resource: { type: 'Exercise' } });
}
