import { apiPath } from '@/app/http/apiPath';
import { queryList } from '@/app/http/checkedQueries';
import { HttpStatusCode, type RequestPair } from '@/app/http/QueryManager';
import { DateUtils, type DateValue } from '@/localization/DateUtils';
import { getCurrentTranslations } from '@/localization/LocalizationProvider';
import { type ClubIds, joinClubIds, type ProviderId } from '@/stores/seance/seanceApi';
import { _resultBookingOpenSlot, type BookingMessage } from './bookingRefusals';
import { queryStatus } from './queryStatus';

export type Described = { id: ProviderId; name?: string | null; description?: string | null };

/** A court or a room with its free times on one day. */
export type OpenSlot = {
  resource?: Described | null;
  activities: Described[];
  /** The duration is in minutes. */
  timeSlots: { startTime: string; duration: number }[];
  vlClub?: { id: string } | null;
};

/** Shows a message, and resolves when the member has closed it. */
export type DisplayMessage = (message: BookingMessage) => Promise<unknown>;

export function openSlotSearch(
  clubs: ClubIds,
  { dateMin }: { dateMin: DateValue },
): RequestPair<OpenSlot[]> {
  const query = { clubs: joinClubIds(clubs), dateMin: DateUtils.format(dateMin, 'YYYY-MM-DD') };
  return queryList<OpenSlot>(
    apiPath('openSlot', query),
    {},
    { lists: ['activities', 'timeSlots'] },
  );
}

/** With `display`, every outcome ends as one message and the promise resolves after it. */
export function bookOpenSlot(
  clubId: string | undefined,
  resourceId: ProviderId | undefined,
  activityId: ProviderId | undefined,
  startDate: string,
  length: number,
  display?: DisplayMessage,
): RequestPair<unknown> {
  const [response, request] = queryStatus(HttpStatusCode.created, apiPath('openSlot'), {
    method: 'POST',
    body: { clubId, resourceId, activityId, startDate, length },
  });
  const body = response.then((created) => created.json().catch(() => undefined));
  if (!display) return [body, request];
  const shown = body.then(
    (booked) =>
      display({ text: getCurrentTranslations().BookingApi.successBooked }).then(() => booked),
    (failure) => display(_resultBookingOpenSlot(failure)),
  );
  return [shown, request];
}
