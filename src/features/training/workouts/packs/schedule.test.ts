/*
 * Tests how a plan and a choice of days become dated events, when such a schedule may be
 * confirmed, and what is sent for it. Plans are built in short form, and the current time is
 * passed in as a number, so the results do not depend on the day of the run.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { DateUtils } from '@/localization/DateUtils';
import { getDefaultSelectedDays, isScheduleComplete, layOutPlan, toRunSchedule } from './schedule';

const [sunday, monday] = [0, 1];
const local = (day: string) => DateUtils.date(day).toISOString();
/**
 * Each array is a week and each string a workout's id; null stands for a rest.
 */
const planOf = (...weeks: (string | null)[][]) =>
  weeks.map((slots, index) => ({
    id: `week ${index}`,
    workouts: slots.map((id) => (id ? { id } : null)),
  }));

// Puts the time zone back, so that the one set for the calendar cases does not leak into later
// tests.
afterEach(() => vi.unstubAllEnvs());

// Selected days are places in the week. In the first case the start is a Wednesday and place 0 is
// Monday 03-09, already behind it, so the whole plan begins a week later on 03-16. In the second,
// places 2 and 4 are that Wednesday and Friday, so it begins at once.
test.each([
  [
    'a first day that has passed moves the plan on',
    '2026-03-11',
    [0, 3],
    monday,
    '03-16 03-19 03-23 03-26',
  ],
  ['the start may be the first day', '2026-03-11', [2, 4], monday, '03-11 03-13 03-18 03-20'],
  ['a Sunday ends a week from Monday', '2026-03-15', [0, 6], monday, '03-16 03-22 03-23 03-29'],
  ['a Sunday begins a week from Sunday', '2026-03-15', [0, 6], sunday, '03-15 03-21 03-22 03-28'],
  ['the clocks go forward', '2026-03-23', [0, 6], monday, '03-23 03-29 03-30 04-05'],
  ['the clocks go back', '2026-10-19', [0, 6], monday, '10-19 10-25 10-26 11-01'],
  ['the year ends', '2026-12-28', [1, 4], monday, '12-29 01-01 01-05 01-08'],
])('%s', (_name, start, selectedDays, firstWeekday, days) => {
  // Must come before any date is made, which is why the table holds plain strings and local() runs
  // only in the body.
  vi.stubEnv('TZ', 'Europe/Paris');
  const layout = layOutPlan(
    planOf(['a', 'b'], ['c', 'd']),
    { startDate: local(start), selectedDays },
    0,
    firstWeekday,
  );
  // Comparing the hour as well shows that days stay at midnight across a clock change.
  expect(layout.map(({ date }) => DateUtils.format(date, 'MM-DD HH:mm'))).toEqual(
    days.split(' ').map((day) => `${day} 00:00`),
  );
});

test('past days are skipped, a rest takes a day, and slots beyond the chosen days get none', () => {
  const choice = { startDate: local('2026-03-09'), selectedDays: [0, 1, 2] };
  // Late on the 11th, that day's workout still counts as planned; only whole days before it are
  // skipped. The fourth slot finds no fourth chosen day and is left out.
  const now = DateUtils.date('2026-03-11 22:00').valueOf();
  const layout = layOutPlan(planOf(['a', null, 'b', 'surplus']), choice, now, monday);
  expect(layout.map(({ status }) => status)).toEqual(['skipped', 'rest', 'planned']);
  expect(toRunSchedule(choice, layout, monday).plannedWorkouts).toEqual([
    { weekPlanId: 'week 0', workoutPlanId: 'a', date: local('2026-03-09') },
    { weekPlanId: 'week 0', workoutPlanId: null, date: local('2026-03-10') },
    { weekPlanId: 'week 0', workoutPlanId: 'b', date: local('2026-03-11') },
  ]);
});

// Two weeks of two days need four events, and a rest counts as one. A missing day leaves two
// events, a short week three.
test.each([
  ['all days are chosen', planOf(['a', null], ['b', 'c']), [0, 2], 2, true],
  ['a day is missing', planOf(['a', null], ['b', 'c']), [0], 2, false],
  ['a week is too short', planOf(['a'], ['b', 'c']), [0, 2], 2, false],
  ['the pack has no training days', planOf([], []), getDefaultSelectedDays(0), 0, true],
])(
  'a schedule can be confirmed or not when %s',
  (_name, plan, selectedDays, activeDayCount, isComplete) => {
    const layout = layOutPlan(plan, { startDate: local('2026-03-09'), selectedDays }, 0, monday);
    expect(isScheduleComplete({ weekDuration: 2, activeDayCount }, layout)).toBe(isComplete);
  },
);

// Places become ISO weekdays, Monday 1 to Sunday 7. In a week from Sunday, places 0, 2 and 4 are
// Sunday, Tuesday and Thursday, so 7, 2, 4, sent in ascending order.
test.each([
  [[0, 2, 4], monday, [1, 3, 5]],
  [[0, 2, 4], sunday, [2, 4, 7]],
  [getDefaultSelectedDays(7), sunday, [1, 2, 3, 4, 5, 6, 7]],
])(
  'the days %j of a week that begins on day %i are sent as %j',
  (selectedDays, firstWeekday, sent) => {
    expect(
      toRunSchedule({ startDate: '', selectedDays }, [], firstWeekday).selectedIsoWeekDay,
    ).toEqual(sent);
  },
);
