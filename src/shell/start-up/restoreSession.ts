import { CrashReporter } from '@/app/CrashReporter';
import {
  initQueryManager,
  isServerFailure,
  isTemporaryFailure,
  retryDelayInMs,
} from '@/app/http/QueryManager';
import { wait } from '@/app/loading/pending';
import { initStorageManager } from '@/app/StorageManager';
import {
  getTokenAthleteId,
  initSwitchMap,
  setMainClubId,
  setUserToken,
  setUsrValidated,
} from '@/app/session';
import { waitForTexts } from '@/localization/currentLanguage';
import { getResamaniaQRCode } from '@/stores/account/accessIdentifier';
import { getAthleteData } from '@/stores/account/athleteApi';
import { forgetPushAddress } from '@/stores/account/deviceApi';
import { updateMainClub } from '@/stores/account/memberSession';
import { getAllClubs, getClubs, getClubsCustomView } from '@/stores/club/clubApi';
import { leaveStartAnswers, type StartAnswers } from '@/stores/startAnswers';

type StartUpListeners = {
  /** What the phone knows has been read: the address of the last sign-in, for the login. */
  onStorageRead: (email?: string) => void;
  /** The phone holds an access card, which opens the door without network. */
  onAccessCard: () => void;
  /** The server cannot be reached; start-up tries again until it can. */
  onOffline: () => void;
};

/** Takes up the main club of last time, if the member still belongs to it and the directory has it. */
async function restoreMainClub(clubId: unknown): Promise<StartAnswers | undefined> {
  const [clubs, athlete] = [getAllClubs(), getAthleteData()];
  clubs[0].catch(() => {}); // The member's own record may settle it before the directory does.
  const isMainClub = (club?: { id: string }) => club?.id === clubId;
  const isListed = (await athlete[0]).clubs.some(isMainClub) && (await clubs[0]).some(isMainClub);
  if (typeof clubId !== 'string' || !isListed) return undefined;
  const customView = getClubsCustomView(clubId);
  customView[0].catch(() => {}); // Whoever takes the answer takes its failure, too.
  const [club] = await getClubs(clubId)[0];
  await updateMainClub(club);
  return { athlete, clubs, customView };
}

/**
 * Tries until the server responds, for a member at the club's door has no other way in. A server that
 * fails twice in a row may go on for days, so then the club of last time is taken up unchecked.
 */
async function initSession(
  clubId: unknown,
  token: string,
  signal: AbortSignal,
  onOffline: () => void,
): Promise<void> {
  let hasServerFailed = false;
  while (!signal.aborted) {
    try {
      const answers = await restoreMainClub(clubId).catch((error) => {
        if (!hasServerFailed || !isServerFailure(error)) throw error;
        if (typeof clubId === 'string') void setMainClubId(clubId);
        return undefined;
      });
      setUsrValidated(true);
      await setUserToken(token);
      if (answers) leaveStartAnswers(answers);
      return;
    } catch (error) {
      if (!isTemporaryFailure(error) || signal.aborted) throw error;
      hasServerFailed = isServerFailure(error);
      if (!hasServerFailed) onOffline();
    }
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
