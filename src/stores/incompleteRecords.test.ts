/*
 * Checks, with a stubbed `fetch`, what becomes of records that lack a field they need. A list
 * leaves them out and keeps the others, while a request for a single record rejects.
 */
import { expect, test, vi } from 'vitest';
import type { RequestPair } from '@/app/http/QueryManager';
import { type Pending, promiseOf } from '@/app/loading/pending';
import { bookingSearch } from './booking/bookingApi';
import { getAllClubs } from './club/clubApi';
import { mandateCreate, mandateValidationCreate } from './member-area/paymentApi';
import { documentSearchByClub } from './member-area/subscriptionApi';
import { nutritionDietGetLastMine } from './nutrition/nutritionDietApi';
import { seanceSearch } from './seance/seanceApi';
import { shopProductSearchByClub } from './shop/shopProductApi';
import { getWorkout } from './training/workoutApi';
import { workoutPackReportSearch } from './training/workoutPackApi';
import { calendarEventSearch, copyToWorkout, getWorkoutReport } from './training/workoutReportApi';

/**
 * Answers every request alike, whatever its address. The response is made anew for each call
 * because a body can be read only once.
 */
const respondWith = (body: unknown) => vi.stubGlobal('fetch', async () => Response.json(body));

const day = '2026-03-11T10:00:00';
/**
 * Carries the needed fields of all the kinds below, so the field blanked by a row is the only
 * thing wrong with its records.
 */
const whole = {
  id: 'whole',
  ancestor: 'first',
  seance: { id: 1 },
  date: day,
  starts: day,
  ends: day,
  startedAt: day,
};

test.each<[string, string, () => RequestPair<{ id: unknown }[]>]>([
  ['club', 'id', () => getAllClubs()],
  ['class', 'starts', () => seanceSearch('club', { dateMin: day })],
  ['booking', 'seance', bookingSearch],
  ['planned workout', 'date', calendarEventSearch],
  ['run of a pack', 'startedAt', () => workoutPackReportSearch()],
  ['contract', 'id', () => documentSearchByClub('club', 'contracts')],
  ['product', 'ancestor', () => shopProductSearchByClub('club')],
])('a %s without "%s" is left out of its list', async (_, field, search) => {
  // JSON has no undefined, so the second record arrives without the field at all, and the first
  // arrives with null.
  respondWith([{ ...whole, [field]: null }, { ...whole, [field]: undefined }, whole]);
  // `toMatchObject` compares the length of arrays too, so a broken record left in the list fails
  // the test.
  expect(await search()[0]).toMatchObject([{ id: 'whole' }]);
});

test.each<[string, () => Pending<unknown>]>([
  ['diet', nutritionDietGetLastMine],
  ['workout', () => getWorkout('1')],
  ['report', () => getWorkoutReport('1')],
  ['copy of a report', () => copyToWorkout({ id: '1', name: '', blocks: [] })],
  ['new mandate', () => mandateCreate('club', {})],
  ['signature request', () => mandateValidationCreate('club', '1')],
])('an empty record is not taken for a %s', async (_, request) => {
  // The answer is a success with valid JSON, so the rejection has to come from the check of its
  // content.
  respondWith({});
  await expect(promiseOf(request())).rejects.toThrow('The response');
});
