import { ScrollView, StyleSheet } from 'react-native';
import { parseBannerUrl } from '@/app/media/getURLPicturePath';
import { openRoute } from '@/app/navigation/openRoute';
import { isIntegratedPlanning } from '@/features/planning/provider/getProviderUrl';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { useAthlete } from '@/stores/athlete/useAthlete';
import { useMainClub } from '@/stores/club/useMainClub';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLImageClub } from '@/ui/pvl/pictures/PVLImageClub';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { formColumn } from '@/ui/shared/layout/formColumn';

/** The home of a club that has no layout of its own. */
export function HomeTemplateScreen() {
  const { localText } = useTranslation('HeaderHome');
  const cardText = useTranslation('AccessCardButton').localText;
  const { PlanningButton, BookingButton, LivePlanningStack } = useTranslation().localText;
  const { accessCardEnabled } = useContextCustomView().customViewMap;
  const athlete = useAthlete();
  const club = useMainClub();
  const isIntegrated = isIntegratedPlanning(club?.provider);
  const greeting = `${localText.helloAthlete1} ${fillString(localText.helloAthlete2, athlete?.firstname ?? '')}`;
  return (
    <PVLScreen themeShade="s1">
      <ScrollView contentContainerStyle={styles.content}>
        <PVLLabel tag="h4" headingLevel={1}>
          {athlete ? greeting : '\u00a0'}
        </PVLLabel>
        {club ? (
          <PVLImageClub
            title={club.name}
            picture={{ uri: parseBannerUrl(club) }}
            style={styles.banner}
          />
        ) : (
          <PVLViewSurface style={styles.banner} />
        )}
        {accessCardEnabled ? (
          <PVLButton
            tag="p"
            size="l"
            iconL="qrcode"
            title={cardText.title}
            onPress={() => openRoute('AccessCardScreen')}
          />
        ) : null}
        <PVLButton
          iconL="calendar-multiselect"
          title={PlanningButton.planningTitle}
          onPress={() => openRoute(isIntegrated ? 'PlanningScreen' : 'PlanningWebGate')}
        />
        <PVLButton
          iconL="calendar-check"
          title={BookingButton.bookingTitle}
          onPress={() => openRoute(isIntegrated ? 'BookingScreen' : 'BookingWebGate')}
        />
        <PVLButton
          iconL="access-point"
          title={LivePlanningStack.title}
          onPress={() => openRoute('LivePlanningScreen')}
        />
      </ScrollView>
    </PVLScreen>
  );
}

const styles = StyleSheet.create({
  content: { ...formColumn, padding: 16, gap: 16 },
  banner: { aspectRatio: 16 / 9, borderRadius: 24 },
});
