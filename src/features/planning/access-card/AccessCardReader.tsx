/*
 * A text read by the camera goes to the server together with the main club's id, and a toast tells
 * whether the door was granted, denied or could not be asked. The wrapper counts as loading during
 * a check and while the screen is out of focus. The settings button leaves this screen before it
 * opens the app settings.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { HttpStatusCode, isServerError } from '@/app/http/QueryManager';
import { useAction } from '@/app/loading/useAction';
import { useContextSession } from '@/app/session/session';
import { QRCodeCamera } from '@/features/shared/QRCodeCamera';
import { useTranslation } from '@/localization/LocalizationProvider';
import { openAppSettings } from '@/platform/appSettings';
import { accessCheckPost } from '@/stores/access/accessCardApi';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLLoaderWrapper';
import { showToast } from '@/ui/shared/toast/toast';

/**
 * Only HTTP 409 is read as a refusal. A 500, or a failure that is no server error, gets the
 * general error text.
 */
const isDenial = (error: unknown) =>
  isServerError(error) && error.statusCode === HttpStatusCode.conflict;

/** Reads the code on the club's door and asks the club to open, again while it stays in view. */
export function AccessCardReader() {
  const { localText } = useTranslation('AccessCardReader');
  const { mainClubId } = useContextSession();
  const navigation = useNavigation();
  const isFocused = useIsFocused();

  const [check, isChecking] = useAction(
    async (code: string, clubId: string) => {
      await accessCheckPost(code, clubId)[0];
      void showToast(localText.accessGranted);
    },
    (error) => showToast(isDenial(error) ? localText.accessDenied : localText.error),
  );

  const read = (code: string) => {
    // navigation.isFocused() gives the state at the moment of the read, while isFocused above is
    // as old as the last render.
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

const styles = StyleSheet.create({ reader: { minHeight: 400 } });
