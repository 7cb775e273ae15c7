/*
 * Holds the workouts as bilingual rows, in three groups: those a club offers, those sent to a
 * member, and one a member made. The helpers run once, when the module loads, and the resulting
 * rows serve as a common source for all clubs. toWorkouts later picks the language, derives ids
 * and dates, and leaves out rows for which a club lacks an exercise. Because the rows are shared,
 * code that reads them must build new objects and not write into them. An entry's key and its
 * position both matter, as the first goes into the workout's id and the second into its date.
 */
import { block, holds, lifts, reps, rounds, times, type WorkoutRow } from './workoutRow.ts';

/**
 * A single series of 2 km in 300 seconds, that is five minutes at 24 km/h. The 0 means no recovery
 * time for the block, and the missing third element means none between series. firstSteps and
 * lower share this one object. Their blocks still get different ids, because toBlock receives an
 * id derived from the workout's own. A change here alters both workouts, and a club without the
 * bike gets neither of them.
 */
const onBike = block('warmUp', 0, ['bike', [{ distance: 2, duration: 300 }]]);
/**
 * The same five minutes as on the bike but half the distance, 1 km, which makes 12 km/h. fullBody,
 * upper and barbell open with it, so a club whose library lacks the rower loses all three
 * workouts, not just their warm-up. For a different warm-up in one of them, write a separate block
 * there and leave this one as it is. Its name stays 'warmUp', so no second block of that name
 * should be added to those workouts: the block ids are derived from it.
 */
const onRower = block('warmUp', 0, ['rower', [{ distance: 1, duration: 300 }]]);

/**
 * Builds series whose weight is a share of the member's best single lift, not a number of
 * kilograms. Each pair is repetitions first, then percent as a whole number: ramp([5, 60], [3,
 * 80]) gives { repetition: 5, maxLoadPercent: 60 } and { repetition: 3, maxLoadPercent: 80 }. A
 * printed sheet shows them as "5 reps, 60 %" and "3 reps, 80 %", with no kg, as load is left
 * unset. The series keep the order of the arguments, and a repeated pair stays: the overhead press
 * has [5, 75] twice, for two equal series. Use lifts where the weight is the same fixed load
 * throughout.
 */
const ramp = (...sets: [repetition: number, maxLoadPercent: number][]) =>
  sets.map(([repetition, maxLoadPercent]) => ({ repetition, maxLoadPercent }));

/**
 * The order sets the age: with all exercises present, fullBody is dated 200 days back, firstSteps
 * 209 and upper 218. Insert a row and those below it grow nine days older. Keys go into the ids,
 * and the starting favorites ask for 'fullBody' and 'mobility' by name, so renaming either leaves
 * them pointing at nothing. Within a workout a block name must not occur twice, nor a pose twice
 * within a block, since their ids would be equal. One pose that a club's library lacks removes the
 * whole workout from that club.
 */
export const clubWorkoutRows = {
  fullBody: {
    en: ['Full-body strength', 'Squat, press and pull: all that matters, in under an hour.'],
    fr: ['Force corps entier', 'Squat, poussée et tirage : l’essentiel en moins d’une heure.'],
    picture: ['back-squat', 'indigo'],
    level: 2,
    minutes: 50,
    calories: 340,
    tags: ['strength', 'fullBody'],
    hasSheet: true,
    blocks: [
      onRower,
      block(
        'main',
        120,
        [
          'back-squat',
          lifts(3, 8, 50),
          90,
          {
            en: 'Two seconds down, then up with intent.',
            fr: 'Deux secondes à la descente, puis remontez fort.',
          },
        ],
        ['bench-press', lifts(3, 8, 35), 90],
        ['seated-row', lifts(3, 10, 35), 60],
      ),
      rounds('core', 3, 45, ['plank', { duration: 45 }], ['dead-bug', { repetition: 12 }]),
    ],
  },
  firstSteps: {
    en: [
      'First steps',
      'A tour of the machines for your first weeks. Any coach will help you set them up.',
    ],
    fr: [
      'Premiers pas',
      'Le tour des machines pour vos premières semaines. Un coach vous aide à les régler.',
    ],
    picture: ['leg-press', 'teal'],
    level: 1,
    minutes: 30,
    calories: 190,
    tags: ['fullBody'],
    hasSheet: true,
    blocks: [
      onBike,
      block(
        'machines',
        90,
        ['leg-press', lifts(2, 12, 70), 60],
        ['chest-press', lifts(2, 12, 25), 60],
        ['lat-pulldown', lifts(2, 12, 35), 60],
      ),
      block('coolDown', 0, ['child-pose', holds(1, 60)]),
    ],
  },
  upper: {
    en: [
      'Upper-body builder',
      'Presses and pulls in equal measure, then a superset for the shoulders.',
    ],
    fr: ['Haut du corps', 'Autant de poussées que de tirages, puis un superset pour les épaules.'],
    picture: ['bench-press', 'sky'],
    level: 2,
    minutes: 45,
    calories: 280,
    tags: ['strength', 'upper'],
    blocks: [
      onRower,
      block(
        'main',
        90,
        [
          'bench-press',
          [...lifts(1, 10, 30), ...lifts(3, 8, 35)],
          90,
          {
            en: 'The first set is a rehearsal: keep it easy.',
            fr: 'La première série sert de répétition : restez facile.',
          },
        ],
        ['lat-pulldown', lifts(3, 10, 35), 60],
        ['shoulder-press', lifts(3, 10, 10), 60],
      ),
      rounds(
        'superset',
        3,
        60,
        ['lateral-raise', { load: 5, repetition: 12 }],
        ['face-pull', { load: 15, repetition: 15 }],
      ),
    ],
  },
  lower: {
    en: ['Leg day', 'Take the lift tomorrow. Today it is squats, hinges and lunges.'],
    fr: ['Séance jambes', 'Demain, prenez l’ascenseur. Aujourd’hui : squats, soulevés et fentes.'],
    picture: ['dumbbell-lunge', 'violet'],
    level: 2,
    minutes: 50,
    calories: 380,
    tags: ['strength', 'lower'],
    blocks: [
      onBike,
      block(
        'main',
        120,
        ['back-squat', lifts(4, 8, 50), 120],
        ['romanian-deadlift', lifts(3, 10, 45), 90],
        ['dumbbell-lunge', lifts(2, 16, 10), 60],
      ),
      rounds(
        'superset',
        2,
        60,
        ['leg-curl', { load: 30, repetition: 12 }],
        ['calf-raise', { load: 40, repetition: 15 }],
      ),
    ],
  },
  hiit: {
    en: ['Twenty-minute burner', 'Thirty seconds of each, four rounds. Follow the countdown.'],
    fr: [
      'Vingt minutes intenses',
      'Trente secondes par exercice, quatre tours. Suivez le compte à rebours.',
    ],
    picture: ['burpee', 'coral'],
    level: 2,
    minutes: 20,
    calories: 240,
    tags: ['cardio', 'noGear'],
    blocks: [
      block('warmUp', 0, ['jumping-jack', holds(2, 45), 15]),
      rounds(
        'circuit',
        4,
        60,
        ['burpee', { duration: 30 }],
        ['mountain-climber', { duration: 30 }],
        ['squat', { duration: 30 }],
        ['push-up', { duration: 30 }],
      ),
    ],
  },
  core: {
    en: ['Core circuit', 'A quarter of an hour on the mat, on its own or after a run.'],
    fr: ['Circuit abdos', 'Un quart d’heure au sol, seul ou après une course.'],
    picture: ['plank', 'amber'],
    level: 1,
    minutes: 15,
    calories: 90,
    tags: ['noGear'],
    blocks: [
      rounds(
        'circuit',
        3,
        45,
        ['plank', { duration: 45 }],
        ['bicycle-crunch', { repetition: 20 }],
        ['side-plank', { duration: 30 }],
        ['bird-dog', { repetition: 12 }],
      ),
    ],
  },
  mobility: {
    en: ['Evening mobility', 'Slow stretches for rest days and stiff backs.'],
    fr: ['Mobilité du soir', 'Des étirements lents pour les jours de repos et les dos raides.'],
    picture: ['downward-dog', 'green'],
    level: 1,
    minutes: 15,
    calories: 50,
    tags: ['recovery', 'noGear'],
    blocks: [
      block(
        'spine',
        10,
        ['cat-cow', holds(1, 90)],
        ['downward-dog', holds(2, 45), 10],
        ['child-pose', holds(1, 90)],
      ),
      block(
        'hips',
        10,
        ['hip-flexor-stretch', holds(2, 45)],
        ['hamstring-stretch', holds(2, 45)],
        ['butterfly', holds(1, 90)],
      ),
    ],
  },
  intervals: {
    en: ['Treadmill intervals', 'Five fast efforts that make your usual pace feel easy.'],
    fr: ['Fractionné sur tapis', 'Cinq accélérations qui rendent votre allure habituelle facile.'],
    picture: ['treadmill', 'rose'],
    level: 2,
    minutes: 30,
    calories: 310,
    tags: ['cardio'],
    blocks: [
      block('warmUp', 0, ['elliptical', [{ duration: 420 }]]),
      block('intervals', 0, [
        'treadmill',
        times(5, { distance: 0.5, duration: 150 }),
        75,
        {
          en: 'Walk during the rests. The last effort should match the first.',
          fr: 'Marchez pendant les pauses. Le dernier effort doit valoir le premier.',
        },
      ]),
      block('coolDown', 0, ['calf-stretch', holds(2, 30)], ['quad-stretch', holds(2, 30)]),
    ],
  },
  glutes: {
    en: [
      'Glutes and hips',
      'Heavy thrusts first, then the small muscles that keep your knees in line.',
    ],
    fr: [
      'Fessiers et hanches',
      'Du lourd d’abord, puis les petits muscles qui gardent les genoux dans l’axe.',
    ],
    picture: ['hip-thrust', 'rose'],
    level: 2,
    minutes: 40,
    calories: 260,
    tags: ['strength', 'lower'],
    blocks: [
      block('warmUp', 0, ['glute-bridge', reps(2, 15), 30]),
      block('main', 90, ['hip-thrust', lifts(4, 10, 60), 90], ['sumo-squat', lifts(3, 12, 20), 60]),
      rounds(
        'superset',
        3,
        45,
        ['hip-abduction', { load: 35, repetition: 15 }],
        ['hip-adduction', { load: 30, repetition: 15 }],
      ),
    ],
  },
  arms: {
    en: ['Arm supersets', 'Biceps and triceps take turns, so neither waits.'],
    fr: ['Supersets bras', 'Biceps et triceps se relaient, sans temps mort.'],
    picture: ['dumbbell-curl', 'lime'],
    level: 1,
    minutes: 20,
    calories: 130,
    tags: ['strength', 'upper'],
    blocks: [
      rounds(
        'superset',
        3,
        60,
        ['dumbbell-curl', { load: 8, repetition: 12 }],
        ['triceps-pushdown', { load: 20, repetition: 12 }],
      ),
      rounds(
        'finisher',
        2,
        45,
        ['cable-curl', { load: 15, repetition: 15 }],
        ['bench-dip', { repetition: 12 }],
      ),
    ],
  },
  engine: {
    en: ['Engine room', 'Row, swing, push and jump. Pace the first round.'],
    fr: ['Salle des machines', 'Ramer, balancer, pousser, sauter. Gérez le premier tour.'],
    picture: ['rower', 'teal'],
    level: 3,
    minutes: 40,
    calories: 450,
    tags: ['cardio', 'fullBody'],
    blocks: [
      block('warmUp', 0, ['jump-rope', holds(3, 60), 20]),
      rounds(
        'circuit',
        5,
        90,
        ['rower', { distance: 0.25, duration: 60 }],
        ['kettlebell-swing', { load: 16, repetition: 15 }],
        ['sled-push', { load: 60, duration: 20 }],
        ['box-jump', { repetition: 8 }],
      ),
    ],
  },
  barbell: {
    en: [
      'Heavy barbell day',
      'Loads are a share of your best single lift. For experienced lifters.',
    ],
    fr: [
      'Barre lourde',
      'Les charges sont un pourcentage de votre maximum. Pour pratiquants confirmés.',
    ],
    picture: ['deadlift', 'slate'],
    level: 3,
    minutes: 60,
    calories: 400,
    tags: ['strength', 'fullBody'],
    isPremium: true,
    blocks: [
      onRower,
      block(
        'main',
        180,
        [
          'deadlift',
          ramp([5, 60], [5, 70], [3, 80], [2, 87]),
          180,
          { en: 'Stop as soon as the bar slows down.', fr: 'Arrêtez dès que la barre ralentit.' },
        ],
        ['overhead-press', ramp([5, 65], [5, 75], [5, 75]), 120],
      ),
      block('finisher', 0, [
        'pull-up',
        times(3, {}),
        120,
        { en: 'As many as you can do cleanly.', fr: 'Autant de répétitions propres que possible.' },
      ]),
    ],
  },
} satisfies Record<string, WorkoutRow>;

/**
 * The union of the literal keys above, from 'fullBody' to 'barbell'. It works because the table is
 * checked with satisfies, which keeps the keys; annotating it as a Record<string, WorkoutRow>
 * would reduce this type to string. Sent and own workouts are not part of it. workoutIdOf accepts
 * any string, so code that names a club workout needs this type if a mistyped key is to fail at
 * compile time. Removing or renaming a row then shows up wherever the old key is still used with
 * the type.
 */
export type ClubWorkoutKey = keyof typeof clubWorkoutRows;

/** What a coach has sent to a member with a history. */
export const sentWorkoutRows = {
  firstPullUp: {
    en: [
      'Towards your first pull-up',
      'As we discussed: once a week, before anything else. You are closer than you think.',
    ],
    fr: [
      'Vers ta première traction',
      'Comme convenu : une fois par semaine, en début de séance. Tu n’en es plus très loin.',
    ],
    picture: ['pull-up', 'sky'],
    level: 2,
    minutes: 25,
    calories: 150,
    tags: ['strength', 'upper'],
    blocks: [
      block(
        'main',
        90,
        ['dead-hang', holds(2, 30), 45],
        [
          'pull-up',
          reps(3, 4),
          120,
          {
            en: 'Use the green band, and take five seconds to come down.',
            fr: 'Avec l’élastique vert, et cinq secondes pour redescendre.',
          },
        ],
        ['dumbbell-row', lifts(3, 10, 14), 60],
      ),
    ],
  },
  deskBack: {
    en: ['For your back', 'Ten minutes for the days on which you have sat too long.'],
    fr: ['Pour ton dos', 'Dix minutes pour les jours où tu es restée trop longtemps assise.'],
    picture: ['bird-dog', 'green'],
    level: 1,
    minutes: 10,
    tags: ['recovery', 'noGear'],
    blocks: [
      rounds(
        'circuit',
        2,
        30,
        ['cat-cow', { duration: 60 }],
        ['bird-dog', { repetition: 10 }],
        ['glute-bridge', { repetition: 15 }],
      ),
    ],
  },
} satisfies Record<string, WorkoutRow>;

/** What that member has made in the editor, which sets neither picture nor tags. */
export const ownWorkoutRows = {
  lunchBreak: {
    en: ['Lunch-break express', 'Back at my desk by half past one.'],
    fr: ['Express du midi', 'De retour au bureau à 13 h 30.'],
    picture: ['goblet-squat', 'coral'],
    level: 1,
    minutes: 25,
    tags: [],
    blocks: [
      block(
        'main',
        60,
        ['goblet-squat', lifts(3, 12, 16), 45],
        ['dumbbell-press', lifts(3, 10, 12), 45],
      ),
      rounds(
        'finisher',
        2,
        30,
        ['kettlebell-swing', { load: 16, repetition: 15 }],
        ['plank', { duration: 45 }],
      ),
    ],
  },
} satisfies Record<string, WorkoutRow>;
