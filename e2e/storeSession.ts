import type { DemoClub } from '../demo/club.ts';
import { clubIdOf } from '../demo/data/clubs.ts';
import { demoPassword } from '../demo/data/members.ts';

export type ClubName = keyof typeof clubIdOf;

/** Entries of the device's key-value store, from values under their names in `StorageManager`. */
export const toEntries = (values: Record<string, unknown>): [string, string][] =>
  Object.entries(values).map(([name, value]) => [`vl-prod${name}`, JSON.stringify(value)]);

/**
 * Signs in through the API, and returns what the device of a signed-in member holds. The app moves
 * the token to the secure store when it starts.
 */
export async function storeSession(
  club: Pick<DemoClub, 'fetch'>,
  email: string,
  mainClub?: ClubName,
): Promise<[string, string][]> {
  const response = await club.fetch(
    new Request('http://localhost/api/mobile/session', {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ email, password: demoPassword }),
    }),
  );
  const token = response.headers.get('set-authorization');
  if (!token) throw new Error(`${email} cannot sign in: ${await response.text()}`);
  return toEntries({
    loginUserToken: token,
    loginUserEmail: email,
    mainUserClubId: mainClub ? clubIdOf[mainClub] : null,
  });
}

/** A member whose planning lists ten clubs, with some 400 classes a day. */
export async function storeTenClubPlanning(
  club: Pick<DemoClub, 'fetch'>,
): Promise<[string, string][]> {
  const filter = { club: Object.values(clubIdOf), pastClass: true };
  return [
    ...(await storeSession(club, 'eva@club.test', 'summitWorks')),
    ...toEntries({ calendarFilterSetting: { [clubIdOf.summitWorks]: filter } }),
  ];
}

/** Runs in a page before the app. After a reload the page keeps what the app has left there. */
export function fillStorage(entries: [string, string][]): void {
  const isApp = window === top && location.hostname === 'localhost';
  if (isApp && localStorage.length === 0)
    for (const entry of entries) localStorage.setItem(...entry);
}
