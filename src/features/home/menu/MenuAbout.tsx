/*
 * Renders the lower part of the menu: a support mail, the privacy policy, an update check, and the
 * choices of theme and language. Plain rows act on a press, while ChoiceEntry opens a list and
 * passes the picked value to a setter from the theme or localization context. The mail and the
 * update run through useAction, with showFailure as the handler of their errors. writeToSupport
 * gathers push state, device and installation data before it hands one composed message to
 * sendEmail.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { config } from '@/app/config/config';
import { useAction } from '@/app/loading/useAction';
import { getVLPolicy } from '@/app/media/webAddresses';
import { initNotificationManager } from '@/app/NotificationManager';
import { initStorageManager, type ThemeMode } from '@/app/StorageManager';
import { useContextSession } from '@/app/session';
import { showFailure } from '@/features/shared/showFailure';
import type { LanguageSetting } from '@/localization/currentLanguage';
import { useLanguageSetting, useTranslation } from '@/localization/LocalizationProvider';
import { installUpdate, isUpdateAvailable } from '@/platform/appUpdates';
import { sendEmail } from '@/platform/composers';
import { getDeviceInfo } from '@/platform/deviceInfo';
import { useAthlete } from '@/stores/account/StoreAthleteProvider';
import { NVLButtonLabel, type NVLButtonLabelProps } from '@/ui/nvl/buttons/NVLButtonLabel';
import { NVLModalOptions, type NVLModalOptionsHandle } from '@/ui/nvl/modal/NVLModalOptions';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { openURL } from '@/ui/shared/links/openURL';
import { showToast } from '@/ui/shared/toast/toast';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';

/**
 * Takes the rejection of a choice dialog, so that it does not surface as an unhandled one.
 */
const ignore = () => {};

/**
 * iconProps comes after the spread, so it wins over any that a caller passes in the row.
 */
const Entry = ({ icon, ...row }: NVLButtonLabelProps & { icon: string }) => (
  <NVLButtonLabel {...row} iconProps={{ name: icon, themeShade: 'surface', themeShadeAlt: 'c3' }} />
);

/**
 * Value ties the three together: the options, the chosen one and the callback must agree on one
 * type, such as ThemeMode.
 */
type ChoiceEntryProps<Value> = {
  title: string;
  icon: string;
  options: [value: Value, title: string][];
  /**
   * Undefined marks no option as chosen, as long as no option has undefined for its value.
   */
  chosen: Value | undefined;
  onChoose: (value: Value) => unknown;
};

/**
 * Keeps no choice of its own. The mark follows the chosen prop, so it moves only when the caller
 * passes a new value after onChoose.
 */
function ChoiceEntry<Value>({ title, icon, options, chosen, onChoose }: ChoiceEntryProps<Value>) {
  const { localText } = useTranslation('MenuScreen');
  const list = useRef<NVLModalOptionsHandle>(null);
  const choose = () => {
    // The option's value doubles as the button id. With chosen 'dark', the 'dark' button alone
    // gets the check icon and aria-pressed true.
    const buttons = options.map(([id, optionTitle]) => ({
      id,
      title: optionTitle,
      clearStyle: true,
      hideLoader: true,
      'aria-pressed': id === chosen,
      iconPropsRight: id === chosen ? { name: 'check', size: 20 } : undefined,
      style: styles.option,
    }));
    // The ref is null until the modal has mounted, hence the optional call. ignore is the second
    // argument of then and not a later catch, so it covers a rejected dialog but not a promise
    // from onChoose that fails.
    list.current
      ?.displayConfirm({ title, cancelLabel: localText.closeLabel, separator: true, buttons })
      .then(onChoose, ignore);
  };
  return (
    <View>
      <Entry title={title} icon={icon} onPress={choose} />
      <NVLModalOptions ref={list} />
    </View>
  );
}

/** Support, privacy, updates, and the app's own two settings. */
export function MenuAbout() {
  const { localText, setCurrentLocale } = useTranslation('MenuScreen');
  const languageSetting = useLanguageSetting();
  const { selectedTheme, setSelectedTheme } = useContextTheme();
  const { displayConfirm } = useContextModal();
  const { mainClubId } = useContextSession();
  // Undefined while there is no athlete; the mail then leaves that value blank.
  const athleteId = useAthlete()?.id;

  // The rows call suggest and handleUpdateButton through arrow functions, which keeps the press
  // event from becoming an argument of the action.
  const [suggest] = useAction(
    () => writeToSupport(localText, { athleteId, mainClubId }),
    showFailure,
  );
  // The three steps depend on their order. A rejection from the check or from the dialog leaves
  // the function at once, so installUpdate runs only after a confirmed dialog.
  const [handleUpdateButton, isUpdating] = useAction(async () => {
    // void turns the toast's result into undefined, and the action ends without waiting for the
    // toast.
    if (!(await isUpdateAvailable())) return void showToast(localText.updateNoUpdate);
    await displayConfirm({ title: localText.updateDialogTitle, text: localText.updateDialogTitle });
    await installUpdate();
  }, showFailure);

  return (
    <View style={styles.list}>
      <View style={styles.heading}>
        <NVLIcon name="information" size={20} />
        <NVLLabel headingLevel={2} style={styles.title}>
          {localText.about}
        </NVLLabel>
      </View>
      <Entry title={localText.suggestionLabel} icon="message-draw" onPress={() => suggest()} />
      <Entry
        title={localText.privacyLabel}
        icon="file-document-outline"
        onPress={() => openURL(getVLPolicy())}
      />
      <Entry
        title={localText.fixLabel}
        icon="cellphone-arrow-down"
        rightTitle={config.appVersion}
        isLoading={isUpdating}
        onPress={() => handleUpdateButton()}
      />
      <ChoiceEntry<ThemeMode>
        title={localText.selectDarkMode}
        icon="moon-waning-crescent"
        options={[
          ['dark', localText.activated],
          ['light', localText.disabled],
          ['system', localText.system],
        ]}
        chosen={selectedTheme}
        onChoose={setSelectedTheme}
      />
      <ChoiceEntry<LanguageSetting>
        title={localText.language}
        icon="translate"
        options={[
          ['fr-FR', localText.french],
          ['en-GB', localText.english],
          ['es-ES', localText.spanish],
          ['pt-PT', localText.portuguese],
          ['system', localText.system],
        ]}
        chosen={languageSetting}
        onChoose={setCurrentLocale}
      />
    </View>
  );
}

/**
 * The part of the translated texts that the mail needs, so the whole localText object can be
 * passed.
 */
type Texts = { emailContact: string; subjectSuggest: string };
/**
 * Both ids may be absent, one as undefined and the other as null; the mail treats them alike.
 */
type Member = { athleteId: string | undefined; mainClubId: string | null };

/**
 * Used both in the subject and in the Plateforme line, so the two agree.
 */
const platform = 'android';

/**
 * Never fails because of the token: a rejected request becomes null. A rejection from
 * isNotificationAuthorized still reaches the caller.
 */
async function readPushState() {
  const notifications = initNotificationManager();
  const token = await notifications.getNotificationToken().catch(() => null);
  // Asking for the token asks the member, whose answer this must reflect.
  return { token, isAuthorized: await notifications.isNotificationAuthorized() };
}

/** Opens an e-mail to the support, who read French, with what they ask about a device first. */
async function writeToSupport(texts: Texts, member: Member): Promise<void> {
  // The three reads run side by side, while the two inside readPushState stay in sequence. If one
  // of the three rejects, no mail is opened and the error goes to the caller.
  const [push, device, installationId] = await Promise.all([
    readPushState(),
    getDeviceInfo(),
    initStorageManager().getInstallationId(),
  ]);
  // The entries keep the order written here, which is the order of the lines in the mail. A null
  // or undefined value leaves its label with nothing behind it, while 0 bytes of free disk still
  // prints as 0. The token uses || instead, so an empty string also gives the fallback text.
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

  // Empty parts drop out of the subject, so a missing application name leaves no double space. The
  // three empty strings put three line breaks before the '---', which leaves room for the member's
  // own words above the facts.
  await sendEmail({
    to: texts.emailContact,
    subject: [texts.subjectSuggest, platform, device.applicationName, config.appVersion]
      .filter(Boolean)
      .join(' '),
    body: ['', '', '', '---', ...facts].join('\n'),
  });
}

const styles = StyleSheet.create({
  list: { gap: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 4 },
  title: { fontSize: 14, fontWeight: '700', textAlign: 'left', textTransform: 'uppercase' },
  option: { justifyContent: 'space-between' },
});
