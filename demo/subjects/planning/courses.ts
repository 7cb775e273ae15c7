/*
 * Describes the classes and courts of the demo as constant data, with no link to a world, a club
 * or a member. Each entry of the catalog is checked against one shared type, and the type of the
 * keys is derived from the entries. Booking code reaches an entry either by its key, as
 * openSlot.ts does for a court, or through the `course` of a session, as ledger.ts does for places
 * and tickets. The ledger enforces few of the limits itself, so the others have to be checked
 * before an entry is added.
 */
import type { Translated } from '../../kit/language.ts';
import type { Icons } from '../../pictures/addresses.ts';
import type { PoseName } from '../../pictures/poseNames.ts';
import type { Tint } from '../../pictures/tints.ts';

/**
 * `none` covers whatever uses none of the four kinds of room: the run, the live streams, the sauna
 * and the courts.
 */
export type RoomKind = 'studio' | 'cycle' | 'floor' | 'calm' | 'none';

/** What a class is, whenever and by whomever it is given. */
export type Course = {
  /**
   * English is there in every entry, but other languages may be absent: Pilates, Squash and Padel
   * have no other name. Readers therefore go through a helper, as openSlot.ts does with
   * `inLanguage`, and don't index by language directly.
   */
  name: Translated;
  /**
   * The entries have English and French texts but no Spanish or Portuguese ones. openSlot.ts
   * indexes this by the club's language without a fallback, so for a language that is absent the
   * description is undefined and drops out of the JSON. Some texts repeat a rule that a field
   * below holds as a number, such as the 48 hours of the reformer class, so the two have to change
   * together. A blank line inside a text separates paragraphs.
   */
  detail?: Translated;
  /**
   * A string names one pose and an array lists icons, so a reader has to tell the two apart before
   * using it. The array has no fixed length here: table tennis has one icon, squash two and the
   * sauna three.
   */
  motif: PoseName | Icons;
  /**
   * Shared between entries, so it can't identify a course: mobility, stretch and squash are all
   * lime.
   */
  tint: Tint;
  /**
   * For a court this is also the length of a bookable slot. openSlot.ts sends it out as `duration`
   * and finds the period again only if the request returns the same number, so a squash request
   * has to say 45; with 60 it is refused with a 409.
   */
  minutes: number;
  /** From 1 to 5. */
  intensity?: number;
  /**
   * Left out where there is no figure, as for the technique clinic, the sauna, the stretching and
   * the courts. Absent is not the same as 0, so a reader has to handle undefined.
   */
  calories?: number;
  /**
   * This says nothing about capacity: with `none`, the sauna still has 10 places and each court
   * has 1, while the run and the streams have no limit.
   */
  room: RoomKind;
  /** Without places there is nothing to book. */
  places?: number;
  /** Booked on a page of the club's site. */
  isExternal?: boolean;
  /**
   * The three live entries have no `places`. `attendanceOf` takes a missing number as infinity, so
   * such a session never counts as full.
   */
  isLive?: boolean;
  /**
   * Set for boxing, whose 14 places can run out. `addEntry` does not look at this flag and marks
   * an entry as waiting whenever the session is full, so a refusal has to come before that call.
   */
  hasNoWaitingList?: boolean;
  /**
   * The price of one booking; absent counts as 0. `addEntry` takes the tickets even when the
   * member only gets on the waiting list, and `removeEntry` gives back the same number. With 1
   * ticket for the reformer class, a balance of 5 goes to 4 on booking and returns to 5 on
   * cancelling. Both read the value from the session's course at that moment, so it must not
   * change in between.
   */
  tickets?: number;
  /**
   * Set for the sauna. Neither `addEntry` nor `attendanceOf` reads it, so it has no effect on a
   * booking unless it is checked beforehand.
   */
  needsPremium?: boolean;
  /** Charged to the member's account, so refused while that is overdue. */
  isBilled?: boolean;
  /**
   * The limit is for each member, not for the class as a whole: the technique clinic has 6 places,
   * and 1 here lets a member take one of them in a week.
   */
  timesPerWeek?: number;
  /**
   * Counts whole days and carries no hour. Olympic lifting has 1, for the day before, while the
   * opening at noon stands in its text and not in this number.
   */
  opensDaysAhead?: number;
  /**
   * A course's own notice period, in hours before the start. The reformer class has 48, so one
   * that starts on Thursday at 18:15 can be cancelled until Tuesday at 18:15.
   */
  cancelHoursAhead?: number;
};

/**
 * Checked with `satisfies` instead of a type annotation: a wrong tint or a misspelt field still
 * fails to compile, but the keys stay literal. Annotated as a record of strings, the key type
 * below would become plain `string` and a mistyped key would pass. The courts at the end have 1
 * place, because one booking takes the whole court: as soon as one member holds it, `taken` is 1
 * and the period is full. Entries without `places`, such as `core` and `stretch`, never fill up.
 */
const catalog = {
  spin: {
    name: { en: 'Spin', fr: 'Vélo en salle', es: 'Ciclo', pt: 'Ciclismo indoor' },
    detail: {
      en: 'Lights down, music up: climbs, sprints and one long flat to finish. You set your own resistance, so first-timers ride next to regulars.\n\nCome five minutes early and we will fit your bike.',
      fr: 'Lumière tamisée, musique à fond : des côtes, des sprints et un long plat pour finir. Chacun règle sa résistance.\n\nArrivez cinq minutes avant pour ajuster votre vélo.',
    },
    motif: 'bike',
    tint: 'rose',
    minutes: 45,
    intensity: 4,
    calories: 520,
    room: 'cycle',
    places: 24,
  },
  bootcamp: {
    name: { en: 'Bootcamp', fr: 'Circuit training', es: 'Circuito', pt: 'Circuito' },
    detail: {
      en: 'Ten stations in pairs: ropes, sleds, boxes and balls. Forty seconds on, twenty off, three times round.',
      fr: 'Dix ateliers en binôme : cordes, traîneau, box et ballons. Quarante secondes d’effort, vingt de repos, trois tours.',
    },
    motif: 'battle-ropes',
    tint: 'coral',
    minutes: 45,
    intensity: 5,
    calories: 560,
    room: 'floor',
    places: 20,
  },
  yoga: {
    name: { en: 'Yoga Flow', fr: 'Yoga vinyasa', es: 'Yoga', pt: 'Yoga' },
    detail: {
      en: 'One breath, one movement. We build from sun salutations to standing balances and end with five quiet minutes on the mat. Mats and blocks are provided.',
      fr: 'Un souffle, un mouvement. Des salutations au soleil aux équilibres, puis cinq minutes de calme. Tapis et briques fournis.',
    },
    motif: 'warrior',
    tint: 'teal',
    minutes: 60,
    intensity: 2,
    calories: 240,
    room: 'calm',
    places: 18,
  },
  core: {
    name: { en: 'Core & Coffee', fr: 'Abdos-café', es: 'Abdominales', pt: 'Abdominais' },
    detail: {
      en: 'Twenty minutes of planks and twists, then the first coffee is on us. No need to book: just turn up.',
      fr: 'Vingt minutes de gainage, et le premier café est pour nous. Sans réservation.',
    },
    motif: 'woodchop',
    tint: 'amber',
    minutes: 20,
    intensity: 3,
    calories: 130,
    room: 'floor',
  },
  pilates: {
    name: { en: 'Pilates' },
    detail: {
      en: 'Slow, precise mat work for the deep muscles that hold you upright. Kind to backs, and harder than it looks.',
      fr: 'Un travail au sol lent et précis des muscles profonds. Doux pour le dos, plus exigeant qu’il n’y paraît.',
    },
    motif: 'side-plank',
    tint: 'violet',
    minutes: 50,
    intensity: 2,
    calories: 210,
    room: 'studio',
    places: 16,
  },
  mobility: {
    name: { en: 'Move Well', fr: 'Gym douce', es: 'Movilidad', pt: 'Mobilidade' },
    detail: {
      en: 'Hips, shoulders and spine through their whole range, at a pace that leaves room to chat. A good way back after a break.',
      fr: 'Hanches, épaules et dos dans toute leur amplitude, à un rythme tranquille. Idéal pour reprendre.',
    },
    motif: 'side-stretch',
    tint: 'lime',
    minutes: 45,
    intensity: 1,
    calories: 150,
    room: 'studio',
    places: 16,
  },
  technique: {
    name: { en: 'Technique Clinic', fr: 'Atelier technique' },
    detail: {
      en: 'Bring a lift that you are unsure of, and a coach takes it apart with you. Places are few, so it is once a week for each member.',
      fr: 'Venez avec un mouvement qui vous résiste, un coach le reprend avec vous. Une fois par semaine et par membre.',
    },
    motif: 'deadlift',
    tint: 'slate',
    minutes: 30,
    intensity: 2,
    room: 'floor',
    places: 6,
    timesPerWeek: 1,
  },
  hiit: {
    name: { en: 'HIIT Express', fr: 'HIIT express', es: 'HIIT', pt: 'HIIT' },
    detail: {
      en: 'Short, sharp intervals with your own body weight. Done, showered and back at your desk within the hour.',
      fr: 'Des intervalles courts et intenses au poids du corps. Douche comprise, tout tient dans l’heure.',
    },
    motif: 'high-knees',
    tint: 'coral',
    minutes: 30,
    intensity: 5,
    calories: 380,
    room: 'studio',
    places: 22,
  },
  kettlebell: {
    name: { en: 'Kettlebells', fr: 'Kettlebell' },
    detail: {
      en: 'Swings, cleans and carries for a strong back and a better grip. Bells from 6 to 32 kg.',
      fr: 'Swings, épaulés et marches lestées pour un dos solide. Charges de 6 à 32 kg.',
    },
    motif: 'kettlebell-swing',
    tint: 'indigo',
    minutes: 40,
    intensity: 4,
    calories: 420,
    room: 'floor',
    places: 14,
  },
  rowing: {
    name: { en: 'Row Crew', fr: 'Aviron indoor', es: 'Remo', pt: 'Remo' },
    detail: {
      en: 'Twelve rowers, one rhythm. Ten minutes of technique, then intervals and a team race over 2,000 metres.',
      fr: 'Douze rameurs, une seule cadence. Dix minutes de technique, des intervalles, puis un 2 000 mètres en équipe.',
    },
    motif: 'rower',
    tint: 'sky',
    minutes: 45,
    intensity: 4,
    calories: 480,
    room: 'cycle',
    places: 12,
  },
  coaching: {
    name: { en: 'Small Group Coaching', fr: 'Coaching en petit groupe' },
    detail: {
      en: 'One coach, four members and a plan that is written for you. The session is added to your monthly bill, so your account has to be up to date.',
      fr: 'Un coach, quatre membres et un programme sur mesure. La séance s’ajoute à votre facture : votre compte doit être à jour.',
    },
    motif: 'dumbbell-row',
    tint: 'green',
    minutes: 60,
    intensity: 3,
    calories: 350,
    room: 'floor',
    places: 4,
    isBilled: true,
  },
  strength: {
    name: { en: 'Barbell Strength', fr: 'Renfo barre', es: 'Fuerza', pt: 'Força' },
    detail: {
      en: 'Squat, press and pull, a little heavier each week. We keep your numbers on the board.',
      fr: 'Squat, développé et tirage, un peu plus lourd chaque semaine. Vos charges restent au tableau.',
    },
    motif: 'back-squat',
    tint: 'indigo',
    minutes: 55,
    intensity: 4,
    calories: 400,
    room: 'floor',
    places: 16,
  },
  reformer: {
    name: { en: 'Reformer Pilates', fr: 'Pilates Reformer' },
    detail: {
      en: 'Springs, straps and a sliding carriage, with a coach who sees every one of the eight beds.\n\nCosts one ticket. You can cancel until 48 hours before the class.',
      fr: 'Ressorts, sangles et chariot, sous l’œil d’un coach pour huit machines.\n\nUn ticket par séance. Annulation possible jusqu’à 48 heures avant.',
    },
    motif: 'split-squat',
    tint: 'violet',
    minutes: 50,
    intensity: 3,
    calories: 280,
    room: 'calm',
    places: 8,
    tickets: 1,
    cancelHoursAhead: 48,
  },
  boxing: {
    name: { en: 'Boxing', fr: 'Cardio boxe', es: 'Boxeo', pt: 'Boxe' },
    detail: {
      en: 'Skipping, bag rounds and pad work. Nobody gets hit. We lend gloves; bring your own wraps.',
      fr: 'Corde, sac et pattes d’ours, sans opposition. Gants prêtés, pensez à vos bandes.',
    },
    motif: 'boxing',
    tint: 'rose',
    minutes: 60,
    intensity: 5,
    calories: 620,
    room: 'studio',
    places: 14,
    hasNoWaitingList: true,
  },
  run: {
    name: { en: 'Run Club', fr: 'Sortie running' },
    detail: {
      en: 'Five or eight kilometres along the water, in three pace groups. Friends are welcome, which is why you sign up on our website.',
      fr: 'Cinq ou huit kilomètres au bord de l’eau, en trois allures. Vos amis sont les bienvenus : l’inscription se fait sur notre site.',
    },
    motif: 'run',
    tint: 'green',
    minutes: 50,
    intensity: 3,
    calories: 500,
    room: 'none',
    isExternal: true,
  },
  dance: {
    name: { en: 'Dance Fit', fr: 'Danse cardio', es: 'Baile', pt: 'Dança' },
    detail: {
      en: 'Easy steps to loud songs. If you go left while everybody goes right, you are doing fine.',
      fr: 'Des pas simples sur des morceaux qui bougent. Se tromper de côté fait partie du cours.',
    },
    motif: 'jumping-jack',
    tint: 'amber',
    minutes: 45,
    intensity: 3,
    calories: 390,
    room: 'studio',
    places: 26,
  },
  lifting: {
    name: { en: 'Olympic Lifting', fr: 'Haltérophilie' },
    detail: {
      en: 'The snatch and the clean and jerk, from the broomstick up. Booking opens at noon on the day before.',
      fr: 'Arraché et épaulé-jeté, du bâton à la barre. Les réservations ouvrent la veille à midi.',
    },
    motif: 'overhead-press',
    tint: 'slate',
    minutes: 75,
    intensity: 4,
    calories: 450,
    room: 'floor',
    places: 8,
    opensDaysAhead: 1,
  },
  sauna: {
    name: { en: 'Sauna Ritual', fr: 'Rituel sauna' },
    detail: {
      en: 'Three rounds of steam and cold water, with herbal tea in between. Part of the Premium membership.',
      fr: 'Trois passages entre vapeur et eau froide, tisane comprise. Réservé à l’abonnement Premium.',
    },
    motif: ['person-in-steamy-room', 'droplet', 'herb'],
    tint: 'teal',
    minutes: 40,
    room: 'none',
    places: 10,
    needsPremium: true,
  },
  yin: {
    name: { en: 'Candlelit Yin', fr: 'Yin yoga', es: 'Yin yoga', pt: 'Yin yoga' },
    detail: {
      en: 'Long, supported holds by candlelight. Wear something warm, and plan nothing afterwards.',
      fr: 'Des postures tenues longtemps, à la bougie. Prévoyez un pull, et rien après.',
    },
    motif: 'meditation',
    tint: 'indigo',
    minutes: 50,
    intensity: 1,
    calories: 110,
    room: 'calm',
    places: 18,
  },
  stretch: {
    name: { en: 'Roll & Stretch', fr: 'Stretching', es: 'Estiramientos', pt: 'Alongamentos' },
    detail: {
      en: 'Foam rollers and easy stretches after training. Drop in for as long as you like.',
      fr: 'Rouleaux et étirements faciles après l’entraînement. Restez le temps que vous voulez.',
    },
    motif: 'quad-stretch',
    tint: 'lime',
    minutes: 20,
    intensity: 1,
    room: 'floor',
  },
  deskBreak: {
    name: { en: 'Desk Break', fr: 'Pause active' },
    detail: {
      en: 'Streamed from our studio to wherever you sit. All you need is a chair and a little floor.',
      fr: 'En direct de notre studio. Une chaise et un peu de place suffisent.',
    },
    motif: 'shoulder-stretch',
    tint: 'sky',
    minutes: 25,
    intensity: 1,
    calories: 90,
    room: 'none',
    isLive: true,
  },
  homeHiit: {
    name: { en: 'Living Room HIIT', fr: 'HIIT au salon' },
    detail: {
      en: 'A live workout without equipment, and without jumps that the neighbours would hear.',
      fr: 'Une séance en direct, sans matériel et sans sauts : vos voisins n’en sauront rien.',
    },
    motif: 'squat',
    tint: 'coral',
    minutes: 30,
    intensity: 4,
    calories: 300,
    room: 'none',
    isLive: true,
  },
  studioStream: {
    name: { en: 'Studio Stream', fr: 'Le direct du studio' },
    detail: {
      en: 'Our channel runs day and night, with a new full-body session on every hour. Join in whenever you like.',
      fr: 'Notre chaîne tourne jour et nuit, avec une nouvelle séance complète à chaque heure.',
    },
    motif: 'lunge',
    tint: 'violet',
    minutes: 60,
    intensity: 3,
    calories: 320,
    room: 'none',
    isLive: true,
  },
  squash: {
    name: { en: 'Squash' },
    detail: {
      en: 'Rackets and balls are at reception. Indoor shoes only, please.',
      fr: 'Raquettes et balles à l’accueil. Chaussures de salle obligatoires.',
    },
    motif: ['tennis', 'running-shoe'],
    tint: 'lime',
    minutes: 45,
    room: 'none',
    places: 1,
  },
  padel: {
    name: { en: 'Padel' },
    detail: {
      en: 'One member books the court for up to four players.',
      fr: 'Un membre réserve le terrain, jusqu’à quatre joueurs.',
    },
    motif: ['tennis', 'sun'],
    tint: 'sky',
    minutes: 60,
    room: 'none',
    places: 1,
  },
  tableTennis: {
    name: { en: 'Table tennis', fr: 'Tennis de table' },
    detail: { en: 'Bats hang beside the table.', fr: 'Les raquettes sont près de la table.' },
    motif: ['ping-pong'],
    tint: 'teal',
    minutes: 30,
    room: 'none',
    places: 1,
  },
} satisfies Record<string, Course>;

/**
 * Follows the catalog by itself: a new entry adds its key here, and a removed one makes code that
 * still names it as a `CourseKey` fail to compile.
 */
export type CourseKey = keyof typeof catalog;
/**
 * The same object as the catalog under a wider type, not a copy, so a change to one would show in
 * the other. The wider type lets code read an optional field such as `places` from whichever
 * course it has looked up; on the literal types that would not compile, as some entries lack the
 * field. Since the keys are a closed union, a lookup gives a `Course` and needs no check for
 * undefined.
 */
export const courses: Record<CourseKey, Course> = catalog;
