import { apiPath } from '@/app/http/apiPath';
import { queryList, queryRecord } from '@/app/http/checkedQueries';
import { HttpStatusCode, type RequestPair } from '@/app/http/QueryManager';
import { getCurrentTranslations } from '@/localization/LocalizationProvider';
import type { ProviderId, Seance } from '@/stores/seance/seanceApi';
import {
  _resultBooking,
  _resultDeleteBooking,
  type BookingMessage,
  isOutdatedBy,
} from './bookingRefusals';
import { queryStatus } from './queryStatus';

/** One of the member's bookings. */
export type Booking = {
  id: ProviderId;
  seance: Pick<Seance, 'id' | 'name' | 'starts' | 'ends'>;
  vlClub?: { id: string } | null;
  room?: { name?: string | null } | null;
  waiting?: boolean | null;
  /** The booking is held only when this is exactly false. */
  canceled?: boolean | null;
  /** Units debited from the member's tickets. */
  costSignIn?: number | null;
  /** Place on the waiting list. The list may leave it out, `bookingGet` brings it. */
  waitingRanking?: number | null;
};

const getTexts = () => getCurrentTranslations().BookingApi;

const refuse = (failure: unknown, message: BookingMessage) =>
  Promise.reject(isOutdatedBy(failure) ? { ...message, isOutdated: true } : message);

/** Resolves with the text of the success, rejects with a `BookingMessage`. */
export function bookSeance(seance: Seance, waiting: boolean): RequestPair<string> {
  const { id, provider, club, vlClub, bookable } = seance;
  const [response, request] = queryStatus(HttpStatusCode.created, apiPath('booking'), {
    method: 'POST',
    body: {
      seance: { id, provider: provider ?? undefined, club: club?.id, vlClubId: vlClub?.id },
      waiting,
    },
  });
  const text = response.then(
    () => getTexts()[bookable?.type === 'waitingList' ? 'successWaitingList' : 'successBooked'],
    (failure) => refuse(failure, _resultBooking(failure, seance)),
  );
  return [text, request];
}

/** Resolves with the text of the success, rejects with a `BookingMessage`. */
export function deleteBookingSeance(booking: Booking): RequestPair<string> {
  const path = apiPath('booking', booking.id);
  const [response, request] = queryStatus(HttpStatusCode.noContent, path, {
    method: 'DELETE',
    body: { seanceBooking: booking },
  });
  const text = response.then(
    () => getTexts()[booking.waiting === true ? 'deleteWaitingList' : 'deleteDone'],
    (failure) => refuse(failure, _resultDeleteBooking(failure)),
  );
  return [text, request];
}

/** Past and future bookings. One that names no class is left out. */
export const bookingSearch = (): RequestPair<Booking[]> =>
  queryList<Booking>(apiPath('booking'), {}, { needs: ['id', 'seance'] });

export const bookingGet = (id: ProviderId, clubId: string | undefined): RequestPair<Booking> =>
  queryRecord(apiPath('booking', id, { clubId }));
