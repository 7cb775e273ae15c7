/*
 * Writes the training with which a member starts: reports, runs and loose sets, made from the
 * workouts and packs of a club. A writer for one member and one club plans the sessions and then
 * fills them in as performed. Its ids come from one counter and its choices from one seeded
 * sequence, so the order of the calls matters: a new call in between shifts the ids or choices
 * that follow. Dates are counted back from the Monday of the current week, so the history moves
 * along with the world's clock.
 */
import type { Club } from '../../../data/clubs.ts';
import {
  addDays,
  dayInMs,
  dayOf,
  minuteInMs,
  momentAt,
  today,
  toIso,
  weekdayOf,
} from '../../../kit/calendar.ts';
import { idOf } from '../../../kit/ids.ts';
import { inLanguage } from '../../../kit/language.ts';
import { createRandom } from '../../../kit/random.ts';
import { figurePicture } from '../../../pictures/addresses.ts';
import type { PoseName } from '../../../pictures/poseNames.ts';
import type { Athlete, World } from '../../../world.ts';
import { exerciseIdOf } from '../exercises/library.ts';
import { packIdOf, requirePack } from '../packs/packs.ts';
import { planRun, type Run, sessionsOf } from '../packs/run.ts';
import type { Values } from '../records.ts';
import { clubWorkoutsOf, requireWorkout, type Workout, workoutIdOf } from '../workouts/workouts.ts';
import { exercisesOf, type LoggedSet, type Report, reportOf, setsOf } from './report.ts';

/** All that a member has planned and performed. */
export type Journal = {
  reports: Report[];
  /**
   * The sessions of these runs are also in `reports`, as the same objects.
   */
  runs: Run[];
  /** Sets logged outside of any workout. */
  looseSets: LoggedSet[];
};

/**
 * Both the age of the first run and the span over which form rises.
 */
const weeksOfHistory = 24;

const comments = [
  {
    en: 'Felt strong today. More weight next time.',
    fr: 'En forme aujourd’hui. Plus lourd la prochaine fois.',
  },
  { en: 'Short night, but glad that I came.', fr: 'Nuit courte, mais contente d’être venue.' },
  { en: 'Busy evening, had to wait for the rack.', fr: 'Beaucoup de monde, j’ai attendu la cage.' },
  { en: 'Trained with Inès. The time flew.', fr: 'Séance avec Inès. Pas vu le temps passer.' },
];
const setComment = { en: 'The last two were a fight.', fr: 'Les deux dernières étaient dures.' };
const freeName = { en: 'Hotel gym', fr: 'Salle de l’hôtel' };

/**
 * Gives at least one step, so that a small value does not become zero: 1 in steps of 2.5 is 2.5,
 * not 0.
 */
const roundTo = (value: number, step: number) => Math.max(step, Math.round(value / step) * step);

/** What was done of a plan at a level of form, 1 being the plan itself. */
function atForm({ load, repetition, distance, duration, ...others }: Values, form: number): Values {
  // Repetitions follow the form only where there is no load to vary. At a form of 0.8, a load of
  // 60 becomes 47.5 with its repetitions unchanged, while 10 repetitions without load become 8.
  const isRepeatedWithoutLoad = repetition && !load && !others.maxLoadPercent;
  // A set with a distance keeps its duration, so better form means getting further in the same
  // time: 5.5 at a form of 0.9 becomes 4.95. Values that are missing, null or 0 pass through as
  // they are.
  return {
    ...others,
    load: load && roundTo(load * form, load < 20 ? 1 : 2.5),
    repetition: isRepeatedWithoutLoad ? roundTo(repetition * form, 1) : repetition,
    distance: distance && roundTo(distance * 1000 * form, 10) / 1000,
    duration: duration && !distance ? roundTo(duration * form, 5) : duration,
  };
}

/** Writes a member's past in one club, the same at every start. */
function createWriter(world: World, athlete: Athlete, club: Club) {
  const random = createRandom('training', athlete.id, club.record.id);
  const idStart = idOf('training', athlete.id, club.record.id).slice(0, 18);
  let idCount = 0;
  // The count is written as six hexadecimal digits, so the eleventh id ends in `00000a`.
  const makeId = () => idStart + (idCount++).toString(16).padStart(6, '0');
  const now = toIso(world.now());
  // Weekdays count from 0 for Monday. On a Wednesday this goes back two days, and on a Monday it
  // is the day itself.
  const lastMonday = addDays(today(world, club), -weekdayOf(today(world, club)));
  // `dayAt(2, 4)` lies 4 - 14 = -10 days from this week's Monday, which is the Friday two weeks
  // ago. A negative `weeksAgo` gives a day in the future.
  const dayAt = (weeksAgo: number, weekday: number) => addDays(lastMonday, weekday - 7 * weeksAgo);

  // Apart from the random part, form is 1.1 now, 0.9 twelve weeks ago and 0.7 at 24 weeks.
  // `Math.min` keeps it at 0.7 for anything older, which the long history needs.
  const formAt = (moment: number) => {
    const share = Math.min(1, (world.now() - moment) / (weeksOfHistory * 7 * dayInMs));
    return 1.1 - 0.4 * share + 0.03 * random.next();
  };

  // Fills in the given report and returns that same object, so a session of a run is also
  // performed within its run.
  function perform(report: Report, day: string): Report {
    const start = momentAt(club, day, random.pick(['07:15', '12:20', '18:10', '18:45']));
    const form = formAt(start);
    let moment = start;
    for (const set of setsOf(report)) {
      // A set without a planned duration counts as 70 seconds, and a random pause is added. The
      // plan is read here, before `atForm` replaces the values.
      moment += (set.format.duration ?? 70) * 1000 + random.between(40, 100) * 1000;
      Object.assign(set, {
        isDone: true,
        reportDate: toIso(moment),
        format: atForm(set.format, form),
      });
    }
    const lift = exercisesOf(report).find((entry) => entry.exerciseReports[0]?.format.load);
    if (lift && random.chance(0.25)) lift.athleteComment = inLanguage(club, setComment);
    const end = toIso(moment + 2 * minuteInMs);
    // A number that is listed more often is picked more often: a difficulty of 2 fills two of the
    // four places.
    return Object.assign(report, {
      startDate: toIso(start),
      reportDate: end,
      updatedAt: end,
      ratingDifficulty: random.pick([1, 2, 2, 3]),
      ratingFeeling: random.pick([1, 2, 2, 3, 3, 3]),
      comment: random.chance(0.3) ? inLanguage(club, random.pick(comments)) : undefined,
    });
  }

  const performWorkout = (workout: Workout, day: string) =>
    perform(reportOf(workout, now, makeId), day);

  // Plans the run and performs nothing. `weekdays` holds one day for each slot of a week, in the
  // same order and counted from 0, so its length must match the pack.
  function startRun(key: string, weeksAgo: number, weekdays: number[]): Run {
    const pack = requirePack(world, athlete, packIdOf(club, key));
    // Later weeks of the pack are fewer weeks ago. With `weeksAgo` 2, the third week is the
    // current one and the fourth lies ahead.
    const midnight = (week: number, weekday: number) =>
      toIso(momentAt(club, dayAt(weeksAgo - week, weekday), '00:00'));
    const plannedWorkouts = pack.workoutPlan.flatMap(({ id, workouts }, week) =>
      workouts.map((slot, place) => ({
        weekPlanId: id,
        workoutPlanId: slot?.id ?? null,
        date: midnight(week, weekdays[place]),
      })),
    );
    // The run counts its weekdays from 1, the calendar here from 0.
    const selectedIsoWeekDay = weekdays.map((weekday) => weekday + 1);
    return planRun(
      pack,
      { startedAt: midnight(0, 0), selectedIsoWeekDay, plannedWorkouts },
      now,
      makeId,
    );
  }

  function logSet(pose: PoseName, values: Values, day: string): LoggedSet {
    const moment = momentAt(club, day, '10:30');
    return {
      id: makeId(),
      exerciseId: exerciseIdOf(club, pose),
      reportDate: toIso(moment),
      isDone: true,
      format: atForm(values, formAt(moment)),
    };
  }

  return { dayAt, perform, performWorkout, startRun, logSet, makeId };
}

/**
 * Half a year of steady progress: the beginners' pack, months of training freely, and now the third
 * week of the strength pack, in which one session was missed and one dropped.
 */
export function writeHistory(world: World, athlete: Athlete, club: Club): Journal {
  const { dayAt, perform, performWorkout, startRun, logSet } = createWriter(world, athlete, club);
  const plannedDay = ({ plannedAt = '' }: Report) => dayOf(club, Date.parse(plannedAt));
  const workout = (key: string) => requireWorkout(world, athlete, workoutIdOf(club, key));

  const finished = startRun('start', weeksOfHistory, [1, 4]);
  for (const session of sessionsOf(finished)) perform(session, plannedDay(session));
  // Needs the loop above, as a session has no `reportDate` before it is performed.
  finished.finishedAt = sessionsOf(finished).at(-1)?.reportDate;

  const free: Report[] = [];
  const firstOfWeek = ['fullBody', 'lower', 'fullBody', 'glutes'];
  const secondOfWeek = ['upper', 'intervals', 'upper', 'hiit', 'arms', 'core'];
  // The first pack fills weeks 24 to 21 and the current one starts at week 2, so this covers weeks
  // 20 to 3. Without week 11 that is 17 weeks with two sessions each.
  for (let week = weeksOfHistory - 4; week > 2; week--) {
    if (week === 11) continue; // On holiday.
    free.push(
      performWorkout(workout(firstOfWeek[week % firstOfWeek.length]), dayAt(week, 0)),
      performWorkout(workout(secondOfWeek[week % secondOfWeek.length]), dayAt(week, 3)),
    );
  }
  // The one session of the holiday week. Without a `workoutId` and with a name of its own, it no
  // longer refers to the workout it was made from.
  free.push({
    ...performWorkout(workout('arms'), dayAt(11, 2)),
    name: inLanguage(club, freeName),
    workoutId: undefined,
    pictureFileName: undefined,
    coverImage: figurePicture('dumbbell-curl', { tint: 'amber', ground: 'deep', aspect: 16 / 9 }),
  });
  free.push(...[5, 3].map((week) => performWorkout(workout('firstPullUp'), dayAt(week, 5))));

  const current = startRun('strong', 2, [0, 2, 4]);
  // With three sessions in each of the first two weeks, index 2 is the Friday two weeks ago and
  // index 4 the Wednesday of last week.
  const [missed, dropped] = [sessionsOf(current)[2], sessionsOf(current)[4]];
  dropped.deletionDate = toIso(momentAt(club, plannedDay(dropped), '19:00'));
  for (const session of sessionsOf(current)) {
    const day = plannedDay(session);
    // Sessions of today and later stay planned. The missed one also stays open, but without the
    // deletion date of the dropped one.
    if (day < today(world, club) && session !== missed && session !== dropped)
      perform(session, day);
  }

  // Ten Sundays, from last week back to 19 weeks ago in steps of two. The run is logged on the
  // Sunday and the leg press on the day before.
  const looseSets = Array.from({ length: 10 }, (_, count) => dayAt(1 + 2 * count, 6)).flatMap(
    (day) => [
      logSet('run', { distance: 5.5, duration: 1800 }, day),
      logSet('leg-press', { load: 90, repetition: 12 }, addDays(day, -1)),
    ],
  );

  const runs = [finished, current];
  const reports = [...free, ...runs.flatMap(sessionsOf)];
  // Comes last, when the lists are complete. `listedFor` uses the mark to show the history of one
  // club only, while unmarked records are shown from any club.
  for (const record of [...runs, ...reports]) record.isHistory = true;
  return { reports, runs, looseSets };
}

/** A thousand reports, one a day, for the benchmark. */
export function writeLongHistory(world: World, athlete: Athlete, club: Club): Report[] {
  const { performWorkout } = createWriter(world, athlete, club);
  const workouts = clubWorkoutsOf(world, club);
  const lastDay = addDays(today(world, club), -1);
  // Counts back from yesterday, so the newest report comes first and the workouts take turns.
  return Array.from({ length: 1_000 }, (_, count) =>
    performWorkout(workouts[count % workouts.length], addDays(lastDay, -count)),
  );
}

/** A workout that began a quarter of an hour ago, with its first sets done. */
export function writeWorkoutInProgress(world: World, athlete: Athlete, club: Club): Report {
  const { makeId } = createWriter(world, athlete, club);
  const minutesAgo = (count: number) => toIso(world.now() - count * minuteInMs);
  const workout = requireWorkout(world, athlete, workoutIdOf(club, 'fullBody'));
  const report = reportOf(workout, minutesAgo(15), makeId);
  for (const [place, set] of setsOf(report).slice(0, 3).entries()) {
    // The three sets were done 11, 8 and 5 minutes ago. The last of these is also the report's
    // `updatedAt`, so the two numbers belong together.
    Object.assign(set, { isDone: true, reportDate: minutesAgo(11 - 3 * place) });
  }
  return Object.assign(report, { startDate: minutesAgo(15), updatedAt: minutesAgo(5) });
}
