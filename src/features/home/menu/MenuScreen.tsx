import { ScrollView, StyleSheet } from 'react-native';
import { config } from '@/app/config/config';
import { openRoute } from '@/app/navigation/openRoute';
import { useContextSession } from '@/app/session/session';
import type { ThemeMode } from '@/app/storage/StorageManager';
import type { LanguageSetting } from '@/localization/currentLanguage';
import { useLanguageSetting, useTranslation } from '@/localization/LocalizationProvider';
import { getFullName } from '@/stores/athlete/getFullName';
import { useAthlete } from '@/stores/athlete/useAthlete';
import { useMemberClubs } from '@/stores/club/useMemberClubs';
import { logOutUser, updateMainClub } from '@/stores/session/memberSession';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { type FormLineValue, PVLFormLine } from '@/ui/pvl/forms/PVLFormLine';
import { PVLFormPanel } from '@/ui/pvl/forms/PVLFormPanel';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { formColumn } from '@/ui/shared/layout/formColumn';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';

function ClubPanel() {
  const { localText } = useTranslation('AccountClubSelectionScreen');
  const { bannerSurTitle } = useTranslation('ClubBannerButton').localText;
  const { mainClubId } = useContextSession();
  const clubs = useMemberClubs();
  const changeClub = (_: string, id: FormLineValue) => {
    const club = clubs.find((other) => other.id === id);
    return club && id !== mainClubId ? updateMainClub(club) : undefined;
  };
  if (clubs.length === 0) return null;
  return (
    <PVLFormPanel title={localText.clubsLabel} onEdit={changeClub}>
      <PVLFormLine
        type="choice"
        label={bannerSurTitle}
        value={mainClubId}
        options={clubs.map(({ id, name }) => ({ value: id, label: name }))}
      />
    </PVLFormPanel>
  );
}

function ToolPanel() {
  const { localText } = useTranslation();
  const tools = {
    FormReportScreen: localText.FormReportButton.title,
    CustomFormScreen: localText.CustomFormButton.title,
    TimerScreen: localText.TimerButton.timerTitle,
    InbodyScreen: localText.BodyReportButton.title,
  };
  return (
    <PVLFormPanel onEdit={(name) => openRoute(name as keyof typeof tools)}>
      {Object.entries(tools).map(([name, label]) => (
        <PVLFormLine key={name} type="action" name={name} label={label} />
      ))}
    </PVLFormPanel>
  );
}

function AppPanel() {
  const { localText, setCurrentLocale } = useTranslation('MenuScreen');
  const languageSetting = useLanguageSetting();
  const { selectedTheme, setSelectedTheme } = useContextTheme();
  return (
    <PVLFormPanel
      title={localText.about}
      onEdit={(name, value) =>
        name === 'theme'
          ? setSelectedTheme(value as ThemeMode)
          : setCurrentLocale(value as LanguageSetting)
      }
    >
      <PVLFormLine
        type="choice"
        name="theme"
        label={localText.selectDarkMode}
        value={selectedTheme}
        options={[
          { value: 'dark', label: localText.activated },
          { value: 'light', label: localText.disabled },
          { value: 'system', label: localText.system },
        ]}
      />
      <PVLFormLine
        type="choice"
        name="language"
        label={localText.language}
        value={languageSetting}
        options={[
          { value: 'fr-FR', label: localText.french },
          { value: 'en-GB', label: localText.english },
          { value: 'es-ES', label: localText.spanish },
          { value: 'pt-PT', label: localText.portuguese },
          { value: 'system', label: localText.system },
        ]}
      />
    </PVLFormPanel>
  );
}

export function MenuScreen() {
  const { localText } = useTranslation('AccountScreen');
  const { displayConfirm } = useContextModal();
  const { gotToProfile } = useTranslation('MenuScreen').localText;
  const { clubButtonSubtitle } = useTranslation('ClubButton').localText;
  const athlete = useAthlete();
  const askToLogOut = async () => {
    await displayConfirm({
      title: localText.logOutTitle,
      confirmLabel: localText.logOutLabel,
      confirmThemeShade: 'md',
    });
    await logOutUser();
  };
  return (
    <PVLScreen themeShade="s1">
      <ScrollView contentContainerStyle={styles.content}>
        <PVLLabel tag="h5" headingLevel={1}>
          {getFullName(athlete) || '\u00a0'}
        </PVLLabel>
        <PVLButton title={gotToProfile} onPress={() => openRoute('AccountScreen')} />
        <PVLButton
          title={clubButtonSubtitle}
          onPress={() => openRoute('AccountClubSelectionScreen')}
        />
        <ClubPanel />
        <ToolPanel />
        <AppPanel />
        <PVLFormPanel onEdit={askToLogOut}>
          <PVLFormLine type="action" label={localText.logOutLabel} />
        </PVLFormPanel>
        <PVLLabel tag="c1" odd="t2" textAlign="center">
          {config.appVersion}
        </PVLLabel>
      </ScrollView>
    </PVLScreen>
  );
}

const styles = StyleSheet.create({ content: { ...formColumn, padding: 16, gap: 24 } });
