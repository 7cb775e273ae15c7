/*
 * Turns a status and the facts about a class into the two texts that the member reads: a short
 * indication for a row and a full sentence for the details screen. Both take their numbers from
 * the same place count and end in the same cost helper, but in a row the cost replaces other text,
 * while in the sentence it is appended. Numbers that are unknown or hidden lead to a wording
 * without them or to an empty string.
 */
import { fillPluralRules, type PluralForms, toFixedLocal } from '@/localization/formats';
import type { Translations } from '@/localization/loadTranslations';
import type { Booking } from '@/stores/booking/bookingApi';
import type { Seance } from '@/stores/seance/seanceApi';
import type { BookingStatus } from './bookingStatus';

type Facts = { status: BookingStatus; seance: Seance; booking?: Booking };

/**
 * Narrows the type as well: null, undefined, NaN and 2.5 are all refused.
 */
export const isInteger = (value: unknown): value is number => Number.isInteger(value);

/**
 * Undefined means that the limit or the count is unknown, which differs from 0, a full class. A
 * limit of 20 with 21 taken gives 0.
 */
function countPlaces({ bookable }: Seance): number | undefined {
  const [limit, taken] = [bookable?.bookingLimit, bookable?.bookingsCount];
  // A club may admit more people than a class has places.
  return isInteger(limit) && isInteger(taken) ? Math.max(0, limit - taken) : undefined;
}

/** Empty when the booking has cost nothing. */
export const writeCost = (forms: PluralForms, booking: Booking | undefined): string =>
  booking?.costSignIn ? fillPluralRules(forms, booking.costSignIn, toFixedLocal) : '';

/** The line under the button of a row. */
export function getIndication(
  texts: Translations['PVLBookingButton'],
  { status, seance, booking }: Facts,
  hidesPlaces: boolean,
): string {
  const cost = writeCost(texts.bookingCost, booking);
  // Stands before the check of hidesPlaces because this text reveals no number.
  if (status === 'queue' || status === 'waiting') return cost || texts.waitingList;
  if (hidesPlaces || (status !== 'available' && status !== 'booked')) return '';
  const places = countPlaces(seance);
  // A booked class with no place left shows nothing, but an available one with 0 still gets its
  // plural form.
  if (cost || places === undefined || (status === 'booked' && places === 0)) return cost;
  return fillPluralRules(texts.availableSlot, places);
}

type Queue = { isHidden: boolean; position?: number | null };

function describeStatus(
  texts: Translations['CourseBookingStatus'],
  { status, seance }: Facts,
  { isHidden, position }: Queue,
): string {
  // Leaving here also narrows the status, so the lookup at the end needs texts only for the
  // remaining ones.
  if (status === 'loading' || status === 'external') return '';
  if (status === 'available') {
    const places = countPlaces(seance);
    return places === undefined ? '' : fillPluralRules(texts.messageStatus.available, places);
  }
  const waitingCount = seance.bookable?.waitingCount;
  if (status === 'queue' && !isHidden && isInteger(waitingCount)) {
    return fillPluralRules(texts.queueListSlot, waitingCount);
  }
  // Position 3 means 2 people ahead, position 1 means 0. The clamp keeps a position of 0 from
  // giving -1.
  if (status === 'waiting' && !isHidden && isInteger(position)) {
    return fillPluralRules(texts.waitingListSlot, Math.max(0, position - 1));
  }
  return texts.messageStatus[status];
}

/** The status line of the class's own screen. */
export const getStatusMessage = (
  texts: Translations['CourseBookingStatus'],
  facts: Facts,
  queue: Queue,
): string => describeStatus(texts, facts, queue) + writeCost(texts.bookingCost, facts.booking);
