import { useIsFocused, useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';
import { HttpStatusCode, isServerError } from '@/app/http/QueryManager';
import { useAction } from '@/app/loading/useAction';
import { useContextSession } from '@/app/session';
import { MemberAreaDueHeader } from '@/features/shared/MemberAreaDueHeader';
import { QRCodeCamera } from '@/features/shared/QRCodeCamera';
import { showFailure } from '@/features/shared/showFailure';
import { useTranslation } from '@/localization/LocalizationProvider';
import { openAppSettings } from '@/platform/appSettings';
import { accessCheckPost } from '@/stores/account/accessIdentifier';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import { useClubs } from '@/stores/club/StoreClubProvider';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLProgress';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { showToast } from '@/ui/shared/toast/toast';
import { AccessCardQrcode } from './AccessCardQrcode';

/** The way into the club: the door reads the member's code, or the member reads the door's. */
export function AccessCardScreen() {
  const { mainClubId } = useContextSession();
  // Nobody waits at the door for a club that is known already, and without network the card shows.
  const { value: clubs, error } = useClubs();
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

/** What the club has to say about its door, if anything. */
function CustomClubInformation() {
  const text = useContextCustomView().customLabels?.AccessCardScreen?.clubInformation;
  if (typeof text !== 'string' || !text) return null;
  return (
    <PVLViewSurface themeShade="sw" style={styles.surface}>
      <PVLLabel tag="b3" themeShade="sw" textAlign="center">
        {text}
      </PVLLabel>
    </PVLViewSurface>
  );
}

const isDenial = (error: unknown) =>
  isServerError(error) && error.statusCode === HttpStatusCode.conflict;

/** Reads the code on the club's door and asks the club to open, again while it stays in view. */
function AccessCardReader() {
  const { localText } = useTranslation('AccessCardReader');
  const { mainClubId } = useContextSession();
  const navigation = useNavigation();
  const isFocused = useIsFocused();

  const [check, isChecking] = useAction(
    async (code: string, clubId: string) => {
      await accessCheckPost(code, clubId)[0];
      void showToast(localText.accessGranted);
    },
    (error) => (isDenial(error) ? showToast(localText.accessDenied) : showFailure(error)),
  );

  const read = (code: string) => {
    if (mainClubId && navigation.isFocused()) check(code, mainClubId);
  };

  const openSettings = () => {
    // A second press comes after the screen has begun to leave.
    if (isChecking || !navigation.isFocused()) return;
    navigation.goBack();
    openAppSettings().catch(() => {});
  };

  return (
    <PVLLoaderWrapper isLoading={isChecking || !isFocused} style={styles.reader}>
      <QRCodeCamera onBarCodeRead={read} onParamMove={openSettings} />
    </PVLLoaderWrapper>
  );
}

const styles = StyleSheet.create({
  // On a small phone the banner and the club's text scroll rather than cover the code.
  content: { flexGrow: 1 },
  surface: { padding: 24, borderRadius: 0 },
  reader: { minHeight: 400 },
});
