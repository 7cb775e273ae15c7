/*
 * Composes the support mail and hands it to sendEmail. Push state, device data and the
 * installation id are read first, then written as labelled lines below a divider, together with
 * the member's ids.
 */
import { config } from '@/app/config/config';
import { initNotificationManager } from '@/app/push/NotificationManager';
import { initStorageManager } from '@/app/storage/StorageManager';
import { sendEmail } from '@/platform/composers';
import { getDeviceInfo } from '@/platform/deviceInfo';

type Texts = { emailContact: string; subjectSuggest: string };
type Member = { athleteId: string | undefined; mainClubId: string | null };

const platform = 'android';

/**
 * A failed token request becomes null and does not stop the mail; a failure of the permission
 * check does.
 */
async function readPushState() {
  const notifications = initNotificationManager();
  const token = await notifications.getNotificationToken().catch(() => null);
  // Asking for the token asks the member, whose answer this must reflect.
  return { token, isAuthorized: await notifications.isNotificationAuthorized() };
}

/** Opens an e-mail to the support, who read French, with what they ask about a device first. */
export async function writeToSupport(texts: Texts, member: Member): Promise<void> {
  // The token must come before the permission, but that pair can run beside the other two reads.
  // One rejection among the three means that no mail is opened.
  const [push, device, installationId] = await Promise.all([
    readPushState(),
    getDeviceInfo(),
    initStorageManager().getInstallationId(),
  ]);
  // Nullish values become empty text: without an athlete the line reads 'Identifiant du compte :
  // '. A null or empty token gets the fallback wording.
  const facts = Object.entries({
    Application: device.applicationName,
    Version: config.appVersion,
    Plateforme: platform,
    'Version de la plateforme': device.platformVersion,
    Fabricant: device.manufacturer,
    Modèle: device.model,
    'Identifiant d’installation': installationId,
    'Identifiant du compte': member.athleteId,
    'Identifiant du club courant': member.mainClubId,
    'Notification token': push.token || 'pas de token apns',
    'Autorisation de notification': push.isAuthorized ? 'Autorisé' : 'Non autorisé',
    'Espace disque libre': device.freeDiskInBytes,
  }).map(([label, value]) => `${label} : ${value ?? ''}`);

  // The body begins with three line breaks, then '---' and the facts. Subject parts that are empty
  // are left out before joining with spaces.
  await sendEmail({
    to: texts.emailContact,
    subject: [texts.subjectSuggest, platform, device.applicationName, config.appVersion]
      .filter(Boolean)
      .join(' '),
    body: ['', '', '', '---', ...facts].join('\n'),
  });
}
