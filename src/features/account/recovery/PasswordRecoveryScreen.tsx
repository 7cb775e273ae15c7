/*
 * Runs a password recovery in two steps on one screen: isCodeMailed chooses between asking for the
 * address and taking the code with the new password. What is typed lives in recovery and, from the
 * code step on, is also copied into draft, from which a reopened screen starts. Confirming sets
 * the password on the server, drops the draft and signs the member in. Refusals about a field go
 * to emailError or codeError, other errors to failure.
 */
import { useState } from 'react';
import { HttpStatusCode, isServerError } from '@/app/http/QueryManager';
import { useAction } from '@/app/loading/useAction';
import type { ScreenProps } from '@/app/navigation/routes';
import { tidyEmail } from '@/app/validation';
import { useTranslation } from '@/localization/LocalizationProvider';
import { dismissKeyboard } from '@/platform/keyboard';
import { logInUser } from '@/stores/account/memberSession';
import { passwordRecoveryCreate, passwordRecoveryUse } from '@/stores/account/sessionApi';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { showToast } from '@/ui/shared/toast/toast';
import { getFailureText } from '../form/FailureNotice';
import { getCodeRefusal } from '../form/mailedCode';
import { signInAfter } from '../form/signInAfter';
import type { Recovery, RecoveryDraft } from './recoveryDraft';
import { PasswordRecoveryCode, PasswordRecoverySend } from './recoverySteps';

type PasswordRecoveryScreenProps = ScreenProps<'PasswordRecoveryScreen'> & { draft: RecoveryDraft };

export function PasswordRecoveryScreen({ navigation, route, draft }: PasswordRecoveryScreenProps) {
  const { localText } = useTranslation('PasswordRecoveryScreen');
  const { email = '', code, isNavigationForced = false } = route.params ?? {};
  const [begun] = useState(() => draft.find(email));
  const [recovery, setRecovery] = useState<Recovery>(() => ({
    email: email || draft.getEmail(),
    emailCode: code ?? begun?.emailCode ?? '',
    password: begun?.password ?? null,
  }));
  const [isCodeMailed, setIsCodeMailed] = useState(isNavigationForced || begun !== undefined);
  const [emailError, setEmailError] = useState<string>();
  const [codeError, setCodeError] = useState<string>();
  const [failure, setFailure] = useState<string>();

  // Until the code step is reached the draft stays untouched; otherwise a half-typed address could
  // reopen the screen at the code step.
  const change = (part: Partial<Recovery>) => {
    const next = { ...recovery, ...part };
    setRecovery(next);
    if (isCodeMailed) draft.keep(next);
  };

  // Gives undefined for every error but a 422, and the callers then fall back on getFailureText.
  const getEmailRefusal = (error: unknown) =>
    isServerError(error) && error.statusCode === HttpStatusCode.unprocessableEntity
      ? localText.invalidEmail
      : undefined;

  // The mail is asked for from two places, each of which says by itself how it went.
  const [awaitMail, isMailing] = useAction(
    (mail: Promise<unknown>) => mail,
    () => {},
  );
  // awaitMail only follows the promise for isMailing and swallows its error. The same promise is
  // awaited here, so a failure still rejects to the caller, and noteMail is reached only after
  // success.
  const sendMail = async () => {
    const [mail] = passwordRecoveryCreate(recovery.email);
    awaitMail(mail);
    setFailure(undefined);
    await mail;
    draft.noteMail();
  };

  const handleEmailConfirm = async () => {
    try {
      await sendMail();
      setEmailError(undefined);
      setIsCodeMailed(true);
      // change has not written to the draft so far, so the address is put there now, or leaving
      // the screen at once would lose the step.
      draft.keep(recovery);
      dismissKeyboard();
    } catch (error) {
      const refusal = getEmailRefusal(error);
      setEmailError(refusal);
      if (!refusal) setFailure(getFailureText(error));
    }
  };

  const [handleCodeConfirm, isConfirming] = useAction(
    async () => {
      const { email, emailCode, password } = recovery;
      if (password === null) return;
      dismissKeyboard();
      setFailure(undefined);
      try {
        await passwordRecoveryUse(emailCode, email, password)[0];
      } catch (refusal) {
        // Just a code that is gone leads on to the sign-in; other errors, such as a lost
        // connection, are thrown on to the error handler below.
        if (getCodeRefusal(refusal, localText) !== localText.codeGone) throw refusal;
        // Perhaps an earlier try has set this very password.
        return signInAfter(refusal, email, password);
      }
      setCodeError('');
      // A used code must not come back when the screen opens again.
      draft.keep(undefined);
      // The password is set: whoever cannot be signed in with it now does so by hand.
      await logInUser(email, password).catch((error) => {
        void showToast(getFailureText(error));
        // The sign-in may end after the member has opened another screen, and goBack would then
        // close that one.
        if (navigation.isFocused()) navigation.goBack();
      });
    },
    (error) => {
      const refusal = getCodeRefusal(error, localText);
      setCodeError(refusal);
      if (!refusal) setFailure(getFailureText(error));
    },
  );
  const querying = isMailing || isConfirming;

  return (
    <PVLScreen>
      {isCodeMailed ? (
        <PasswordRecoveryCode
          querying={querying}
          email={recovery.email}
          emailCode={recovery.emailCode}
          password={recovery.password}
          codeErrorLabel={codeError}
          failure={failure}
          lastMailTime={begun?.lastMailTime}
          onEmailConfirm={sendMail}
          getEmailErrorText={(error) => getEmailRefusal(error) ?? getFailureText(error)}
          onCodeChange={(emailCode) => change({ emailCode })}
          onPasswordChange={(password) => change({ password })}
          onCodeConfirm={handleCodeConfirm}
        />
      ) : (
        <PasswordRecoverySend
          querying={querying}
          email={recovery.email}
          emailErrorLabel={emailError}
          failure={failure}
          onEmailChange={(typed) => change({ email: tidyEmail(typed) })}
          onEmailConfirm={handleEmailConfirm}
        />
      )}
    </PVLScreen>
  );
}
