import { config } from '@/app/config/config';
import { apiPath } from '@/app/http/apiPath';
import { queryList, queryOptionalList, queryRecord, type Texts } from '@/app/http/checkedQueries';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';
import { capitalizeAllWords, normalize } from '@/localization/textFunctions';
import type { ProviderId } from '@/stores/seance/seanceApi';

const { query, queryJSON } = initQueryManager();

/** A club of the directory. Hours are lists of seven texts, Monday first, empty when closed. */
export type Club = {
  id: string;
  name: string;
  appIcon?: string;
  /** Hexadecimal, with or without "#" in front. */
  themeColor?: string;
  blurredPictureFileName?: string;
  bannerPlaceholder?: string;
  /** Who runs the club's bookings and doors: "resamania", "deciplus", "sportigo", "heitz" … */
  provider?: string;
  /** The makers of the club's body analysers. The first one counts. */
  bodyProvider?: string[];
  coordinates?: [latitude: number, longitude: number];
  address?: string;
  phone?: string;
  contactEmail?: string;
  website?: string;
  facebookPage?: string;
  instagramPage?: string;
  twitterPage?: string;
  externalLinks?: { id: string; title: string; link: string }[];
  openingHours?: string[];
  receptionHours?: string[];
  coachHours?: string[];
  memberAreaConfig?: { cgvLink?: string; [setting: string]: unknown };
  shopCgv?: string;
  sponsorInviteMessage?: string;
  /** Where the club's app is installed from, on an iPhone and on Android. */
  stores?: { app?: string; play?: string };
};

/** A club's custom view as the server sends it, nothing of it checked yet. */
export type CustomViewRecord = Record<string, unknown>;

/** A class, a coach or a room to filter the planning by. */
export type NamedItem = { id: string; name: string };

type ClubIds = {
  /** One id or several joined by commas. */
  clubId: string;
};

const clubTexts: Texts<Club> = {
  texts: ['name'],
  optionalTexts: [
    'appIcon',
    'themeColor',
    'blurredPictureFileName',
    'bannerPlaceholder',
    'provider',
    'address',
    'phone',
    'contactEmail',
    'website',
    'facebookPage',
    'instagramPage',
    'twitterPage',
    'shopCgv',
    'sponsorInviteMessage',
  ],
  holds: {
    externalLinks: { texts: ['title', 'link'] },
    memberAreaConfig: { optionalTexts: ['cgvLink'] },
    stores: { optionalTexts: ['app', 'play'] },
  },
};

/** The whole directory, or the clubs that have a join code. */
export const getAllClubs = (params: { joinCode?: string } = {}): RequestPair<Club[]> =>
  queryList<Club>(apiPath('club', params), {}, { needs: ['id'], ...clubTexts });

/** Resolves with a list that holds the one club. */
export const getClubs = (clubId: string): RequestPair<Club[]> =>
  queryList<Club>(apiPath('club', clubId), {}, clubTexts);

/** Resolves with a list that holds the one custom view. */
export const getClubsCustomView = (clubId: string): RequestPair<CustomViewRecord[]> =>
  queryList(apiPath('club', 'customView', clubId), {}, { avoidCache: config.testingVersion });

/** Clubs spell the same class in their own ways, so the name is what tells them apart. */
async function getNames(path: string, count = false): Promise<NamedItem[]> {
  const list = await queryList<NamedItem>(
    path,
    {},
    { needs: ['name'], optionalTexts: ['name'] },
  )[0];
  return uniqueItemList(
    list.map((item) => ({ ...item, id: normalize(item.name) })),
    count,
  );
}

export const getClasses = ({ clubId }: ClubIds): Promise<NamedItem[]> =>
  getNames(apiPath('class', { club: clubId }));

export const getCoach = ({ clubId }: ClubIds): Promise<NamedItem[]> =>
  getNames(apiPath('coach', { club: clubId }), true);

export const getRooms = ({ clubId }: ClubIds): Promise<NamedItem[]> =>
  getNames(apiPath('room', { club: clubId }));

/** Clubs enter their colour with or without "#" in front. */
export function toClubColor(color: unknown): string | undefined {
  if (typeof color !== 'string' || !color) return undefined;
  return color.startsWith('#') ? color : `#${color}`;
}

/** The first record of each id. With `count`, a name met three times reads "Cardio Room (3)". */
function uniqueItemList<T extends { id: string; name: string }>(list: T[], count = false): T[] {
  const found = new Map<string, { item: T; times: number }>();
  for (const item of list) {
    const earlier = found.get(item.id);
    if (earlier) earlier.times += 1;
    else found.set(item.id, { item, times: 1 });
  }
  return [...found.values()].map(({ item, times }) =>
    count && times > 1 ? { ...item, name: `${capitalizeAllWords(item.name)} (${times})` } : item,
  );
}

/** A business that offers the club's members a deal. */
export type Partner = {
  id: string;
  name?: string | null;
  offer?: string | null;
  /** A file name of the media storage, or a whole address. */
  pictureFileName?: string | null;
  phone?: string | null;
  address?: string | null;
  website?: string | null;
  /** A whole address. */
  facebook?: string | null;
};

const partnerTexts: Texts<Partner> = {
  optionalTexts: ['name', 'offer', 'pictureFileName', 'phone', 'address', 'website', 'facebook'],
};

export const searchPartner = (clubId: string): RequestPair<Partner[]> =>
  queryOptionalList<Partner>(apiPath('partner', { clubId }), partnerTexts);

export const getPartner = (partnerId: string): RequestPair<Partner> =>
  queryRecord<Partner>(apiPath('partner', partnerId), {}, partnerTexts);

/** One of the club's offers. */
export type Membership = {
  id: string;
  name?: string | null;
  /** What it includes, and its price. */
  detail?: string | null;
  /** A whole address. */
  pictureFileName?: string | null;
};

export const membershipSearchByClub = (clubId: string): RequestPair<Membership[]> =>
  queryList<Membership>(
    apiPath('membership', { clubs: clubId }),
    {},
    { optionalTexts: ['name', 'detail', 'pictureFileName'] },
  );

/** The people in a club now, and how many it may hold. */
type Attendance = { current?: number | null; max?: number | null };

export const getAttendanceClub = (clubId: string): RequestPair<Attendance> =>
  queryRecord(apiPath('attendance', clubId));

/** What the club gives for an invitation. */
type Gift = {
  id: string;
  name?: string | null;
  /** A file name of the media storage, or a whole address. */
  picture?: string | null;
};

export const giftSearchByClub = (clubId: string): RequestPair<Gift[]> =>
  queryOptionalList<Gift>(apiPath('gift', { clubs: clubId }), {
    optionalTexts: ['name', 'picture'],
  });

type InvitedFriend = {
  phone: string;
  firstname: string | null;
  lastname: string | null;
  email: string | null;
  gender: null;
  birthdate: null;
};

export const postInvitation = (
  { clubId, seanceId }: { clubId: string; seanceId?: ProviderId },
  user: InvitedFriend,
): Promise<Response> =>
  query(apiPath('invitation'), {
    method: 'POST',
    body: { user, club: { id: clubId }, seance: seanceId ? { id: seanceId } : undefined },
  })[0];

/** What one club knows of the member. */
export type Client = {
  clientId: string;
  /** The registration in the club is unfinished, so the member sees the restricted area. */
  isRestrictedAccess?: boolean;
};

export const getPureClientData = (clubId: string): RequestPair<Client> =>
  queryRecord<Client>(apiPath('client', 'me', clubId), {}, { ids: ['clientId'] });

/** Makes the member a client of one more club. */
export const postPureClient = (clubId: string): RequestPair<Client | undefined> =>
  queryJSON(apiPath('client'), { method: 'POST', body: { clubId } });

export const deletePureClient = (clubId: string): RequestPair<Response> =>
  query(apiPath('client', { clubId }), { method: 'DELETE' });

/** Switches a club's push messages on or off for this installation. */
export const patchPureClient = (
  clubId: string,
  body: { installationId: string | null | undefined; notificationDisabled: boolean },
): RequestPair<Response> => query(apiPath('client', { clubId }), { method: 'PATCH', body });

/** Joins every club of the member's network. Resolves with those that were added. */
export const postPureClientBundle = (): RequestPair<Club[]> =>
  queryList<Club>(apiPath('client', 'bundle'), { method: 'POST' }, clubTexts);
