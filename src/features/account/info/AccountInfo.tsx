/*
 * Loads the athlete and shows the name and email above a button that logs out. The load and the
 * logout are independent, so the button can be pressed while the load is still running or after it
 * has failed. The load's value and error decide between the account lines, the progress and the
 * offline notice.
 */
import { StyleSheet, View } from 'react-native';
import { isNetworkError } from '@/app/http/QueryManager';
import { useAction } from '@/app/loading/useAction';
import { useLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { getAthleteData } from '@/stores/athlete/athleteApi';
import { logOutUser } from '@/stores/session/memberSession';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { LittleProgress } from '@/ui/pvl/progress/LittleProgress';
import { OfflineNotice } from '@/ui/pvl/progress/OfflineNotice';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { DialogScrollView } from '@/ui/shared/modal/DialogScrollView';

/** Who is signed in, and the way back to the sign-in. */
export function AccountInfo() {
  const { localText } = useTranslation('AccountInfo');
  // Without a value or an error the progress shows. An error ends it, but only a network error
  // brings a notice; after another error the block stays empty.
  const { value: athlete, error } = useLoad(getAthleteData, [], { retriesOffline: true });
  // The arrow function drops the press event, which would otherwise reach logOutUser as an
  // argument.
  const [logOut, isLoggingOut] = useAction(() => logOutUser());

  return (
    <DialogScrollView contentContainerStyle={styles.column}>
      <PVLIcon name="exit-to-app" size={56} />
      <PVLLabel tag="h5" textAlign="center">
        {localText.title}
      </PVLLabel>
      <View style={styles.account}>
        {athlete ? (
          <>
            <AccountLine
              icon="account-box"
              text={fillString(localText.athleteName, [athlete.firstname, athlete.lastname])}
            />
            <AccountLine icon="email-box" text={athlete.email} />
          </>
        ) : null}
        {athlete || error ? null : <LittleProgress />}
        <OfflineNotice show={isNetworkError(error)} />
      </View>
      <PVLButton
        tag="p"
        size="l"
        themeShade="md"
        title={localText.logOut}
        loading={isLoggingOut}
        onPress={logOut}
        style={styles.button}
      />
    </DialogScrollView>
  );
}

/**
 * One icon and text row, shared by the name and the email so that both line up.
 */
const AccountLine = ({ icon, text }: { icon: string; text: string }) => (
  <View style={styles.line}>
    <PVLIcon name={icon} odd="t2" />
    <PVLLabel tag="b1" style={styles.text}>
      {text}
    </PVLLabel>
  </View>
);

/**
 * The account block keeps a height of at least 56, so the button below moves less when the lines
 * replace the progress.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 16, padding: 24 },
  account: { justifyContent: 'center', gap: 8, minHeight: 56, maxWidth: '100%' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // An address is one long word, which would otherwise keep its length.
  text: { minWidth: 0 },
  button: { alignSelf: 'stretch', marginTop: 8 },
});
