import { CrashReporter } from '@/app/CrashReporter';
import { createListenerList } from '@/app/events';
import { HttpStatusCode, initQueryManager, isServerError } from '@/app/http/QueryManager';
import { wait } from '@/app/loading/pending';
import { initNotificationManager } from '@/app/NotificationManager';
import { initStorageManager } from '@/app/StorageManager';
import { clearSession, getTokenAthleteId, setMainClubId, setUserToken } from '@/app/session';
import { getCurrentTranslations } from '@/localization/LocalizationProvider';
import { toClubColor } from '@/stores/club/clubApi';
import { showToast } from '@/ui/shared/toast/toast';
import { forgetResamaniaIdentificator } from './accessIdentifier';
import { getAthleteClubs } from './athleteApi';
import { forgetPushAddress, removeDevice, updateDevice } from './deviceApi';
import { sessionCreate, sessionDelete } from './sessionApi';

const api = initQueryManager();
const storage = initStorageManager();

type MainClub = { id: string; themeColor?: string };

let latestChoice = 0;

/**
 * Notes that the member has chosen a club, which may take a while to join. The function that it
 * returns tells whether no other club has been chosen since, and nobody has signed out.
 */
export function beginClubChoice(): () => boolean {
  latestChoice += 1;
  const choice = latestChoice;
  return () => choice === latestChoice;
}

/** Makes a club the member's main club, or leaves the member without one. */
export async function updateMainClub(club: MainClub | null | undefined): Promise<void> {
  beginClubChoice();
  if (!club?.id) {
    await removeDevice();
    return setMainClubId(null);
  }
  if (club.themeColor) club.themeColor = toClubColor(club.themeColor);
  const storing = setMainClubId(club.id);
  void updateDevice(club.id);
  await Promise.all([storing, storage.setLastMainClubLogin(club)]);
}

/** What the phone still shows of the member's messages is not for the next one to read. */
async function removeNotifications(): Promise<void> {
  const notifications = initNotificationManager();
  await Promise.all([notifications.cancelAllNotifications(), notifications.clearAppIconBadge()]);
}

const deviceRemovalTimeoutInMs = 5000;

async function endSession(withToast: boolean): Promise<void> {
  beginClubChoice();
  CrashReporter.clearUser();
  // A member without a connection wants to get out as well.
  const timeout = wait(deviceRemovalTimeoutInMs);
  void forgetPushAddress();
  await Promise.race([removeDevice(), timeout]);
  removeNotifications().catch(() => {});
  await forgetResamaniaIdentificator().catch(() => {});
  sessionDelete()[0].catch(() => {}); // It has taken its token along.
  api.setJWTToken(null);
  await clearSession().catch(CrashReporter.notifyError);
  if (withToast) void showToast(getCurrentTranslations().Session.toastLogout);
}

let signOut: Promise<void> | null = null;

/** Signs the member out. A call while it runs waits for that same run. */
export function logOutUser(withToast = false): Promise<void> {
  signOut ??= endSession(withToast).finally(() => {
    signOut = null;
  });
  return signOut;
}

/** The same member finds the main club of last time. */
async function restoreMainClub(): Promise<void> {
  try {
    const [lastClub, clubs] = await Promise.all([
      storage.getLastMainClubLogin(),
      getAthleteClubs()[0],
    ]);
    if (lastClub?.id && clubs.some((club) => club.id === lastClub.id)) {
      await updateMainClub(lastClub);
    }
  } catch (error) {
    // The session that has just begun is over already. Any other failure leads to the club choice.
    if (isServerError(error) && error.handleAction === 'Logout') throw error;
  }
}

const accountDeletions = createListenerList<void>();

/** Calls `listener` when the account is gone. Returns a function that unsubscribes. */
export const followAccountDeletion = (listener: () => void): (() => void) =>
  accountDeletions.add(listener).remove;

/** The login does not offer the address of an account that no longer exists. */
export async function forgetDeletedAccount(): Promise<void> {
  accountDeletions.call();
  await storage.resetLoginUserEmail();
}

/** What a member leaves on the device for the next visit is nobody else's. */
const forgetLastMember = () =>
  Promise.all([
    storage.resetCalendarFilterSetting(),
    storage.resetCarts(),
    storage.resetTimerData(),
    storage.resetBlogLastSeen(),
    // A start that failed leads to the login without a sign-out.
    forgetResamaniaIdentificator().catch(() => {}),
  ]);

async function startSession(email: string, token: string | null): Promise<void> {
  api.setJWTToken(token);
  void forgetPushAddress(); // Left by a sign-out without a network.
  if ((await storage.getLoginUserEmail()) === email) await restoreMainClub();
  else await forgetLastMember();
  if (!token) throw new Error('The server opened a session without a token');
  CrashReporter.setUser(getTokenAthleteId(token), email, email);
  // With a full storage the session still lasts until the app is closed.
  const stored = setUserToken(token).catch(CrashReporter.notifyError);
  await Promise.all([stored, storage.setLoginUserEmail(email)]);
}

/** Signs the member in. After a failure nobody is signed in, and the caller gets its reason. */
export async function logInUser(email: string, password: string): Promise<void> {
  // A refusal leaves the storage alone: another browser tab may have a session in it.
  const response = await sessionCreate(email, password)[0];
  if (response.status !== HttpStatusCode.created) throw response;
  try {
    await startSession(email, response.headers.get('set-authorization'));
  } catch (error) {
    await logOutUser();
    throw error;
  }
}
