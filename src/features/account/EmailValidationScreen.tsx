/*
 * Asks for the mailed code and confirms the address with it. The typed code waits in a ref until
 * the button or the Enter key sends it; success sets the session's validated flag, and a failure
 * becomes a message at the field or above the button. The header and the account sheet share a
 * ref, so the member can also log out from here.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isAbortError } from '@/app/http/QueryManager';
import { useContextSession } from '@/app/session/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { dismissKeyboard } from '@/platform/keyboard';
import { getAthleteData } from '@/stores/athleteApi';
import { emailValidationUse } from '@/stores/emailValidationApi';
import { useLoaded } from '@/stores/useLoaded';
import { useScreenRequest } from '@/stores/useScreenRequest';
import { LittleProgress } from '@/ui/pvl/LittleProgress';
import { ModalProvider } from '@/ui/pvl/modal/ModalProvider';
import { PVLButton } from '@/ui/pvl/PVLButton';
import { PVLInputOpt } from '@/ui/pvl/PVLInputOpt';
import { PVLLabel } from '@/ui/pvl/PVLLabel';
import { PVLScreen } from '@/ui/pvl/PVLScreen';
import { formColumn } from '@/ui/shared/formColumn';
import { useSafeAreaStyle } from '@/ui/shared/useSafeAreaStyle';
import { FailureNotice } from './FailureNotice';
import { getCodeRefusal } from './getCodeRefusal';
import { getFailureText } from './getFailureText';
import { AccountModal, type AccountModalHandle } from './info/AccountModal';
import { mailCodeSize } from './mailed-code/mailCodeSize';
import { PanelIcon } from './PanelIcon';
import { EmailValidationHeader } from './validation/EmailValidationHeader';
import { EmailValidationSender } from './validation/EmailValidationSender';

/** What a member sees in place of the app until the e-mail address is confirmed. */
export function EmailValidationScreen() {
  const { localText } = useTranslation('EmailValidationScreen');
  const { setUsrValidated } = useContextSession();
  // Needed for the address alone: the code can be typed and sent while this still loads.
  const { value: athlete } = useLoaded(getAthleteData);
  const account = useRef<AccountModalHandle>(null);
  // Typing changes nothing else on the screen, so a ref spares a render for each character, and
  // the handler still reads the latest text.
  const code = useRef('');
  const request = useScreenRequest();
  // A refusal of the code goes to the field, another failure to the notice. Each failed try writes
  // both, so a message from the try before does not linger beside the new one.
  const [codeError, setCodeError] = useState<string>();
  const [failure, setFailure] = useState<string>();
  // The Enter key checks this itself, so that it sends no second request while one is running.
  const [isConfirming, setIsConfirming] = useState(false);
  // The safe area is applied to the scrolled content, since `PVLScreen` is told to leave it out.
  const column = useSafeAreaStyle(styles.column);

  const handleCodeConfirm = async () => {
    setIsConfirming(true);
    dismissKeyboard();
    try {
      await request(emailValidationUse(code.current));
      // `isConfirming` stays true here: the button remains busy until the session's change
      // replaces this screen.
      setUsrValidated(true);
    } catch (error) {
      // An aborted request says nothing about the code, so no message appears.
      if (isAbortError(error)) return;
      const refusal = getCodeRefusal(error, localText);
      setCodeError(refusal);
      setFailure(refusal ? undefined : getFailureText(error));
      setIsConfirming(false);
    }
  };

  // `AccountModal` needs a `ModalProvider`, and this screen brings its own because it stands in
  // place of the app.
  return (
    <ModalProvider>
      <PVLScreen disableSafeViewArea>
        <EmailValidationHeader modalAccountRef={account} />
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={column}>
          <PanelIcon name="email-fast-outline" />
          <View style={styles.address}>
            <PVLLabel odd="t2">{localText.emailInfo}</PVLLabel>
            {athlete ? (
              <PVLLabel odd="t2">{athlete.email}</PVLLabel>
            ) : (
              <LittleProgress style={styles.progress} />
            )}
          </View>
          <PVLInputOpt
            maxLength={mailCodeSize}
            errorMessage={codeError}
            onValueChange={(typed) => {
              code.current = typed;
            }}
            onSubmitEditing={() => !isConfirming && handleCodeConfirm()}
          />
          <EmailValidationSender />
          <FailureNotice text={failure}>
            <PVLButton
              tag="p"
              size="l"
              title={localText.confirm}
              loading={isConfirming}
              onPress={handleCodeConfirm}
            />
          </FailureNotice>
        </ScrollView>
        <AccountModal ref={account} />
      </PVLScreen>
    </ModalProvider>
  );
}

/**
 * `formColumn` is spread first, so the values after it win where both set the same one.
 */
const styles = StyleSheet.create({
  column: { ...formColumn, gap: 24, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
  address: { gap: 4 },
  progress: { alignSelf: 'flex-start' },
});
