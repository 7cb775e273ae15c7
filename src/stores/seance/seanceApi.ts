import { apiPath } from '@/app/http/apiPath';
import { queryList, queryRecord, type Shape } from '@/app/http/checkedQueries';
import type { RequestPair } from '@/app/http/QueryManager';
import { DateUtils, type DateValue } from '@/localization/DateUtils';

/** Some booking providers number their records. An id goes back to the server as it came. */
export type ProviderId = string | number;

/** The conditions on which a class can be booked. */
export type Bookable = {
  enabled?: boolean | null;
  /** "waitingList" when booking now means joining the waiting list. */
  type?: 'booking' | 'waitingList' | 'externalLink' | null;
  externalLink?: string | null;
  /** Why booking is blocked: "FULL", "PAST_CLASS" … */
  block?: { reason?: string | null } | null;
  bookingLimit?: number | null;
  bookingsCount?: number | null;
  waitingCount?: number | null;
  /** When booking opens. */
  notBefore?: string | null;
};

/** One occurrence of a class. Its times are the club's clock, written without a zone. */
export type Seance = {
  id: ProviderId;
  name: string;
  starts: string;
  ends: string;
  isLive?: boolean | null;
  hideStatus?: boolean | null;
  /** "ressource" for a court or a room, which is booked as an open slot. */
  seanceType?: string | null;
  bookable?: Bookable | null;
  provider?: string | null;
  /** The club as the provider knows it. */
  club?: { id?: ProviderId; name?: string | null } | null;
  /** The club in the app's directory. */
  vlClub?: { id: string } | null;
  room?: { id?: ProviderId; name?: string | null } | null;
  activity?: { id?: ProviderId } | null;
  coach?: string | null;
  coachPicture?: string | null;
  /** The colour is hexadecimal, without "#". */
  display?: { picture?: string | null; color?: string | null } | null;
  description?: {
    calories?: number | null;
    detail?: string | null;
    intensity?: number | null;
    video?: string | null;
  } | null;
  /** What all occurrences of the class share, and a favourite refers to. */
  templateCourseId?: string | null;
  inviteMessage?: string | null;
};

export type LiveSeance = Seance & { dates?: { starts: string; ends: string } | null };

export type ClubIds = string | readonly string[];

export const joinClubIds = (clubs: ClubIds): string => [clubs].flat().join();

const shape = {
  needs: ['id', 'starts', 'ends'],
  ids: ['templateCourseId'],
  texts: ['name'],
  optionalTexts: [
    'starts',
    'ends',
    'seanceType',
    'provider',
    'coach',
    'coachPicture',
    'inviteMessage',
  ],
  holds: {
    bookable: {
      optionalTexts: ['externalLink', 'notBefore'],
      holds: { block: { optionalTexts: ['reason'] } },
    },
    club: { ids: [], optionalTexts: ['name'] },
    vlClub: {},
    room: { ids: [], optionalTexts: ['name'] },
    display: { optionalTexts: ['picture', 'color'] },
    description: { optionalTexts: ['detail', 'video'] },
    dates: { optionalTexts: ['starts', 'ends'] },
  },
} as const satisfies Shape<LiveSeance>;

const toLocalTime = (value: DateValue) => DateUtils.format(value, 'YYYY-MM-DDTHH:mm:ss');

/** The classes of the day of `dateMin`. */
export const seanceSearch = (
  clubs: ClubIds,
  { dateMin }: { dateMin: DateValue },
): RequestPair<Seance[]> =>
  queryList<Seance>(
    apiPath('seance', { clubs: joinClubIds(clubs), date_min: toLocalTime(dateMin) }),
    {},
    shape,
  );

export const getSeance = (
  seanceId: ProviderId,
  clubId: string | undefined,
  booking?: { seance?: { starts?: string } },
): RequestPair<Seance> =>
  queryRecord<Seance>(
    apiPath('seance', seanceId, { clubId, starts: booking?.seance?.starts || null }),
    {},
    shape,
  );

/** The live classes of a period, running ones included. It begins today unless given. */
export function seanceLiveSearch(
  clubs: ClubIds,
  { dateMin, dateMax }: { dateMin?: DateValue; dateMax?: DateValue } = {},
): RequestPair<LiveSeance[]> {
  const path = apiPath('live', {
    clubs: joinClubIds(clubs),
    date_min: toLocalTime(dateMin ?? DateUtils.date().startOf('day')),
    date_max: dateMax === undefined ? null : toLocalTime(dateMax),
  });
  // This resource takes its times with plain colons.
  return queryList<LiveSeance>(path.replaceAll('%3A', ':'), {}, shape);
}

export const getLiveSeance = (
  seanceId: ProviderId,
  clubId: string | undefined,
): RequestPair<LiveSeance> =>
  queryRecord<LiveSeance>(apiPath('live', seanceId, { clubId }), {}, shape);

/** The playlist of the club's live stream, null when it has none. */
export const getLiveLink = (
  clubId: string,
): RequestPair<{ liveServerSecureLink?: string | null }> =>
  queryRecord<{ liveServerSecureLink?: string | null }>(
    apiPath('liveLink', clubId),
    {},
    { optionalTexts: ['liveServerSecureLink'] },
  );
