/*
 * Defines how exercises are written down and the lookup tables that their short keys point to.
 * library.ts replaces the keys with ids, labels and measures when it builds a club's exercises,
 * and the key types make a misspelt one fail to compile.
 */
import type { Translated } from '../../../kit/language.ts';
import type { PoseName } from '../../../pictures/poseNames.ts';

export const typeIds = { cardio: '6daPAH7lpm', strength: 'uSAnRVJMRh', stretching: 'KtCt6cBs1H' };

export const muscleIds = {
  biceps: 'tYC9S5RU7B',
  shoulders: '3LAh4AFLxz',
  pectorals: 'PqvBQwoW2r',
  triceps: 'Kx8UZiA9vz',
  forearm: 'eGk6hD1KM8',
  abs: 'rzGDnQHBLZ',
  oblique: 'HGyDjxuVv7',
  lumbar: 'Dfs0TkxK9X',
  trapezius: 'YxpMoLuZcV',
  back: 'dRSqt7VBdf',
  quadriceps: 'rj7VjQuYz5',
  adductor: 'MRpylk4O1J',
  abductors: 'FuOQHPnBwz',
  glutes: 'C1vxBVjE2J',
  calf: '2MAPMQEHKP',
  hamstrings: 'bg0l4RKcnm',
};

export const gearTags = {
  barbell: { en: 'Barbell', fr: 'Barre' },
  dumbbell: { en: 'Dumbbells', fr: 'Haltères' },
  kettlebell: { en: 'Kettlebell', fr: 'Kettlebell' },
  cable: { en: 'Cable', fr: 'Poulie' },
  machine: { en: 'Machine', fr: 'Machine' },
  bodyweight: { en: 'Bodyweight', fr: 'Poids du corps' },
  mat: { en: 'Mat', fr: 'Au sol' },
};

/**
 * Becomes the `reportFields` of an exercise: 'carry' asks for load and duration, and measures not
 * named are simply absent.
 */
export const loggedMeasures = {
  load: { load: true, repetition: true },
  reps: { repetition: true },
  time: { duration: true },
  distance: { distance: true, duration: true },
  carry: { load: true, duration: true },
};

/** An exercise as the coaches wrote it. Workouts name it by its pose. */
export type ExerciseRow = Translated<[name: string, info: string, instruction: string]> & {
  /**
   * Also the seed of the exercise id, so it must be unique across all rows; a repeated pose would
   * replace the earlier exercise in the library's map.
   */
  pose: PoseName;
  /**
   * Medium clubs leave out level 3.
   */
  level: 1 | 2 | 3;
  gear: keyof typeof gearTags;
  logs: keyof typeof loggedMeasures;
  /** The primary muscle first. */
  muscles: (keyof typeof muscleIds)[];
  /** The number in the QR code on its machine. */
  machine?: number;
};
