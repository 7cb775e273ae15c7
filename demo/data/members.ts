/*
 * Holds the accounts that can sign in to the demo, each set up to show one situation, such as an
 * unconfirmed address or a missing password. Clubs are referred to by ids taken from the club
 * data, so no id is typed twice. The list is plain data, and the function at the end turns it into
 * the sign-in help, pairing each address with its situation under the one shared password.
 */
import { clubIdOf } from './clubs.ts';

export type DemoMember = {
  id?: string;
  email: string;
  firstname: string;
  lastname: string;
  phone?: string;
  gender?: 'female' | 'male';
  /**
   * The list writes it as noon UTC, which keeps the same calendar day in time zones up to nearly
   * twelve hours either way.
   */
  birthdate?: string;
  /**
   * A club with an unfinished registration is listed here too: the fourth member has two clubs,
   * one of them restricted.
   */
  clubIds: string[];
  /** Clubs in which the registration isn't finished. */
  restrictedClubIds?: string[];
  /**
   * The list sets this flag and the three below only where a member stands out: the first three as
   * false, `hasHistory` as true, once each.
   */
  isEmailConfirmed?: boolean;
  hasPassword?: boolean;
  hasAccessCard?: boolean;
  hasHistory?: boolean;
  /** What this member is there to show. */
  state?: string;
};

/** Every member of the demo club signs in with it. */
export const demoPassword = 'democlub';

/**
 * Pads the place to three digits, so 7 ends in "007" and the id has 24 hex digits, the length that
 * `idOf` gives. A place above 999 would make it longer.
 */
const id = (place: number) => `65a1b2c3d4e5f60000000${String(place).padStart(3, '0')}`;

/**
 * The type makes `state` required here, because `describeMembers` prints it for each entry.
 */
export const memberList: (DemoMember & { state: string })[] = [
  {
    id: id(1),
    email: 'lea@club.test',
    firstname: 'Léa',
    lastname: 'Marchand',
    phone: '06 39 98 14 27',
    gender: 'female',
    birthdate: '1991-04-12T12:00:00.000Z',
    clubIds: [
      clubIdOf.halleVapeur,
      clubIdOf.quaiNeuf,
      clubIdOf.atelierGaronne,
      clubIdOf.harbourLane,
      clubIdOf.salaNorte,
    ],
    hasHistory: true,
    state: 'months of history, in five clubs that look different: start with Harbour Lane',
  },
  {
    id: id(2),
    email: 'hugo@club.test',
    firstname: 'Hugo',
    lastname: 'Besson',
    gender: 'male',
    clubIds: [clubIdOf.halleVapeur],
    isEmailConfirmed: false,
    state: 'e-mail address not confirmed yet',
  },
  {
    id: id(3),
    email: 'ines@club.test',
    firstname: 'Inès',
    lastname: 'Ferreira',
    gender: 'female',
    clubIds: [],
    state: 'no club yet',
  },
  {
    id: id(4),
    email: 'tom@club.test',
    firstname: 'Tom',
    lastname: 'Okafor',
    clubIds: [clubIdOf.canopee, clubIdOf.preau],
    restrictedClubIds: [clubIdOf.canopee],
    state: 'registration not finished at Canopée: restricted area',
  },
  {
    id: id(5),
    email: 'max@club.test',
    firstname: 'Maximilienne-Konstantina',
    lastname: 'Papadimitriou-Vandenbroucke de la Rochefontaine-Montgolfier',
    gender: 'female',
    clubIds: [clubIdOf.halleVapeur, clubIdOf.preau],
    hasAccessCard: false,
    state: 'a very long name, no access card, and a workout to resume',
  },
  {
    id: id(6),
    email: 'noa@club.test',
    firstname: 'Noa',
    lastname: 'Lindqvist',
    clubIds: [clubIdOf.casaDoCais],
    hasPassword: false,
    state: 'no password yet: "Forgot password?" sets one',
  },
  {
    id: id(7),
    email: 'sam@club.test',
    firstname: 'Sam',
    lastname: 'Whitfield',
    clubIds: [clubIdOf.harbourLane],
    state: 'new at Harbour Lane: nothing booked, trained or bought yet',
  },
  {
    id: id(8),
    email: 'ben@club.test',
    firstname: 'Ben',
    lastname: 'Ashworth',
    gender: 'male',
    clubIds: [clubIdOf.summitWorks, clubIdOf.antenne],
    state: 'member of a very large club, and of one without walls',
  },
  {
    id: id(9),
    email: 'eva@club.test',
    firstname: 'Eva',
    lastname: 'Sandoval',
    gender: 'female',
    clubIds: Object.values(clubIdOf),
    state: 'member of all ten clubs: tick them in the planning for its longest day',
  },
];

/** Who can sign in, as a table for the terminal. */
export function describeMembers(): string {
  const width = Math.max(...memberList.map(({ email }) => email.length));
  const rows = memberList.map(({ email, state }) => `  ${email.padEnd(width)}  ${state}`);
  return [`Sign in with the password "${demoPassword}" as`, ...rows].join('\n');
}
