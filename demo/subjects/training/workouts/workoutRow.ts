/*
 * Gives the row format in which workouts are authored, with helpers that keep the rows short. The
 * helpers nest: lifts, reps and holds make lists of series through times, and block or rounds
 * wraps those into a BlockRow. Tags and block names are keys into bilingual tables, so a row picks
 * its wording by key.
 */
import type { Translated } from '../../../kit/language.ts';
import type { PoseName } from '../../../pictures/poseNames.ts';
import type { Tint } from '../../../pictures/tints.ts';
import type { Values } from '../records.ts';

export const trainingTags = {
  strength: { en: 'Strength', fr: 'Force' },
  cardio: { en: 'Cardio', fr: 'Cardio' },
  fullBody: { en: 'Full body', fr: 'Corps entier' },
  upper: { en: 'Upper body', fr: 'Haut du corps' },
  lower: { en: 'Lower body', fr: 'Bas du corps' },
  noGear: { en: 'No equipment', fr: 'Sans matériel' },
  recovery: { en: 'Recovery', fr: 'Récupération' },
};

export type TrainingTag = keyof typeof trainingTags;

export const blockNames = {
  warmUp: { en: 'Warm-up', fr: 'Échauffement' },
  main: { en: 'Main lifts', fr: 'Mouvements principaux' },
  machines: { en: 'Machines', fr: 'Machines' },
  superset: { en: 'Superset', fr: 'Superset' },
  circuit: { en: 'Circuit', fr: 'Circuit' },
  intervals: { en: 'Intervals', fr: 'Fractionné' },
  core: { en: 'Core', fr: 'Gainage' },
  finisher: { en: 'Finisher', fr: 'Pour finir' },
  spine: { en: 'Back and shoulders', fr: 'Dos et épaules' },
  hips: { en: 'Hips and legs', fr: 'Hanches et jambes' },
  coolDown: { en: 'Cool-down', fr: 'Retour au calme' },
};

/**
 * The rest here falls between the series of one exercise; the one on BlockRow falls between
 * exercises.
 */
type Item = [pose: PoseName, series: Values[], restInSeconds?: number, comment?: Translated];

export type BlockRow = {
  name: keyof typeof blockNames;
  items: Item[];
  restInSeconds?: number;
  /**
   * Set by rounds only, and equal there to the number of series each exercise gets.
   */
  loops?: number;
};

/** A workout as a coach wrote it. */
export type WorkoutRow = Translated<[name: string, info: string]> & {
  picture?: [PoseName, Tint];
  level: 1 | 2 | 3;
  minutes: number;
  calories?: number;
  tags: TrainingTag[];
  isPremium?: boolean;
  /** The club has attached it as a sheet to print. */
  hasSheet?: boolean;
  blocks: BlockRow[];
};

/**
 * fill puts the same object in each place, so copy a series before changing it, as toBlock does
 * when it adds ids.
 */
export const times = (count: number, values: Values): Values[] => Array(count).fill(values);
/**
 * Repetitions come before the load: lifts(3, 8, 50) is three series of 8 at 50 kg.
 */
export const lifts = (count: number, repetition: number, load: number) =>
  times(count, { load, repetition });
export const reps = (count: number, repetition: number) => times(count, { repetition });
export const holds = (count: number, duration: number) => times(count, { duration });

/**
 * A rest of 0 becomes undefined, which leaves the block without a recovery time instead of with
 * one of zero seconds.
 */
export const block = (name: BlockRow['name'], restInSeconds: number, ...items: Item[]) => ({
  name,
  restInSeconds: restInSeconds || undefined,
  items,
});

/** A superset: one series of each exercise in turn, `loops` times over. */
export const rounds = (
  name: BlockRow['name'],
  loops: number,
  restInSeconds: number,
  ...items: [PoseName, Values][]
): BlockRow => ({
  name,
  loops,
  restInSeconds,
  items: items.map(([pose, values]) => [pose, times(loops, values)]),
});
