/*
 * Holds the training packs as plain data: texts in two languages, a picture, a level, tags and
 * weeks whose slots name workouts by key. `packsOf` turns these rows into the packs of a club and
 * resolves the keys there, so nothing here depends on a club. The keys of the rows become part of
 * the pack ids.
 */
import type { Translated } from '../../../kit/language.ts';
import type { PoseName } from '../../../pictures/poseNames.ts';
import type { Tint } from '../../../pictures/tints.ts';
import type { TrainingTag } from '../workouts/workoutRow.ts';
import type { ClubWorkoutKey } from '../workouts/workoutRows.ts';

/**
 * Each language holds a pair, first the name and then the description. `packsOf` takes them apart
 * in that order.
 */
export type PackRow = Translated<[name: string, description: string]> & {
  /**
   * The pose and then the tint, as `packsOf` reads them by position.
   */
  picture: [PoseName, Tint];
  /**
   * Goes out unchanged as the pack's `difficulty`.
   */
  level: 1 | 2 | 3;
  /**
   * Keys of `trainingTags`, which are translated for the club when the pack is built.
   */
  tags: TrainingTag[];
  /**
   * Left out means false.
   */
  isPremium?: boolean;
  /** Every week has the same number of slots. Null is a rest. */
  weeks: [slots: (ClubWorkoutKey | null)[], description?: Translated][];
};

/**
 * The order counts, because a pack's `updatedAt` follows from its place. The history starts runs
 * of `start` and `strong` by key and gives their slots weekdays by position: two a week for the
 * first, three for the second. Changing a key or the number of slots therefore means changing
 * `writeHistory` too. The slots of the first week become `activeDayCount`, and in these rows that
 * week has no rest. `satisfies` checks the rows but keeps their literal keys in the type.
 */
export const packRows = {
  strong: {
    en: [
      'Stronger in eight weeks',
      'Three sessions a week around the squat and the bench press. Add a little weight whenever all your sets were clean. The fourth and the eighth week are lighter.',
    ],
    fr: [
      'Plus fort en huit semaines',
      'Trois séances par semaine autour du squat et du développé couché. Ajoutez un peu de poids dès que toutes vos séries sont propres. Les semaines quatre et huit sont plus légères.',
    ],
    picture: ['overhead-press', 'indigo'],
    level: 2,
    tags: ['strength', 'fullBody'],
    weeks: [
      [
        ['fullBody', 'upper', 'lower'],
        { en: 'Find your working weights.', fr: 'Trouvez vos charges de travail.' },
      ],
      [['fullBody', 'upper', 'lower']],
      [
        ['fullBody', 'upper', 'glutes'],
        {
          en: 'Add one small plate to each lift.',
          fr: 'Ajoutez un petit disque à chaque mouvement.',
        },
      ],
      [
        ['fullBody', null, 'mobility'],
        {
          en: 'A lighter week: this is when you get stronger.',
          fr: 'Semaine légère : c’est là que l’on progresse.',
        },
      ],
      [['lower', 'upper', 'fullBody']],
      [['lower', 'upper', 'glutes']],
      [
        ['lower', 'upper', 'fullBody'],
        { en: 'The heaviest week. Sleep well.', fr: 'La semaine la plus lourde. Dormez bien.' },
      ],
      [
        ['mobility', null, 'fullBody'],
        {
          en: 'Rest, then repeat your first session and compare.',
          fr: 'Récupérez, puis refaites la première séance et comparez.',
        },
      ],
    ],
  },
  start: {
    en: [
      'Your first month',
      'Two short visits a week to learn your way around the club and make training a habit.',
    ],
    fr: [
      'Votre premier mois',
      'Deux courtes visites par semaine pour découvrir le club et prendre l’habitude de vous entraîner.',
    ],
    picture: ['goblet-squat', 'teal'],
    level: 1,
    tags: ['fullBody'],
    weeks: [
      [
        ['firstSteps', 'mobility'],
        {
          en: 'Note the seat settings of each machine.',
          fr: 'Notez les réglages de chaque machine.',
        },
      ],
      [['firstSteps', 'core']],
      [['firstSteps', 'hiit']],
      [
        ['firstSteps', 'fullBody'],
        { en: 'Your first free weights.', fr: 'Vos premières charges libres.' },
      ],
    ],
  },
  engine: {
    en: [
      'Six weeks to race day',
      'Intervals, circuits and heavy lifts for a fitness race or a fast ten kilometres. For those who already train three times a week.',
    ],
    fr: [
      'Six semaines avant la course',
      'Fractionné, circuits et charges lourdes pour une course fitness ou un dix kilomètres rapide. Pour celles et ceux qui s’entraînent déjà trois fois par semaine.',
    ],
    picture: ['sled-push', 'coral'],
    level: 3,
    tags: ['cardio', 'strength'],
    isPremium: true,
    weeks: [
      [['intervals', 'barbell', 'hiit', 'mobility']],
      [['intervals', 'barbell', 'engine', 'mobility']],
      [['intervals', 'core', null, 'engine']],
      [
        ['intervals', 'barbell', 'engine', 'hiit'],
        { en: 'The peak of the plan.', fr: 'Le sommet du programme.' },
      ],
      [['intervals', 'lower', 'engine', 'mobility']],
      [
        ['intervals', null, 'mobility', null],
        {
          en: 'Arrive at the start with fresh legs.',
          fr: 'Arrivez au départ les jambes fraîches.',
        },
      ],
    ],
  },
} satisfies Record<string, PackRow>;
