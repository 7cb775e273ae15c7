/*
 * Checks the facts drawn from a run: the status of a session in three views, the route it opens,
 * the colours carried along the timeline, the totals and the week numbers. The cases share a fixed
 * "now" and two builders that fill in the required fields, so a case names just what matters to
 * it.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { DateUtils } from '@/localization/DateUtils';
import type { WorkoutPackReport } from '@/stores/training/workoutPackApi';
import type { WorkoutReport } from '@/stores/training/workoutReportApi';
import {
  countSessions,
  getCalendarStatus,
  getSessionRoute,
  getTimelineStatus,
  getTotalTimeInMs,
  getWeekNumber,
  getWidgetStatus,
  toTimelineSections,
} from './runFacts';

const local = (day: string) => DateUtils.date(day).toISOString();
/**
 * Eighteen hours after the midnight that `today` stands for. A session due today is therefore
 * still planned by day, yet already past by the instant, which is why the timeline gives "ignored"
 * for it.
 */
const now = DateUtils.date('2026-03-11 18:00').valueOf();
const [yesterday, today, tomorrow] = ['2026-03-10', '2026-03-11', '2026-03-12'].map(local);

const session = (fields: Partial<WorkoutReport>): WorkoutReport => ({
  id: 'session',
  name: '',
  blocks: [],
  ...fields,
});
/**
 * Each argument is one week. The ids, such as "1.0", differ within a run because the timeline
 * finds the next session by id; a shared id would mark several as next.
 */
const runOf = (...weeks: Partial<WorkoutReport>[][]): WorkoutPackReport => ({
  id: 'run',
  workoutPackId: 'pack',
  name: '',
  startedAt: yesterday,
  selectedIsoWeekDay: [],
  workoutPlanReport: weeks.map((sessions, week) => ({
    id: String(week),
    workoutReports: sessions.map((fields, place) => session({ id: `${week}.${place}`, ...fields })),
  })),
});

afterEach(() => vi.unstubAllEnvs());

test.each([
  ['missed', { plannedAt: yesterday }, 'skipped skipped ignored WorkoutDetailScreen'],
  ['due today', { plannedAt: today }, 'planned planned ignored WorkoutDetailScreen'],
  [
    'started early',
    { plannedAt: tomorrow, startDate: today },
    'planned planned futur WorkoutPerformScreen',
  ],
  [
    'dropped ahead',
    { plannedAt: tomorrow, startDate: today, deletionDate: today },
    'planned skipped ignored WorkoutDetailScreen',
  ],
  [
    'done and dropped',
    { plannedAt: yesterday, reportDate: today, deletionDate: today },
    'done skipped done WorkoutReportDetailScreen',
  ],
])(
  'a session that is %s, in the widget, the calendar and the timeline',
  (_name, fields, expected) => {
    const given = session(fields);
    expect([
      getWidgetStatus(given, now),
      getCalendarStatus(given, now),
      getTimelineStatus(given, now),
      getSessionRoute(given)[0],
    ]).toEqual(expected.split(' '));
  },
);

test('the line of the timeline carries each status on, also through empty weeks', () => {
  const run = runOf(
    [],
    [{ plannedAt: yesterday }, { plannedAt: today }],
    [],
    [{ plannedAt: tomorrow }],
  );
  // The first session sets the opening "ignored", which the empty first week shows too. Today's
  // session is the next one, so the empty third week and the fourth both start from "next".
  const weeks = toTimelineSections(run, now);
  expect(weeks.map((week) => week.statusPrevious)).toEqual(['ignored', 'ignored', 'next', 'next']);
  expect(
    weeks.flatMap(({ data }) => data.map((row) => `${row.statusPrevious}>${row.status}`)),
  ).toEqual(['ignored>ignored', 'ignored>next', 'next>futur']);
  // Without any session there is no status to start from, and the line falls back to "done".
  expect(toTimelineSections(runOf([]), now)[0].statusPrevious).toBe('done');
});

test('a done session that was never started counts, but adds no time', () => {
  const run = runOf(
    [{ startDate: '2026-03-10T10:00:00Z', reportDate: '2026-03-10T10:45:00Z' }],
    [{ reportDate: today }, { startDate: today }],
  );
  expect(countSessions(run)).toEqual({ workoutCount: 3, workoutDoneCount: 2 });
  expect(getTotalTimeInMs(run)).toBe(45 * 60_000);
});

// In the second row the run starts on a Wednesday and trains first on Monday: (1 - 3 + 7) % 7 = 5
// days later, 16 March. 4 March lies two weeks before that week, so -2 + 1 gives -1.
test.each([
  ['2026-03-11', [3, 5], '2026-03-15', 1, 1],
  ['2026-03-11', [1, 4], '2026-03-04', 1, -1],
  ['2026-03-11', [7], '2026-03-14', 0, 0],
  ['2026-03-11', [7], '2026-03-15', 0, 1],
  ['2026-03-23', [1], '2026-03-30', 1, 2],
  ['2026-12-21', [], '2027-01-04', 1, 3],
])(
  'a run from %s on the days %j has %s, with weeks from day %i, in week %i',
  (start, selectedIsoWeekDay, day, firstWeekday, number) => {
    // Set before the dates are parsed below. In Paris the clocks go forward on 29 March 2026,
    // inside the week that the fifth row crosses.
    vi.stubEnv('TZ', 'Europe/Paris');
    expect(getWeekNumber({ startedAt: local(start), selectedIsoWeekDay }, day, firstWeekday)).toBe(
      number,
    );
  },
);
