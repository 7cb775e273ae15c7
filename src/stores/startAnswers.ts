import type { RequestPair } from '@/app/http/QueryManager';
import { getSession } from '@/app/session';
import type { Athlete } from './account/athleteApi';
import type { Club, CustomViewRecord } from './club/clubApi';

/** What the start has to ask for, and the signed-in area would ask for again a moment later. */
export type StartAnswers = {
  athlete: RequestPair<Athlete>;
  clubs: RequestPair<Club[]>;
  customView: RequestPair<CustomViewRecord[]>;
};

const lifetimeInMs = 60_000;

let left: Partial<StartAnswers> = {};
let leftFor = getSession();
let leftAt = 0;

/** For use once the session is complete: the answers are for its member and club only. */
export function leaveStartAnswers(answers: StartAnswers): void {
  left = { ...answers };
  leftFor = getSession();
  leftAt = Date.now();
}

/** Returns an answer once, and none that the server may have a newer one for. */
export function takeStartAnswer<Name extends keyof StartAnswers>(
  name: Name,
): StartAnswers[Name] | undefined {
  const { [name]: answer, ...others } = left;
  left = others as Partial<StartAnswers>;
  const { userToken, mainClubId } = getSession();
  const isFor = userToken === leftFor.userToken && mainClubId === leftFor.mainClubId;
  return isFor && Date.now() - leftAt < lifetimeInMs ? answer : undefined;
}
