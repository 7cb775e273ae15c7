import { apiPath } from '@/app/http/apiPath';
import { queryList, queryRecord, type Texts } from '@/app/http/checkedQueries';
import {
  HttpStatusCode,
  initQueryManager,
  type RequestPair,
  type RequestParam,
} from '@/app/http/QueryManager';
import { mapAnswer } from '@/app/loading/pending';
import { DateUtils, type DateValue } from '@/localization/DateUtils';
import { type ClubIds, joinClubIds, type ProviderId, type Seance } from '@/stores/seance/seanceApi';

const { query } = initQueryManager();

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

export const bookSeance = (
  { id, provider, club, vlClub }: Seance,
  waiting: boolean,
): RequestPair<unknown> =>
  queryStatus(HttpStatusCode.created, apiPath('booking'), {
    method: 'POST',
    body: {
      seance: { id, provider: provider ?? undefined, club: club?.id, vlClubId: vlClub?.id },
      waiting,
    },
  });

export const deleteBookingSeance = (booking: Booking): RequestPair<unknown> =>
  queryStatus(HttpStatusCode.noContent, apiPath('booking', booking.id), {
    method: 'DELETE',
    body: { seanceBooking: booking },
  });

const bookingTexts: Texts<Booking> = {
  ids: [],
  holds: {
    seance: { ids: [], texts: ['name'], optionalTexts: ['starts', 'ends'] },
    vlClub: {},
    room: { optionalTexts: ['name'] },
  },
};

/** Past and future bookings. One that names no class is left out. */
export const bookingSearch = (): RequestPair<Booking[]> =>
  queryList<Booking>(apiPath('booking'), {}, { needs: ['id', 'seance'], ...bookingTexts });

export const bookingGet = (id: ProviderId, clubId: string | undefined): RequestPair<Booking> =>
  queryRecord<Booking>(apiPath('booking', id, { clubId }), {}, bookingTexts);

/**
 * Providers also refuse with a 200, so only one status is a success. Rejects with the body
 * otherwise.
 */
const queryStatus = (
  status: number,
  path: string,
  requestParam: RequestParam,
): RequestPair<Response> =>
  mapAnswer(query(path, requestParam), async (response) => {
    if (response.status === status) return response;
    throw await response.json();
  });

export type Described = { id: ProviderId; name?: string | null; description?: string | null };

/** A court or a room with its free times on one day. */
export type OpenSlot = {
  resource?: Described | null;
  activities: Described[];
  /** The duration is in minutes. */
  timeSlots: { startTime: string; duration: number }[];
  vlClub?: { id: string } | null;
};

export function openSlotSearch(
  clubs: ClubIds,
  { dateMin }: { dateMin: DateValue },
): RequestPair<OpenSlot[]> {
  const query = { clubs: joinClubIds(clubs), dateMin: DateUtils.format(dateMin, 'YYYY-MM-DD') };
  return queryList<OpenSlot>(
    apiPath('openSlot', query),
    {},
    {
      lists: ['activities', 'timeSlots'],
      holds: {
        resource: { ids: [], optionalTexts: ['name', 'description'] },
        activities: { ids: [], optionalTexts: ['name', 'description'] },
        vlClub: {},
        timeSlots: { optionalTexts: ['startTime'] },
      },
    },
  );
}

export type SlotToBook = {
  clubId: string | undefined;
  resourceId: ProviderId | undefined;
  /** For the member, and to tell the booking by: it names its room, not the resource's id. */
  resourceName?: string | null;
  activityId: ProviderId | undefined;
  startDate: string;
  /** In minutes. */
  length: number;
};

export const bookOpenSlot = ({ resourceName, ...body }: SlotToBook): RequestPair<unknown> =>
  queryStatus(HttpStatusCode.created, apiPath('openSlot'), { method: 'POST', body });

export type BookingLists = { futureBookings: Booking[]; pastBookings: Booking[] };

/** When its class starts: NaN if it names no time. */
export const startOf = ({ seance }: Booking): number =>
  DateUtils.date(seance.starts ?? null).valueOf();

/** Both lists begin with the class that is nearest to `now`. */
export function splitBookings(bookings: readonly Booking[], now: number): BookingLists {
  return {
    futureBookings: bookings
      .filter((booking) => startOf(booking) >= now && booking.canceled !== true)
      .sort((one, other) => startOf(one) - startOf(other)),
    pastBookings: bookings
      .filter((booking) => startOf(booking) < now)
      .sort((one, other) => startOf(other) - startOf(one)),
  };
}
