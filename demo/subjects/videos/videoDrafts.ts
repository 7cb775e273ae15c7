/*
 * Lists the demo videos as short bilingual tuples, along with the categories, difficulties and
 * tags they refer to. Videos stand either in one flat list or in named folders grouped by library
 * key. Categories and tags are referred to by key, difficulties by number, and the types catch a
 * wrong one at compile time. Some folders are shared between libraries, so treat the data as
 * read-only.
 */
import type { PoseName } from '../../pictures/poseNames.ts';

/**
 * English comes first: pair('Core', 'Abdos') gives { en: 'Core', fr: 'Abdos' }. Both are plain
 * strings, so the compiler does not notice when they are swapped.
 */
const pair = (en: string, fr: string) => ({ en, fr });

/**
 * The keys are what a VideoDraft stores, and the pairs are the wording. 'calm', for one, reads
 * "Yoga and mobility", so the label can change without touching the videos.
 */
export const categories = {
  strength: pair('Strength', 'Renforcement'),
  cardio: pair('Cardio', 'Cardio'),
  core: pair('Core', 'Abdos'),
  calm: pair('Yoga and mobility', 'Yoga et mobilité'),
};

/**
 * The order carries meaning, from easiest to hardest. VideoDraft allows 0, 1 or 2, which are the
 * positions in this list, so a fourth level needs that type widened as well.
 */
export const difficulties = [
  pair('Beginner', 'Débutant'),
  pair('Intermediate', 'Intermédiaire'),
  pair('Advanced', 'Confirmé'),
] as const;

/**
 * A video can carry several of these or none: the plank ladder has both 'home' and 'quiet', the
 * skipping finisher has no tag.
 */
export const tags = {
  home: pair('No equipment', 'Sans matériel'),
  weights: pair('Weights', 'Charges'),
  quiet: pair('No jumping', 'Sans sauts'),
};

/**
 * The position decides the meaning, so the two titles and the two numbers are easy to mix up. In
 * ['Wake-up flow', 'Réveil en douceur', 'downward-dog', 'calm', 10, 0, 'home', 'quiet'] the 10 is
 * minutes and the 0 is the difficulty, and whatever follows is a tag.
 */
export type VideoDraft = [
  en: string,
  fr: string,
  pose: PoseName,
  category: keyof typeof categories,
  minutes: number,
  difficulty: 0 | 1 | 2,
  ...tags: (keyof typeof tags)[],
];

// biome-ignore format: one video a line
export const ownVideos: VideoDraft[] = [
  ['Wake-up flow', 'Réveil en douceur', 'downward-dog', 'calm', 10, 0, 'home', 'quiet'],
  ['Kettlebell half hour', 'Trente minutes de kettlebell', 'kettlebell-swing', 'strength', 30, 1, 'weights'],
  ['Five-minute plank ladder', 'Gainage en cinq minutes', 'plank', 'core', 5, 0, 'home', 'quiet'],
  ['Living-room intervals', 'Fractionné au salon', 'high-knees', 'cardio', 18, 1, 'home'],
  ['Legs with two dumbbells', 'Jambes avec deux haltères', 'dumbbell-lunge', 'strength', 35, 1, 'weights', 'quiet'],
  ['Shadow boxing, six rounds', 'Boxe dans le vide, six rounds', 'boxing', 'cardio', 24, 2, 'home'],
  ['Hips after sitting', 'Délier les hanches', 'hip-flexor-stretch', 'calm', 8, 0, 'home', 'quiet'],
  ['Slow and steady abs', 'Abdos tout en contrôle', 'dead-bug', 'core', 12, 1, 'home', 'quiet'],
  ['Upper body burner', 'Haut du corps intense', 'push-up', 'strength', 40, 2, 'weights'],
  ['Skipping finisher', 'Corde à sauter express', 'jump-rope', 'cardio', 4, 2],
  ['Sunday long stretch', 'Grands étirements du dimanche', 'butterfly', 'calm', 45, 0, 'home', 'quiet'],
  ['Twist and carry', 'Rotations et portés', 'russian-twist', 'core', 15, 2, 'weights'],
];

/**
 * A named group of videos within a library. The lessons folders are spread into two libraries,
 * which copies the array but not the folders: both hold the same objects, and changing a folder
 * through one would change it in the other.
 */
type FolderDraft = { name: { en: string; fr: string }; videos: VideoDraft[] };

// biome-ignore format: one video a line
const lessons: FolderDraft[] = [
  { name: pair('Technique', 'Technique'), videos: [
    ['Your first deadlift', 'Votre premier soulevé de terre', 'deadlift', 'strength', 6, 0],
    ['Setting up the bench press', 'Bien s’installer au développé couché', 'bench-press', 'strength', 5, 0],
    ['The road to a pull-up', 'Vers la première traction', 'pull-up', 'strength', 9, 1],
  ] },
  { name: pair('Machines', 'Machines'), videos: [
    ['The rower in four steps', 'Le rameur en quatre temps', 'rower', 'cardio', 4, 0],
    ['Fitting your bike', 'Régler son vélo', 'bike', 'cardio', 3, 0],
  ] },
];

// biome-ignore format: one video a line
export const folderLibraries: Record<string, FolderDraft[] | undefined> = {
  vimeo: [
    ...lessons,
    { name: pair('Replays', 'Replays'), videos: [
      ['Tuesday circuit', 'Circuit du mardi', 'burpee', 'cardio', 45, 1],
      ['Thursday yoga', 'Yoga du jeudi', 'warrior', 'calm', 55, 0],
    ] },
    { name: pair('Coaches', 'Coachs'), videos: [
      ['Camille’s favourite warm-up', 'L’échauffement préféré de Camille', 'side-lunge', 'cardio', 7, 0],
      ['Ten minutes with Yanis', 'Dix minutes avec Yanis', 'goblet-squat', 'strength', 10, 1],
    ] },
    { name: pair('Disciplines', 'Disciplines'), videos: [
      ['A first boxing class', 'Un premier cours de boxe', 'boxing', 'cardio', 8, 0],
      ['What is Pilates?', 'Le Pilates, c’est quoi ?', 'side-plank', 'core', 6, 0],
    ] },
  ],
  lesMills: [
    { name: pair('Barbell', 'Barre'), videos: [
      ['Barbell basics', 'Les bases à la barre', 'back-squat', 'strength', 30, 0],
      ['Back and shoulders', 'Dos et épaules', 'barbell-row', 'strength', 45, 1],
    ] },
    { name: pair('Cycling', 'Vélo'), videos: [['Three climbs', 'Trois cols', 'bike', 'cardio', 45, 2]] },
  ],
  waf: [
    ...lessons,
    { name: pair('Full body', 'Corps entier'), videos: [
      ['Step it up', 'Step pour tous', 'step-up', 'cardio', 25, 0],
      ['Ropes and walls', 'Cordes et médecine-ball', 'battle-ropes', 'cardio', 20, 2],
    ] },
  ],
  myBestLife: [
    { name: pair('Breathe', 'Respirer'), videos: [['Ten quiet minutes', 'Dix minutes de calme', 'meditation', 'calm', 10, 0]] },
    { name: pair('Sleep', 'Dormir'), videos: [['Before bed', 'Avant de dormir', 'child-pose', 'calm', 12, 0]] },
  ],
};
