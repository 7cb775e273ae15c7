/*
 * Keeps a member on this screen until the address is confirmed, which is signalled by
 * setUsrValidated(true) on the session. That happens in two ways: handleCodeConfirm has the typed
 * code accepted, or EmailValidationSender asks for a mail and learns that the address is confirmed
 * already. The sender asks once without a press, so opening the screen can be enough for the
 * second way. The header and AccountModal are linked by the shared account ref.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HttpStatusCode, isServerError } from '@/app/http/QueryManager';
import { useAction } from '@/app/loading/useAction';
import { useLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { dismissKeyboard } from '@/platform/keyboard';
import { getAthleteData } from '@/stores/account/athleteApi';
import { emailValidationCreate, emailValidationUse } from '@/stores/account/sessionApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLInputOpt } from '@/ui/pvl/inputs/PVLInputOpt';
import { ModalProvider } from '@/ui/pvl/modal/ModalProvider';
import { LittleProgress } from '@/ui/pvl/progress/PVLProgress';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { formColumn } from '@/ui/shared/layout/formColumn';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';
import {
  AccountModal,
  type AccountModalHandle,
  AccountTitleBar,
  type AccountTitleBarProps,
} from '../AccountModal';
import { FailureNotice, getFailureText } from '../form/FailureNotice';
import { MailResend } from '../form/MailResend';
import { getCodeRefusal, mailCodeSize } from '../form/mailedCode';
import { PanelIcon } from '../form/PanelIcon';

/** What a member sees in place of the app until the e-mail address is confirmed. */
export function EmailValidationScreen() {
  const { localText } = useTranslation('EmailValidationScreen');
  const { setUsrValidated } = useContextSession();
  // Needed for the address only; the code can be typed and confirmed while it still loads.
  const { value: athlete } = useLoad(getAthleteData, [], { retriesOffline: true });
  const account = useRef<AccountModalHandle>(null);
  // A ref, since no output depends on the code: typing does not render the screen again, and the
  // confirm reads the latest value.
  const code = useRef('');
  const [codeError, setCodeError] = useState<string>();
  const [failure, setFailure] = useState<string>();
  // PVLScreen is told to leave its own safe area out, so the style of the scrolled column goes
  // through this hook instead.
  const column = useSafeAreaStyle(styles.column);

  const [handleCodeConfirm, isConfirming] = useAction(
    async () => {
      dismissKeyboard();
      await emailValidationUse(code.current)[0];
      // Reached only when the server took the code, since a rejection skips it and goes to the
      // handler below.
      setUsrValidated(true);
    },
    (error) => {
      const refusal = getCodeRefusal(error, localText);
      // One of the two is set and the other cleared, so a message from an earlier try cannot stay
      // beside the new one.
      setCodeError(refusal);
      setFailure(refusal ? undefined : getFailureText(error));
    },
  );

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

function EmailValidationHeader({ modalAccountRef }: AccountTitleBarProps) {
  const { localText } = useTranslation('EmailValidationHeader');
  return (
    <View style={formColumn}>
      <AccountTitleBar title={localText.title} modalAccountRef={modalAccountRef} />
    </View>
  );
}

/**
 * The status alone is not enough: a 422 with another reason must not let the member in.
 */
const isAlreadyValidated = (error: unknown): boolean =>
  isServerError(error) &&
  error.statusCode === HttpStatusCode.unprocessableEntity &&
  error.reason === 'ALREADY_VALIDATED';

/** Has the code mailed, the first time by itself. */
function EmailValidationSender() {
  const { localText } = useTranslation('EmailValidationSender');
  const { setUsrValidated } = useContextSession();

  const send = async () => {
    try {
      await emailValidationCreate()[0];
    } catch (error) {
      // Confirmed meanwhile, on another device.
      if (isAlreadyValidated(error)) setUsrValidated(true);
      // Thrown on in either case, so that MailResend does not take a refused request for a sent
      // mail.
      throw error;
    }
  };

  // Without isSentAtOnce an address confirmed elsewhere would be noticed only after a press on the
  // button.
  return <MailResend texts={localText} send={send} isSentAtOnce />;
}

const styles = StyleSheet.create({
  column: { ...formColumn, gap: 24, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
  address: { gap: 4 },
  progress: { alignSelf: 'flex-start' },
});
