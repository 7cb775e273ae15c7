import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { demoPassword } from '@demo/data/members';
import { onTestFinished } from 'vitest';
import { initQueryManager } from '@/app/http/QueryManager';
import { clearSession, setMainClubId } from '@/app/session';
import { logInUser } from '@/stores/account/memberSession';
import { connectTo, type Server } from './connectTo';

export type Visit = {
  club?: Server;
  /** The e-mail address of one of the demo club's members. */
  member?: string;
  mainClubId?: string;
};

/** Signs a member in for the length of the test. Returns the list of the requests after that. */
export async function signIn(visit: Visit = {}): Promise<string[]> {
  const { club = createClub(), member = 'lea@club.test' } = visit;
  const sent = connectTo(club);
  await logInUser(member, demoPassword);
  await setMainClubId(visit.mainClubId ?? clubIdOf.harbourLane);
  onTestFinished(() => {
    initQueryManager().setJWTToken(null);
    return clearSession();
  });
  sent.length = 0;
  return sent;
}
