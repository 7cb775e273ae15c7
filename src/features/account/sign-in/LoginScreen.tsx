/*
 * Shows the sign-in form, checks it locally and then asks the server to log the member in. A press
 * on the button or on the keyboard's done key runs the same path: validation, the request through
 * useAction, and on an error a sorting between a message at the fields and a general notice. Both
 * messages are cleared before a new request starts, so a reply never adds to an old one. The
 * fields and the links to the other visitor screens are disabled while the request runs.
 */
import type { ImageSource } from 'expo-image';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { config, getBundleConfigValue } from '@/app/config/config';
import { isServerError, isServerFailure } from '@/app/http/QueryManager';
import { useAction } from '@/app/loading/useAction';
import { openRoute } from '@/app/navigation/openRoute';
import type { ScreenProps } from '@/app/navigation/routes';
import { emailValidation, tidyEmail } from '@/app/validation';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { logInUser } from '@/stores/account/memberSession';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLInputText } from '@/ui/pvl/inputs/PVLInputText';
import { UXScreenImageGradient } from '@/ui/pvl/screens/UXScreenImageGradient';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { ViewKeyboardHider } from '@/ui/shared/keyboard/ViewKeyboardHider';
import { formColumn } from '@/ui/shared/layout/formColumn';
import loginPicture from '../../../../assets/images/Login/login.jpeg';
import { EmailInput } from '../form/EmailInput';
import { FailureNotice, getFailureText } from '../form/FailureNotice';

export function LoginScreen({ route }: Pick<ScreenProps<'LoginScreen'>, 'route'>) {
  const { localText } = useTranslation('LoginScreen');
  // The route param seeds the field at mount only. A param that changes later doesn't overwrite
  // what has been typed.
  const [email, setEmail] = useState(route.params?.userEmail ?? '');
  const [password, setPassword] = useState('');
  // The text appears under the password, even when the email is at fault; the email field receives
  // just a boolean and is marked without a text of its own.
  const [fieldError, setFieldError] = useState<string>();
  const [failure, setFailure] = useState<string>();
  // A counter rather than a flag, because a second refusal in a row must change the value again
  // for the effect below to run.
  const [refusals, setRefusals] = useState(0);
  const emailInput = useRef<TextInputInstance>(null);
  const passwordInput = useRef<TextInputInstance>(null);

  // The fields are locked while the server is asked, and lose the focus.
  useEffect(() => {
    // The count is 0 at mount, so opening the screen focuses nothing. Running in an effect places
    // the focus after the render that the refusal caused.
    if (refusals > 0) passwordInput.current?.focus();
  }, [refusals]);

  // Sorts an error into one of the two messages. A refusal by the server concerns what was typed
  // and goes to the fields; anything else goes to the notice above the button.
  const showRefusal = (error: unknown) => {
    setRefusals((count) => count + 1);
    // Errors that don't come from the server yield an empty object, so both names are undefined
    // and the error ends up in the notice.
    const { restCode, handleAction } = isServerError(error) ? error : {};
    // A refusal need not come with a code.
    const isRefusal = Boolean(restCode) || handleAction === 'Logout';
    // A server failure goes to the notice even if it carries a code, since the member's entries
    // are not what went wrong.
    if (!isRefusal || isServerFailure(error)) return setFailure(getFailureText(error));
    const isPasswordMissing = restCode === 'passwordToBeCreated';
    setFieldError(isPasswordMissing ? localText.passwordToBeCreated : localText.authFailed);
  };

  // The action closes over the email and password of the current render, so it sends what the
  // fields show when it is started.
  const [logIn, isBusy] = useAction(() => logInUser(email, password), showRefusal);

  // Checks the email before the password and stops at the first fault, moving the focus to the
  // field to correct. With both fields empty, the member first hears about the email.
  const signIn = () => {
    setFailure(undefined);
    if (!emailValidation(email)) {
      setFieldError(localText.invalidEmail);
      return emailInput.current?.focus();
    }
    // Only an empty password is stopped here. One made of spaces goes to the server, which
    // decides.
    if (!password) {
      setFieldError(localText.invalidPassword);
      return passwordInput.current?.focus();
    }
    // Reached only when both checks pass, so the mark from an earlier attempt goes before the
    // server is asked.
    setFieldError(undefined);
    logIn();
  };

  // The email is tidied on each change, so validation, login and the recovery screen all receive
  // the tidied text. The password is kept exactly as typed.
  return (
    <UXScreenImageGradient imageSource={picture} styleContent={styles.content}>
      <View role="form" style={styles.form}>
        <EmailInput
          ref={emailInput}
          label={localText.labelEmail}
          themeShade="ot"
          value={email}
          onChangeText={(text) => setEmail(tidyEmail(text))}
          editable={!isBusy}
          errorMessage={Boolean(fieldError)}
          returnKeyType="next"
          onSubmitEditing={() => passwordInput.current?.focus()}
        />
        <View>
          <PVLInputText
            ref={passwordInput}
            label={localText.labelPassword}
            themeShade="ot"
            value={password}
            onChangeText={setPassword}
            editable={!isBusy}
            errorMessage={fieldError}
            secureTextEntry
            textContentType="password"
            autoCapitalize="none"
            autoCorrect={false}
            returnKeyType="done"
            onSubmitEditing={signIn}
          />
          <PVLButton
            tag="t"
            title={localText.passwordLost}
            disabled={isBusy}
            onPress={() => openRoute('PasswordRecoveryScreen', { email })}
            style={styles.passwordLost}
            buttonStyle={styles.passwordLostText}
          />
        </View>
        <FailureNotice text={failure}>
          <PVLButton tag="p" size="l" title={localText.signIn} loading={isBusy} onPress={signIn} />
        </FailureNotice>
      </View>
      <ViewKeyboardHider style={styles.newMember}>
        <ActionSeparator />
        <PVLButton
          size="l"
          title={localText.noAccount}
          disabled={isBusy}
          onPress={() => openRoute('CreateAccountScreen')}
        />
      </ViewKeyboardHider>
      <ViewKeyboardHider style={styles.version}>
        <PVLLabel tag="c1" odd="t2" textAlign="center">
          {fillString(localText.versionApp, config.appVersion)}
        </PVLLabel>
      </ViewKeyboardHider>
    </UXScreenImageGradient>
  );
}

/**
 * Evaluated once, when the module loads. It may stand below LoginScreen because the component
 * reads it while rendering, after the whole module has run. The last argument turns a string
 * address into the object form that an image source takes.
 */
const picture = getBundleConfigValue<'customImageLoginScreen', ImageSource | string>(
  'customImageLoginScreen',
  loginPicture,
  (uri) => ({ uri }),
);

/**
 * Both lines have flex 1 and share the width left by the word equally, so the word stays centred
 * whatever its length in a translation.
 */
function ActionSeparator() {
  const { localText } = useTranslation('ActionSeparator');
  return (
    <View style={styles.row}>
      <PVLSeparator themeShade="b2" style={styles.line} />
      <PVLLabel odd="t2">{localText.or}</PVLLabel>
      <PVLSeparator themeShade="b2" style={styles.line} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: {
    ...formColumn,
    paddingHorizontal: 16,
    paddingTop: 48,
    paddingBottom: 16,
  },
  form: { gap: 12 },
  passwordLost: { alignSelf: 'flex-end' },
  passwordLostText: { paddingHorizontal: 0 },
  newMember: { gap: 16, paddingTop: 16 },
  version: { paddingTop: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1, alignSelf: 'center' },
});
