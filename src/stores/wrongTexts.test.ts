/*
 * Checks that a number sent by the server where a text belongs does not reach a screen as a
 * number. It signs in against a demo club, then replaces texts in every answer by one marked
 * number and calls each request function in turn. Whatever still holds that number in the result
 * is collected by its path and compared with the exceptions listed for that row.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { signIn } from '@test/signIn';
import { expect, test } from 'vitest';
import type { RequestPair } from '@/app/http/QueryManager';
import { isRecord } from '@/app/validation';
import { getAthleteData } from './account/athleteApi';
import { customFormAnswerSearch, customFormSearch } from './assessments/customFormApi';
import { bookingSearch, openSlotSearch } from './booking/bookingApi';
import {
  getAllClubs,
  giftSearchByClub,
  membershipSearchByClub,
  searchPartner,
} from './club/clubApi';
import { getBlogArticleSearch } from './content/blogApi';
import { getNotification } from './content/notificationApi';
import { getVideoLibrary } from './content/videoLibraryApi';
import { shopProductResamaniaSearchByClub } from './member-area/cartApi';
import { invoiceSearchByClub, mandateSearchByClub } from './member-area/paymentApi';
import { productResamaniaSearch } from './member-area/subscriptionApi';
import { nutritionRecipeSearch } from './nutrition/nutritionRecipeApi';
import { seanceSearch } from './seance/seanceApi';
import { shopProductSearchByClub } from './shop/shopProductApi';
import { exerciseSearch } from './training/exerciseApi';
import { getWorkoutSearch } from './training/workoutApi';
import { getWorkoutPackSearch, workoutPackReportSearch } from './training/workoutPackApi';
import { getWorkoutReportSearch } from './training/workoutReportApi';

const club = clubIdOf.harbourLane;
const today = { dateMin: Date.now() };
/**
 * Found again by strict equality, so the demo data must not contain this number itself.
 */
const wrong = 7_777_777;

/** Codes and a record's club are only compared, and without its times a class would be left out. */
const isKept = (name: string) =>
  /^(type|state|gender|provider|processor|starts|ends|startedAt|clubId)$/.test(name);

/** Puts a number for every text that stands in a field of its own, not in a list of texts. */
const spoil = (name: string, value: unknown) =>
  typeof value === 'string' && !isKept(name) && Number.isNaN(Number(name)) ? wrong : value;

/** The fields, at any depth, that still hold what no text should: "id", "room.id". */
function findWrong(value: unknown, path: string[] = []): string[] {
  // Indexes are taken out of the path, so `['0', 'room', 'id']` becomes `room.id` and the same
  // field of all records gives the same path.
  if (value === wrong) return [path.filter((name) => Number.isNaN(Number(name))).join('.')];
  if (!isRecord(value)) return [];
  return Object.entries(value).flatMap(([name, field]) => findWrong(field, [...path, name]));
}

// The third entry of a row lists the fields in which the number is let through; a row without one
// allows none. The order counts, because the paths are compared as a list, in the order in which
// they are first met.
test.each<[string, () => RequestPair<unknown>, numbered?: string[]]>([
  ['account', getAthleteData],
  ['clubs', getAllClubs],
  ['partners', () => searchPartner(club)],
  ['memberships', () => membershipSearchByClub(club)],
  ['gifts', () => giftSearchByClub(club)],
  ['classes', () => seanceSearch(club, today), ['id', 'club.id', 'room.id', 'activity.id']],
  ['bookings', bookingSearch, ['id', 'seance.id']],
  ['courts', () => openSlotSearch(club, today)],
  ['notifications', getNotification],
  ['articles', () => getBlogArticleSearch(club)],
  ['videos', () => getVideoLibrary(club, 'lesMills')],
  ['questionnaires', () => customFormSearch(club)],
  ['answers', customFormAnswerSearch],
  ['goods', () => shopProductSearchByClub(club)],
  ['recipes', nutritionRecipeSearch],
  ['exercises', () => exerciseSearch(club)],
  ['workouts', () => getWorkoutSearch({ client: true })],
  ['programmes', () => getWorkoutPackSearch(club)],
  ['runs', workoutPackReportSearch],
  ['reports', getWorkoutReportSearch],
  ['offers', () => shopProductResamaniaSearchByClub(club)],
  ['products', productResamaniaSearch],
  ['mandates', () => mandateSearchByClub(club)],
  ['invoices', () => invoiceSearchByClub(club)],
])('no screen gets a number for a text of the %s', async (_, request, numbered = []) => {
  const demo = createClub();
  // Stays false during the sign-in, which therefore gets the demo club's answers as they are.
  let isSpoiled = false;
  await signIn({
    club: {
      fetch: async (sent) => {
        const response = await demo.fetch(sent);
        // `JSON.parse` calls `spoil` for each field, from the inside out. Items of a list have an
        // index for a name, and `spoil` leaves names that read as numbers alone, so a list of
        // texts stays whole.
        return isSpoiled ? Response.json(JSON.parse(await response.text(), spoil)) : response;
      },
    },
  });
  // Has to stand between the sign-in and the request: earlier, the sign-in would get spoiled
  // answers, and later, nothing would be tested.
  isSpoiled = true;
  const records = await request()[0];
  // An empty result would pass the next check without a single field having been looked at.
  expect(records).not.toEqual([]);
  expect([...new Set(findWrong(records))]).toEqual(numbered);
});
