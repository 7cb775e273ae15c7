import { BreadcrumbType, CrashReporter } from '@/app/CrashReporter';
import { config } from '@/app/config/config';
import { apiPath } from '@/app/http/apiPath';
import { queryRecord } from '@/app/http/checkedQueries';
import type { RequestPair } from '@/app/http/QueryManager';
import { inOrder } from '@/app/loading/inOrder';
import { initNotificationManager } from '@/app/NotificationManager';
import { initStorageManager } from '@/app/StorageManager';
import { getCurrentLanguage } from '@/localization/LocalizationProvider';
import { getLocaleTagList, getTimeZone } from '@/platform/device';

const storage = initStorageManager();

/** This installation of the app, as the server has to know it to send it push messages. */
type Device = {
  /** The id of the last registration; null before the first. */
  installationId: string | null;
  /** The club whose messages it gets; null for none. */
  clubObjectId: string | null;
  deviceToken: string | null;
  deviceType: 'android';
  localeIdentifier: string;
  appLocaleIdentifier: string;
  timezone: string;
  appVersion: string;
  tokenType: 'FCM';
};

const postDevice = (device: Device): RequestPair<{ installationId: string }> =>
  queryRecord<{ installationId: string }>(
    apiPath('device'),
    { method: 'POST', body: device },
    { handleError: true, ids: ['installationId'] },
  );

function getBasicInformation() {
  const [localeIdentifier] = getLocaleTagList();
  if (!localeIdentifier) throw new Error('The device names no locale');
  return {
    deviceType: 'android',
    localeIdentifier,
    appLocaleIdentifier: getCurrentLanguage(),
    timezone: getTimeZone(),
    appVersion: config.appVersion,
    tokenType: 'FCM',
  } as const;
}

async function _createDevice(
  installationId: string | null,
  clubObjectId: string | null,
  deviceToken: string | null,
): Promise<void> {
  const device = { installationId, clubObjectId, deviceToken, ...getBasicInformation() };
  const answer = await postDevice(device)[0].catch(() => undefined);
  if (answer?.installationId) await storage.setInstallationId(answer.installationId);
}

const _requestUserPermission = (): Promise<string | null> =>
  inOrder('pushAddress', async () => {
    const token = await initNotificationManager().getNotificationToken();
    await Promise.all([
      storage.setNotificationToken(token),
      storage.setNotificationTokenType('FCM'),
    ]);
    return token;
  });

/**
 * Gives up the phone's address at the push service, for the server may not have heard that the
 * member has left. It stays stored until that has worked. The next registration gets a new one.
 */
export const forgetPushAddress = (): Promise<void> =>
  inOrder('pushAddress', async () => {
    if (!(await storage.getNotificationToken())) return;
    await initNotificationManager().deleteNotificationToken();
    await storage.setNotificationToken(null);
  }).catch(() => {});

let latestChange = 0;
let registration: Promise<void> | undefined;

/** Registers the device for a club's push messages. Never rejects. */
export async function updateDevice(clubId: string): Promise<void> {
  latestChange += 1;
  const change = latestChange;
  try {
    const token = await _requestUserPermission();
    const installationId = (await storage.getInstallationId()) ?? null;
    // The member may take a while to allow notifications, and choose another club or sign out.
    if (change !== latestChange) return;
    registration = _createDevice(installationId, clubId, token);
    await registration;
  } catch (error) {
    CrashReporter.leaveBreadcrumb('[DeviceToken] updateDevice', { error }, BreadcrumbType.ERROR);
  }
}

/** Ends the push messages on this device. Never rejects. */
export async function removeDevice(): Promise<void> {
  latestChange += 1;
  const change = latestChange;
  try {
    // The first registration brings the id by which the device can be taken off again.
    await registration;
    const installationId = await storage.getInstallationId();
    if (installationId && change === latestChange) await _createDevice(installationId, null, null);
  } catch {
    CrashReporter.leaveBreadcrumb('[DeviceToken] removeDevice');
  }
}
