import { jwtDecode } from 'jwt-decode';
import { createSharedValue } from './events';
import { initStorageManager } from './StorageManager';

/** Who is signed in, and with which club. The root screen follows it. */
export type Session = {
  userToken: string | null;
  athleteId: string | null;
  /** False while the member's e-mail address still has to be confirmed. */
  usrValidated: boolean;
  mainClubId: string | null;
  /** The server accepts this version no longer. Only a new start of the app ends that. */
  forceUpdate: boolean;
};

const signedOut = { userToken: null, athleteId: null, mainClubId: null, usrValidated: true };

const session = createSharedValue<Session>({ ...signedOut, forceUpdate: false });

const change = (part: Partial<Session>): void => session.set({ ...session.get(), ...part });

/** The member's id as the token names it. Fails when the text is no token. */
export function getTokenAthleteId(token: string): string {
  return jwtDecode<{ athleteId: string }>(token).athleteId;
}

export const getSession = session.get;

export function setUserToken(userToken: string | null): Promise<void> {
  const athleteId = userToken === null ? null : getTokenAthleteId(userToken);
  change({ userToken, athleteId });
  return initStorageManager().setLoginUserToken(userToken);
}

export function setMainClubId(mainClubId: string | null): Promise<void> {
  change({ mainClubId });
  return initStorageManager().setMainUserClubId(mainClubId);
}

export const setUsrValidated = (usrValidated: boolean): void => change({ usrValidated });
export const setForceUpdate = (forceUpdate: boolean): void => change({ forceUpdate });

/** Signs out in one go: a session without a club but with a token would ask for a club. */
export async function clearSession(): Promise<void> {
  change(signedOut);
  const storage = initStorageManager();
  await Promise.all([storage.setMainUserClubId(null), storage.setLoginUserToken(null)]);
}

const setters = { setUserToken, setMainClubId, setUsrValidated, setForceUpdate };

export const useContextSession = (): Session & typeof setters => ({
  ...session.useValue(),
  ...setters,
});

/** Named values that outlive a run of the app. There are none before the first load. */
const switchMap = createSharedValue<Record<string, unknown>>({});

export async function initSwitchMap(): Promise<void> {
  switchMap.set(await initStorageManager().getSwitchMap());
}

const getSwitchMap = (name: string): unknown => switchMap.get()[name];

function setSwitchMap(name: string, value: unknown): Promise<void> {
  switchMap.set({ ...switchMap.get(), [name]: value });
  return initStorageManager().setSwitchMapKey(name, value);
}

export function useContextSwitchMap() {
  switchMap.useValue();
  return { initSwitchMap, getSwitchMap, setSwitchMap };
}
