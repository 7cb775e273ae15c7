import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { config } from '@/app/config/config';
import { useAction } from '@/app/loading/useAction';
import { getVLPolicy } from '@/app/media/webPages';
import { useContextSession } from '@/app/session/session';
import type { ThemeMode } from '@/app/storage/StorageManager';
import { showFailure } from '@/features/shared/showFailure';
import type { LanguageSetting } from '@/localization/currentLanguage';
import { useLanguageSetting, useTranslation } from '@/localization/LocalizationProvider';
import { installUpdate, isUpdateAvailable } from '@/platform/appUpdates';
import { useAthlete } from '@/stores/athlete/useAthlete';
import { NVLButtonLabel, type NVLButtonLabelProps } from '@/ui/nvl/buttons/NVLButtonLabel';
import { NVLModalOptions, type NVLModalOptionsHandle } from '@/ui/nvl/modal/NVLModalOptions';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { openURL } from '@/ui/shared/links/openURL';
import { showToast } from '@/ui/shared/toast/toast';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { writeToSupport } from './writeToSupport';

const ignore = () => {};

const Entry = ({ icon, ...row }: NVLButtonLabelProps & { icon: string }) => (
  <NVLButtonLabel {...row} iconProps={{ name: icon, themeShade: 'surface', themeShadeAlt: 'c3' }} />
);

type ChoiceEntryProps<Value> = {
  title: string;
  icon: string;
  options: [value: Value, title: string][];
  chosen: Value | undefined;
  onChoose: (value: Value) => unknown;
};

function ChoiceEntry<Value>({ title, icon, options, chosen, onChoose }: ChoiceEntryProps<Value>) {
  const { localText } = useTranslation('MenuScreen');
  const list = useRef<NVLModalOptionsHandle>(null);
  const choose = () => {
    const buttons = options.map(([id, optionTitle]) => ({
      id,
      title: optionTitle,
      clearStyle: true,
      hideLoader: true,
      'aria-pressed': id === chosen,
      iconPropsRight: id === chosen ? { name: 'check', size: 20 } : undefined,
      style: styles.option,
    }));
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
  const athleteId = useAthlete()?.id;

  const [suggest] = useAction(
    () => writeToSupport(localText, { athleteId, mainClubId }),
    showFailure,
  );
  const [handleUpdateButton, isUpdating] = useAction(async () => {
    const isAvailable = await isUpdateAvailable().catch(() => false);
    if (!isAvailable) return void showToast(localText.updateNoUpdate);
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

const styles = StyleSheet.create({
  list: { gap: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 4 },
  title: { fontSize: 14, fontWeight: '700', textAlign: 'left', textTransform: 'uppercase' },
  option: { justifyContent: 'space-between' },
});
