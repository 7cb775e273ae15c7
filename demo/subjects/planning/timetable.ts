/*
 * Generates each club's sessions for a day and keeps them. Rows of times and courses, chosen by
 * the club's size and the weekday, become classes; courts and the continuous stream add periods of
 * their own. timetableOf makes a day once and stores it, planningOf selects what a planning lists,
 * and findSession gets from an id back to its day. Times are local texts that sort
 * chronologically, and random numbers are seeded by club and day.
 */
import { type Club, clubIdOf } from '../../data/clubs.ts';
import { weekdayOf } from '../../kit/calendar.ts';
import { inLanguage, type Translated } from '../../kit/language.ts';
import { createRandom, type Random } from '../../kit/random.ts';
import { perClub } from '../../kit/state.ts';
import { findClub, type World } from '../../world.ts';
import { type Course, type CourseKey, courses } from './courses.ts';
import { type Coach, coachesOf, roomOf } from './staff.ts';
import { addMinutes } from './wallClock.ts';

/** One occurrence of a course, or one period on a court. */
export type Session = {
  /**
   * Built as club id, day and key, where the key is a row's place, "court3-20" or "stream5".
   * findSession reads the club and the day back out of it.
   */
  id: string;
  club: Club;
  courseKey: CourseKey;
  course: Course;
  starts: string;
  ends: string;
  coach?: Coach;
  room: string;
  /**
   * Its presence marks a court period; toSeance then gives it another type and no waiting list.
   */
  court?: Court;
  /** Places taken by people without an account, and how many of those wait for one. */
  regulars: number;
  waitingRegulars: number;
};

/**
 * Courts for the same sport share an activityId: courts 1 and 2 are both activity 1.
 */
type Court = {
  id: number;
  activityId: number;
  courseKey: CourseKey;
  name: Translated;
  detail: Translated;
};

/**
 * From quiet to full, the share of places that regulars take. countRegulars turns it into a
 * number.
 */
type Demand = 'quiet' | 'busy' | 'lastPlace' | 'full';
/** The courses of a row take turns from day to day. */
type Row = [time: string, courses: CourseKey[], demand?: Demand];

/**
 * A row's place becomes the key in the session id and helps to choose the coach, so inserting a
 * row changes both for the rows after it. With weekday 4, the three courses at 09:30 give 4 % 3 =
 * 1, which is yoga.
 */
const fullDay: Row[] = [
  ['06:30', ['spin', 'bootcamp']],
  ['07:15', ['yoga', 'rowing']],
  ['08:00', ['core']],
  ['09:30', ['pilates', 'yoga', 'dance'], 'busy'],
  ['10:30', ['mobility', 'strength']],
  ['11:15', ['technique']],
  ['12:15', ['hiit', 'kettlebell'], 'lastPlace'],
  ['12:30', ['deskBreak']],
  ['13:15', ['rowing', 'spin']],
  ['14:30', ['yoga', 'pilates']],
  ['16:00', ['coaching']],
  ['17:00', ['strength', 'bootcamp'], 'busy'],
  ['18:00', ['spin'], 'full'],
  ['18:15', ['reformer']],
  ['18:30', ['boxing'], 'full'],
  ['19:00', ['run']],
  ['19:30', ['dance', 'hiit', 'pilates'], 'busy'],
  ['19:45', ['lifting']],
  ['20:15', ['homeHiit']],
  ['20:30', ['sauna']],
  ['21:00', ['yin']],
  ['21:30', ['stretch']],
];

const mediumDay: Row[] = [
  ['09:15', ['yoga', 'pilates', 'mobility']],
  ['10:30', ['rowing', 'strength']],
  ['12:30', ['hiit', 'spin'], 'busy'],
  ['17:30', ['core']],
  ['18:15', ['spin', 'bootcamp'], 'full'],
  ['19:15', ['boxing', 'dance', 'kettlebell'], 'busy'],
  ['20:15', ['yin']],
];

const streamedDay: Row[] = [
  ['10:30', ['deskBreak']],
  ['12:30', ['homeHiit']],
  ['15:30', ['deskBreak']],
  ['18:30', ['homeHiit']],
];

const twoDigits = (value: number) => String(value).padStart(2, '0');

const largeCourses: CourseKey[] = [
  'spin',
  'yoga',
  'bootcamp',
  'pilates',
  'hiit',
  'rowing',
  'strength',
  'dance',
  'kettlebell',
  'mobility',
  'boxing',
  'yin',
  'core',
];
/**
 * Seven demands against thirteen courses: the pairing of course and demand repeats only after 91
 * classes.
 */
const largeDemands: Demand[] = ['quiet', 'busy', 'quiet', 'quiet', 'lastPlace', 'busy', 'full'];

/** Five classes begin every quarter of an hour. */
const largeDay = (): Row[] =>
  Array.from({ length: 300 }, (_, place) => {
    // The 300 places make 60 quarters, from 07:00 to 21:45. Place 37 falls in quarter 7, so it
    // starts at 08:45; 37 % 13 = 11 makes it yin, and 37 % 7 = 2 makes it quiet.
    const quarter = Math.floor(place / 5);
    const time = `${twoDigits(7 + Math.floor(quarter / 4))}:${twoDigits((quarter % 4) * 15)}`;
    return [
      time,
      [largeCourses[place % largeCourses.length]],
      largeDemands[place % largeDemands.length],
    ];
  });

const streamsOnly = (club: Club) => club.record.id === clubIdOf.antenne;
const isWellEquipped = ({ size }: Club) => size === 'full' || size === 'large';
export const hasLiveStream = (club: Club): boolean => streamsOnly(club) || isWellEquipped(club);

function rowsOf(club: Club, weekday: number): Row[] {
  // Comes first because this club has its own day whatever its size.
  if (streamsOnly(club)) return streamedDay;
  // A small club has one class, on odd weekdays only: yoga on 1, mobility on 3, pilates on 5.
  if (club.size === 'small') return weekday % 2 ? [['18:30', ['mobility', 'yoga', 'pilates']]] : [];
  if (club.size === 'large') return largeDay();
  const rows = club.size === 'full' ? fullDay : mediumDay;
  // From weekday 5 on, rows before 08:00 fall away. Times have two-digit hours, so comparing them
  // as texts works.
  return weekday < 5 ? rows : rows.filter(([time]) => time >= '08:00');
}

function countRegulars({ places = 0 }: Course, demand: Demand, random: Random): number {
  // Both shares are drawn even when the demand uses neither, so each call takes the same two
  // draws. For a busy class of 20 places, a share of 70 gives 14 regulars.
  const share = { quiet: random.between(15, 55), busy: random.between(65, 85) };
  if (demand === 'full') return places;
  return demand === 'lastPlace' ? places - 1 : Math.floor((places * share[demand]) / 100);
}

/**
 * Makes the bare session, without coach, court or regulars. The three makers below spread it and
 * override what they need.
 */
function makeSession(
  club: Club,
  day: string,
  key: string,
  time: string,
  courseKey: CourseKey,
): Session {
  const course = courses[courseKey];
  const starts = `${day}T${time}:00`;
  return {
    id: `${club.record.id}_${day}_${key}`,
    club,
    courseKey,
    course,
    starts,
    ends: addMinutes(starts, course.minutes),
    room: roomOf(club, course.room),
    regulars: 0,
    waitingRegulars: 0,
  };
}

function makeClasses(club: Club, day: string): Session[] {
  const weekday = weekdayOf(day);
  // Rows draw from this one sequence in order, so adding a draw or moving a row changes the
  // figures of the rows after it.
  const random = createRandom('planning', club.record.id, day);
  const coaches = coachesOf(club);
  return rowsOf(club, weekday).map(([time, turns, demand = 'quiet'], place) => {
    const session = makeSession(club, day, String(place), time, turns[weekday % turns.length]);
    const { course, room } = session;
    // Regulars wait only where a full class has places and allows a waiting list.
    const hasQueue = demand === 'full' && course.places && !course.hasNoWaitingList;
    return {
      ...session,
      room: club.size === 'large' ? `${room} ${(place % 5) + 1}` : room,
      coach: course.needsPremium ? undefined : coaches[(place + weekday) % coaches.length],
      regulars: countRegulars(course, demand, random),
      waitingRegulars: hasQueue ? random.between(2, 4) : 0,
    };
  });
}

const court = (
  id: number,
  activityId: number,
  courseKey: CourseKey,
  name: Translated,
  detail: Translated,
): Court => ({ id, activityId, courseKey, name, detail });

/**
 * The id is part of the session ids, and isAdvertised looks for court 3. Draws run court by court,
 * so a court added at the end leaves the figures of the others alone.
 */
const courts = [
  court(1, 1, 'squash', { en: 'Court 1' }, { en: 'glass back', fr: 'paroi vitrée' }),
  court(2, 1, 'squash', { en: 'Court 2' }, { en: 'with gallery', fr: 'avec gradins' }),
  court(
    3,
    2,
    'padel',
    { en: 'Roof court', fr: 'Terrain du toit' },
    { en: 'floodlit', fr: 'éclairé' },
  ),
  court(
    4,
    2,
    'padel',
    { en: 'Yard court', fr: 'Terrain de la cour' },
    { en: 'covered', fr: 'couvert' },
  ),
  court(5, 3, 'tableTennis', { en: 'Table 1' }, { en: 'by the café', fr: 'près du café' }),
];

/** The club advertises this period among its classes. */
const isAdvertised = ({ court, starts }: Session) => court?.id === 3 && starts.endsWith('20:00:00');

/**
 * Each court has 14 periods, starting on the hour from 08:00 to 21:00. One regular holds a period
 * with a chance of 0.45, but the advertised period is never taken this way.
 */
function makeCourtPeriods(club: Club, day: string): Session[] {
  if (!isWellEquipped(club)) return [];
  const random = createRandom('courts', club.record.id, day);
  return courts.flatMap((court) =>
    Array.from({ length: 14 }, (_, place) => {
      const hour = twoDigits(8 + place);
      const key = `court${court.id}-${hour}`;
      const session = makeSession(club, day, key, `${hour}:00`, court.courseKey);
      const period = { ...session, court, room: inLanguage(club, court.name) };
      return { ...period, regulars: Number(!isAdvertised(period) && random.chance(0.45)) };
    }),
  );
}

function makeStreamHours(club: Club, day: string): Session[] {
  const coaches = coachesOf(club);
  return Array.from({ length: hasLiveStream(club) ? 24 : 0 }, (_, hour) => ({
    ...makeSession(club, day, `stream${hour}`, `${twoDigits(hour)}:00`, 'studioStream'),
    coach: coaches[hour % coaches.length],
  }));
}

type Day = { classes: Session[]; courtPeriods: Session[]; streamHours: Session[] };

/**
 * Keeping the days keeps the session objects too, so repeated lookups give the same ones.
 */
const daysOf = perClub(() => new Map<string, Day>());

export function timetableOf(world: World, club: Club, day: string): Day {
  const days = daysOf(world, club);
  const made = days.get(day) ?? {
    classes: makeClasses(club, day),
    courtPeriods: makeCourtPeriods(club, day),
    streamHours: makeStreamHours(club, day),
  };
  days.set(day, made);
  // The stored arrays are handed out themselves. Callers must copy before sorting, as planningOf
  // does.
  return made;
}

/** The day's planning. Of the stream, which never stops, it lists the hour of `now` and the next. */
export function planningOf(world: World, club: Club, day: string, now: string): Session[] {
  const { classes, courtPeriods, streamHours } = timetableOf(world, club, day);
  const inAnHour = addMinutes(now, 60);
  // At 14:20 this keeps the stream hours of 14:00 and 15:00. On days away from now it keeps none,
  // though at 23:30 the next day still lists its hour of 00:00.
  const onAir = streamHours.filter(({ starts, ends }) => ends > now && starts <= inAnHour);
  const advertised = club.size === 'full' ? courtPeriods.filter(isAdvertised) : [];
  return [...classes, ...advertised, ...onAir].sort(byStart);
}

/**
 * Returns 0 for equal starts, so the stable sort leaves such sessions in their earlier order.
 */
export const byStart = (one: Session, other: Session): number =>
  Number(one.starts > other.starts) - Number(one.starts < other.starts);

export function findSession(world: World, id: string): Session | undefined {
  const [, clubId = '', day = ''] = /^(\w+)_(\d{4}-\d\d-\d\d)_/.exec(id) ?? [];
  const club = findClub(world, clubId);
  // An id of another shape leaves the day empty, which does not parse as a date, so it ends here
  // before a timetable is made for it.
  if (!club || Number.isNaN(Date.parse(day))) return undefined;
  // Searches all three lists, so it also finds court periods and stream hours that planningOf
  // leaves out.
  return Object.values(timetableOf(world, club, day))
    .flat()
    .find((session) => session.id === id);
}
