/*
 * Turns a failed booking, open slot booking or cancellation into the message that the member sees.
 * Each kind has a table from the server's reason to a text key or to a function for messages that
 * need details; `readTable` looks the reason up and falls back to the server's text, then to a
 * general one. Bookings drop the codes of a failed authentication first, while cancellations
 * prefer the server's text to the table. Texts are read at the time of the call, so they follow
 * the current language.
 */
import { isServerError, type ServerError } from '@/app/http/QueryManager';
import { DateUtils } from '@/localization/DateUtils';
import { fillPluralRules } from '@/localization/formats';
import { getCurrentTranslations } from '@/localization/LocalizationProvider';
import type { Translations } from '@/localization/loadTranslations';
import { fillString } from '@/localization/textFunctions';
import type { Seance } from '@/stores/seance/seanceApi';

/** What the member is told about a booking. */
export type BookingMessage = {
  title?: string;
  text: string;
  /** The member lacks a subscription that the member area may sell. */
  forwardToShop?: boolean;
};

type Texts = Translations['BookingApi'];
/**
 * Picks the translation keys whose text has the given form: `KeyOf<string>` allows plain texts,
 * `KeyOf<{ one: string }>` those with plural forms. A row that names a text of the wrong form
 * doesn't compile.
 */
type KeyOf<Value> = { [Key in keyof Texts]: Texts[Key] extends Value ? Key : never }[keyof Texts];
type Facts = { texts: Texts; detail: NonNullable<ServerError['detail']>; seance?: Seance };
/** The key of a plain text, or a function that makes the message. */
type Row = KeyOf<string> | ((facts: Facts) => BookingMessage);
/**
 * Keys are the server's reasons as plain strings, so the compiler can't catch a misspelled one. It
 * would just never match, and the member would get the fallback.
 */
type Table = Record<string, Row>;

/**
 * For rows that need the error title. A row that is a bare key gives a message without a title.
 */
const titled =
  (key: KeyOf<string>): Row =>
  ({ texts }) => ({ title: texts.error, text: texts[key] });

/**
 * The limit comes with the refusal and selects the plural form: a `timeRestriction` of 3 gives
 * "limited to 3 bookings per week".
 */
const restriction =
  (key: KeyOf<{ one: string }>): Row =>
  ({ texts, detail }) => ({ text: fillPluralRules(texts[key], detail.timeRestriction) });

/**
 * The opening time comes from the class, not from the refusal. Without a class, or if it names no
 * time, the message stays general and has no title.
 */
const tooEarly: Row = ({ texts, seance }) => {
  const notBefore = seance?.bookable?.notBefore;
  if (!notBefore) return { text: texts.errorTooEarlyToBook };
  const text = texts.errorTooEarlyToBookDate + DateUtils.format(notBefore, 'LLLL');
  return { title: texts.error, text };
};

const clubBlock: Row = ({ texts, detail: { from, until } }) => {
  // Absent ends are dropped and `from` stays ahead of `until`, so the days fill the placeholders
  // in order. From 6 to 8 May gives both days; a block with one end gives a list of one, which is
  // why each case has its own text.
  const days = [from, until].filter(Boolean).map((day) => DateUtils.format(day, 'dddd LL'));
  if (from && until) return { text: fillString(texts.errorClubBlockedYouBetween, days) };
  if (from) return { text: fillString(texts.errorClubBlockedYouFrom, days) };
  // Reached without `from`: the block has just an end, or no dates at all, and then there is
  // nothing to fill in.
  return {
    text: fillString(until ? texts.errorClubBlockedYouUntil : texts.errorClubBlockedYou, days),
  };
};

/**
 * Also the base of `bookingRefusals`, so a row added or changed here applies to classes too,
 * unless that table overrides it.
 */
const openSlotRefusals: Table = {
  resamaniaAuthFailed: titled('errorAuthFailedResamania2'),
  deciplusAuthFailed: titled('errorAuthFailedDeciplus'),
  BOOKING_LIMIT_REACHED: 'errorLimitReached',
  MISSING_SUBSCRIPTION_REQUIREMENT: 'errorMissingSubscriptionRequirement',
  ALREADY_BOOKED: 'errorAlreadyBooked',
  CANCEL_LIMIT_REACHED: 'errorCancelLimitReached',
  CONTACT_DEBT: 'errorContactDebt',
  CLUB_BLOCKED_YOU: clubBlock,
  CATEGORY_LIMIT_REACHED: ({ texts, detail }) => ({
    text: fillString(texts.errorCategoryLimitReach, detail.coursCategory),
  }),
  MEMBER_IS_ANONYME: 'errorMemberIsAnonyme',
  NO_BOOKING: 'errorNoBooking',
  FULL_BEFORE: 'errorFull',
  BOOKING_TIME_NOT_RIGHT: 'errorBookingTimeNotRight',
};

/**
 * The spread has to stay first, since later keys win: `MISSING_SUBSCRIPTION_REQUIREMENT` below
 * replaces the shared row.
 */
const bookingRefusals: Table = {
  ...openSlotRefusals,
  sportigoAuthFailed: titled('errorAuthFailedSportigo'),
  TOO_EARLY_TO_BOOK: tooEarly,
  TOO_LATE_TO_BOOK: 'errorTooLateToBook',
  WEEK_LIMIT_REACHED: 'errorWeekLimitReached',
  PAST_CLASS: 'errorPastClass',
  MONTH_LIMIT_REACHED: 'errorMonthLimitReached',
  FULL_AFTER: 'errorFull',
  // Same text as for an open slot, with the flag added that lets the screen lead to the shop.
  MISSING_SUBSCRIPTION_REQUIREMENT: ({ texts }) => ({
    text: texts.errorMissingSubscriptionRequirement,
    forwardToShop: true,
  }),
  CLUB_DELETED_YOU: 'errorClubDeletedYou',
  BOOKING_FULL: 'errorResaFull',
  NO_MANDATE: 'errorNoMandate',
  TOO_LATE_TO_CANCEL: 'errorTooLateToDelete',
  FULL_WAITING_LIST: 'errorFullWaitingList',
  PLACE_DESACTIVATED: 'errorPlaceDesactivated',
  CANNOT_DISABLED_PLACE: 'errorCannotDisabledPlace',
  PROHIBITED_TRANSITION: 'errorProhibitedTransition',
  CLOSE_CLUB: 'errorClosedClub',
  MONTH_RESTRICTION_REACHED: restriction('errorVLMonthLimitReached'),
  WEEK_RESTRICTION_REACHED: restriction('errorVLWeekLimitReached'),
  DAY_RESTRICTION_REACHED: restriction('errorVLDayLimitReached'),
  HOUR_RESTRICTION_REACHED: restriction('errorVLHourLimitReached'),
};

const cancellationRefusals: Table = {
  TOO_LATE_TO_DELETE: titled('errorTooLateToDelete'),
  TOO_LATE_TO_CANCEL: 'errorTooLateToDelete',
  PAST_CLASS: 'errorPastClass',
  BOOKING_FULL: 'errorResaFull',
  BOOKING_TIME_NOT_RIGHT: 'errorBookingTimeNotRight',
  NO_BOOKING: 'errorNoBooking',
  PLACE_DESACTIVATED: 'errorPlaceDesactivated',
  CANNOT_DISABLED_PLACE: 'errorCannotDisabledPlace',
  PROHIBITED_TRANSITION: 'errorProhibitedTransition',
  CLOSE_CLUB: 'errorClosedClub',
  ALREADY_CANCELLED: 'errorAlreadyCanceled',
  CANCEL_LIMIT_REACHED: 'errorCancelLimitReached',
  BOOKING_NOT_CANCELLABLE: 'errorBookingNotCancellable',
};

/** A failure without a response has no codes. */
const codesOf = (failure: unknown): ServerError => (isServerError(failure) ? failure : {});

/** The member has booked or cancelled elsewhere, or others have taken the last places. */
const news = ['ALREADY_BOOKED', 'ALREADY_CANCELLED', 'BOOKING_FULL', 'FULL_BEFORE', 'FULL_AFTER'];

/** Whether the app shows the member's bookings or the class as they no longer are. */
export const isOutdatedBy = (failure: unknown): boolean =>
  news.includes(codesOf(failure).reason ?? '');

/**
 * `userMsg` comes from the server and may be something other than a text. An empty result makes
 * callers move on to their next choice.
 */
const serverTextOf = ({ userMsg }: ServerError) => (typeof userMsg === 'string' ? userMsg : '');

function readTable(table: Table, codes: ServerError, seance?: Seance): BookingMessage {
  const texts = getCurrentTranslations().BookingApi;
  const { reason = '', detail } = codes;
  // Looks at own keys only. A plain `table[reason]` would find inherited members such as
  // 'constructor' and treat them as rows. A missing reason matches no row either.
  if (!Object.hasOwn(table, reason)) {
    return { title: texts.error, text: serverTextOf(codes) || texts.errorMessage };
  }
  const row = table[reason];
  if (typeof row === 'string') return { text: texts[row] };
  // A refusal without details passes an empty object, so rows can destructure `detail` without a
  // check.
  return row({ texts, detail: detail ?? {}, seance });
}

/** Nothing else that the provider says about a failed authentication is meant for the member. */
const withoutAuthFailure = (codes: ServerError) => (codes.restCode === 'authFailed' ? {} : codes);

/**
 * After a failed authentication the codes are emptied, so neither the reason nor the server's text
 * is used and the general message results. Pass the class if it is known: the "too early" row
 * takes its date from it.
 */
export const _resultBooking = (failure: unknown, seance?: Seance): BookingMessage =>
  readTable(bookingRefusals, withoutAuthFailure(codesOf(failure)), seance);

export const _resultBookingOpenSlot = (failure: unknown): BookingMessage =>
  readTable(openSlotRefusals, withoutAuthFailure(codesOf(failure)));

/** Here the server's own text wins over every code. */
export function _resultDeleteBooking(failure: unknown): BookingMessage {
  const codes = codesOf(failure);
  const text = serverTextOf(codes);
  // When the table is read, the server's text is already known to be empty, so an unknown reason
  // ends in the general message.
  return text ? { text } : readTable(cancellationRefusals, codes);
}
