import { createMailedCodes, type Mail, type MailedCodes } from './accounts/mailedCodes.ts';
import { type HashedPassword, hashPassword } from './accounts/passwords.ts';
import { createSessions, type Sessions } from './accounts/sessions.ts';
import { type Assets, fallbackAssets } from './assets.ts';
import { type Club, clubList } from './data/clubs.ts';
import { type DemoMember, demoPassword, memberList } from './data/members.ts';
import { idOf, newId } from './kit/ids.ts';

/** A person's account, whatever clubs they belong to. */
export type Athlete = {
  id: string;
  email: string;
  isEmailConfirmed: boolean;
  /** Null until the member has chosen one: the reception opened the account. */
  password: Promise<HashedPassword> | null;
  /** Each change ends the sessions from before it. */
  passwordChanges: number;
  firstname: string;
  lastname: string;
  phone: string;
  gender: 'female' | 'male' | null;
  birthdate: string | null;
  avatarURL: string | null;
  /** Starts with months of bookings, workouts and invoices. Everybody else starts with nothing. */
  hasHistory: boolean;
};

/** What a club knows of one of its members. */
export type Client = {
  clientId: string;
  athleteId: string;
  clubId: string;
  /** Opens the club's doors; some members never got one. */
  memberNumber: number | null;
  /** The registration isn't finished yet. */
  isRestrictedAccess: boolean;
};

/** The app on one phone or in one browser. */
type Installation = {
  id: string;
  athleteId: string;
  sessionId: string;
  /** Clubs whose push messages the member has switched off here. */
  silentClubIds: Set<string>;
};

/** The accounts and the clubs. Subjects keep their own state beside it, see `kit/state.ts`. */
export type World = {
  now(): number;
  assets: Assets;
  clubs: Club[];
  athletes: Map<string, Athlete>;
  clients: Client[];
  installations: Map<string, Installation>;
  codes: MailedCodes;
  sessions: Sessions<Athlete>;
};

export const findByEmail = (world: World, email: string): Athlete | undefined =>
  world.athletes.values().find((athlete) => athlete.email === email);

export const findClub = (world: World, clubId: string): Club | undefined =>
  world.clubs.find(({ record }) => record.id === clubId);

export const findClient = (world: World, athleteId: string, clubId: string): Client | undefined =>
  world.clients.find((client) => client.athleteId === athleteId && client.clubId === clubId);

export const clubsOf = (world: World, athleteId: string): Club[] =>
  world.clubs.filter(({ record }) => findClient(world, athleteId, record.id));

export function addClient(world: World, athleteId: string, clubId: string): Client {
  const memberNumber = 10_000 + world.clients.length;
  const clientId = idOf('client', athleteId, clubId);
  const client = { clientId, athleteId, clubId, memberNumber, isRestrictedAccess: false };
  world.clients.push(client);
  return client;
}

export function addMember(world: World, member: DemoMember): Athlete {
  const { clubIds, restrictedClubIds = [], hasAccessCard = true, ...person } = member;
  const athlete: Athlete = {
    id: person.id ?? newId(),
    email: person.email,
    isEmailConfirmed: person.isEmailConfirmed ?? true,
    password: person.hasPassword === false ? null : hashPassword(demoPassword),
    passwordChanges: 0,
    firstname: person.firstname,
    lastname: person.lastname,
    phone: person.phone ?? '06 39 98 00 00',
    gender: person.gender ?? null,
    birthdate: person.birthdate ?? null,
    avatarURL: null,
    hasHistory: person.hasHistory ?? false,
  };
  world.athletes.set(athlete.id, athlete);
  for (const clubId of clubIds) {
    const client = addClient(world, athlete.id, clubId);
    client.isRestrictedAccess = restrictedClubIds.includes(clubId);
    if (!hasAccessCard) client.memberNumber = null;
  }
  return athlete;
}

type WorldOptions = {
  now: () => number;
  onMail: (mail: Mail) => void;
  sessionKey?: string;
  assets?: Assets;
};

export function createWorld({
  now,
  onMail,
  sessionKey = newId() + newId(),
  assets = fallbackAssets,
}: WorldOptions): World {
  const athletes = new Map<string, Athlete>();
  const world: World = {
    now,
    assets,
    clubs: clubList,
    athletes,
    clients: [],
    installations: new Map(),
    codes: createMailedCodes(now, onMail),
    sessions: createSessions(now, (id) => athletes.get(id), sessionKey),
  };
  for (const member of memberList) addMember(world, member);
  return world;
}
