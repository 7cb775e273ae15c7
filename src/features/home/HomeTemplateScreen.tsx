/*
 * Greets the athlete and offers buttons that lead to the access card, planning, booking and live
 * planning. The club's custom view decides whether the access card is offered. The club's provider
 * decides whether planning and booking open their own screens or the web gates, while live
 * planning has a single target.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { ClubBannerButton } from '@/features/account/clubs/ClubBannerButton';
import { isIntegratedPlanning } from '@/features/planning/provider/getProviderUrl';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { useAthlete } from '@/stores/athlete/useAthlete';
import { useMainClub } from '@/stores/club/useMainClub';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { formColumn } from '@/ui/shared/layout/formColumn';

/** The home of a club that has no layout of its own. */
export function HomeTemplateScreen() {
  const { localText } = useTranslation('HeaderHome');
  const cardText = useTranslation('AccessCardButton').localText;
  // Called without a key, the hook gives the whole set of texts, from which three groups are taken
  // at once.
  const { PlanningButton, BookingButton, LivePlanningStack } = useTranslation().localText;
  const { accessCardEnabled } = useContextCustomView().customViewMap;
  const athlete = useAthlete();
  const club = useMainClub();
  // One flag serves both planning and booking, so the two buttons can't end up on different kinds
  // of screen. The club may still be missing here, in which case undefined is passed on.
  const isIntegrated = isIntegratedPlanning(club?.provider);
  // Built on every render, even without an athlete, hence the fallback for the first name. It is
  // displayed only once there is an athlete.
  const greeting = `${localText.helloAthlete1} ${fillString(localText.helloAthlete2, athlete?.firstname ?? '')}`;
  // The non-breaking space keeps the heading one line high while there is no athlete, so the
  // buttons don't jump when the greeting appears.
  return (
    <PVLScreen themeShade="s1">
      <ScrollView contentContainerStyle={styles.content}>
        <PVLLabel tag="h4" headingLevel={1}>
          {athlete ? greeting : '\u00a0'}
        </PVLLabel>
        <ClubBannerButton />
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

/**
 * formColumn is spread first, so the padding and gap given here win over any it may set.
 */
const styles = StyleSheet.create({
  content: { ...formColumn, padding: 16, gap: 16 },
});
