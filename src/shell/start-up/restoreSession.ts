import { CrashReporter } from '@/app/CrashReporter';
import { initQueryManager, isTemporaryFailure, retryDelayInMs } from '@/app/http/QueryManager';
import { wait } from '@/app/loading/pending';
import { initStorageManager } from '@/app/StorageManager';
import { getTokenAthleteId, initSwitchMap, setUserToken, setUsrValidated } from '@/app/session';
import { waitForTexts } from '@/localization/currentLanguage';
import { getResamaniaQRCode } from '@/stores/account/accessIdentifier';
import { forgetPushAddress } from '@/stores/account/deviceApi';
import { updateMainClub } from '@/stores/account/memberSession';
import { getClubs, getClubsFiltered } from '@/stores/club/clubApi';

type StartUpListeners = {
  /** What the phone knows has been read: the address of the last sign-in, for the login. */
  onStorageRead: (email?: string) => void;
  /** The phone holds an access card, which opens the door without network. */
  onAccessCard: () => void;
  /** The server cannot be reached; start-up tries again until it can. */
  onOffline: () => void;
};

async function restoreMainClub(clubId: unknown): Promise<void> {
  const clubs = await getClubsFiltered();
  if (typeof clubId !== 'string' || !clubs.some((club) => club?.id === clubId)) return;
  const [club] = await getClubs(clubId)[0];
  await updateMainClub(club);
}

/** Tries until the server responds, for a member at the club's door has no other way in. */
async function initSession(
  clubId: unknown,
  token: string,
  signal: AbortSignal,
  onOffline: () => void,
): Promise<void> {
  while (!signal.aborted) {
    try {
      await restoreMainClub(clubId);
      setUsrValidated(true);
      await setUserToken(token);
      return;
    } catch (error) {
      if (!isTemporaryFailure(error) || signal.aborted) throw error;
    }
    onOffline();
    await wait(retryDelayInMs);
  }
}

/** Takes up the session of the last run. Without one, or when it is refused, the login follows. */
export async function restoreSession(
  listeners: StartUpListeners,
  signal: AbortSignal,
): Promise<void> {
  const storage = initStorageManager();
  const [token, email, clubId] = await Promise.all([
    // A token that cannot be read is none, but the login still begins with the address.
    storage.getLoginUserToken().catch(() => null),
    storage.getLoginUserEmail(),
    storage.getMainUserClubId(),
    initSwitchMap(),
  ]);
  listeners.onStorageRead(typeof email === 'string' ? email : undefined);
  if (!token || typeof email !== 'string') return void forgetPushAddress();
  CrashReporter.setUser(getTokenAthleteId(token), email, email);
  void getResamaniaQRCode().then((code) => code && listeners.onAccessCard());
  initQueryManager().setJWTToken(token);
  await waitForTexts();
  await initSession(clubId, token, signal, listeners.onOffline);
}
