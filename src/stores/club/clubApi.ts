import { config } from '@/app/config/config';
import { apiPath } from '@/app/http/apiPath';
import { queryList } from '@/app/http/checkedQueries';
import type { RequestPair } from '@/app/http/QueryManager';
import { normalize } from '@/localization/textFunctions';
import { type AthleteClub, getAthleteClubs } from '@/stores/athlete/athleteApi';
import { uniqueItemList } from './uniqueItemList';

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
type CustomViewRecord = Record<string, unknown>;

/** A class, a coach or a room to filter the planning by. */
export type NamedItem = { id: string; name: string };

type ClubIds = {
  /** One id or several joined by commas. */
  clubId: string;
};

/** The whole directory, or the clubs that have a join code. */
export const getAllClubs = (params: { joinCode?: string } = {}): RequestPair<Club[]> =>
  queryList<Club>(apiPath('club', params), {}, { needs: ['id'], texts: ['name'] });

/** Resolves with a list that holds the one club. */
export const getClubs = (clubId: string): RequestPair<Club[]> =>
  queryList<Club>(apiPath('club', clubId), {}, { texts: ['name'] });

/** Resolves with a list that holds the one custom view. */
export const getClubsCustomView = (clubId: string): RequestPair<CustomViewRecord[]> =>
  queryList(apiPath('club', 'customView', clubId), {}, { avoidCache: config.testingVersion });

/** Clubs spell the same class in their own ways, so the name is what tells them apart. */
async function getNames(path: string, count = false): Promise<NamedItem[]> {
  const list = await queryList<NamedItem>(path, {}, { needs: ['name'] })[0];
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

/** The member's clubs that the directory still lists. */
export async function getClubsFiltered(): Promise<AthleteClub[]> {
  const [directory, mine] = await Promise.all([getAllClubs()[0], getAthleteClubs()[0]]);
  const listed = new Set(directory.map(({ id }) => id));
  return mine.filter((club) => listed.has(club.id));
}
