/*
 * Checks which session of a run counts as the next one, with the clock fixed late in the evening
 * of 6 May 2030.
 */
import { expect, test } from 'vitest';
import { workoutPackReportFindNextWorkout } from './workoutPackApi';

/**
 * Months count from 0, so 4 is May. The parts are local time, as is the start of the day in the
 * search.
 */
const at = (day: number, hour = 0) => new Date(2030, 4, day, hour).toISOString();
const now = new Date(at(6, 23));
const tomorrow = { plannedAt: at(7) };

test.each<[string, (object | null)[], number | null]>([
  [
    'neither done nor dropped',
    [{ ...tomorrow, reportDate: at(5) }, { ...tomorrow, deletionDate: at(5) }, tomorrow],
    2,
  ],
  ['today’s until the day ends', [null, { plannedAt: at(6) }, tomorrow], 1],
  ['the first in the plan, not the earliest', [{ plannedAt: at(9) }, tomorrow], 0],
  ['never one of a past day or without a day', [{ plannedAt: at(5, 23) }, {}], null],
])('the next session is %s', (_, sessions, place) => {
  // One week for each session, so the search has to cross weeks.
  const weeks = sessions.map((session) => ({ workoutReports: [session] }));
  expect(workoutPackReportFindNextWorkout(weeks, now)).toBe(
    place === null ? null : sessions[place],
  );
});

test('a run without weeks has no next session', () => {
  expect(workoutPackReportFindNextWorkout(undefined, now)).toBeNull();
});
