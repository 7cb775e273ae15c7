import { ScrollView, StyleSheet } from 'react-native';
import { useContextSession } from '@/app/session/session';
import { MemberAreaDueHeader } from '@/features/shared/MemberAreaDueHeader';
import { useStoreClub } from '@/stores/club/StoreClubProvider';
import { useSlotValue } from '@/stores/slot/useSlotValue';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLLoaderWrapper';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { AccessCardQrcode } from './AccessCardQrcode';
import { AccessCardReader } from './AccessCardReader';
import { CustomClubInformation } from './CustomClubInformation';

/** The way into the club: the door reads the member's code, or the member reads the door's. */
export function AccessCardScreen() {
  const { mainClubId } = useContextSession();
  // Nobody waits at the door for a club that is known already, and without network the card shows.
  const { value: clubs, error } = useSlotValue(useStoreClub().slot);
  if (!clubs && !error) {
    return (
      <PVLScreen themeShade="sw">
        <PVLLoaderWrapper />
      </PVLScreen>
    );
  }
  const provider = clubs?.find(({ id }) => id === mainClubId)?.provider;
  return (
    <PVLScreen themeShade="sw">
      <ScrollView contentContainerStyle={styles.content}>
        <MemberAreaDueHeader />
        {provider === 'sportigo' ? <AccessCardReader /> : <AccessCardQrcode />}
        <CustomClubInformation />
      </ScrollView>
    </PVLScreen>
  );
}

// On a small phone the banner and the club's text scroll rather than cover the code.
const styles = StyleSheet.create({ content: { flexGrow: 1 } });
