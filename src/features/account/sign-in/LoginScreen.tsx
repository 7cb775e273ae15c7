import type { ImageSource } from 'expo-image';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { config } from '@/app/config/config';
import { getBundleConfigValue } from '@/app/config/getBundleConfigValue';
import { isServerError } from '@/app/http/QueryManager';
import { isServerFailure } from '@/app/http/retry';
import { openRoute } from '@/app/navigation/openRoute';
import type { ScreenProps } from '@/app/navigation/routes';
import { emailValidation } from '@/app/validation/emailValidation';
import { EmailInput } from '@/features/account/form/EmailInput';
import { FailureNotice } from '@/features/account/form/FailureNotice';
import { getFailureText } from '@/features/account/form/getFailureText';
import { tidyEmail } from '@/features/account/form/tidyEmail';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { logInUser } from '@/stores/session/memberSession';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLInputText } from '@/ui/pvl/inputs/PVLInputText';
import { UXScreenImageGradient } from '@/ui/pvl/screens/UXScreenImageGradient';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { ViewKeyboardHider } from '@/ui/shared/keyboard/ViewKeyboardHider';
import { formColumn } from '@/ui/shared/layout/formColumn';
import loginPicture from '../../../../assets/images/Login/login.jpeg';
import { ActionSeparator } from './ActionSeparator';

export function LoginScreen({ route }: Pick<ScreenProps<'LoginScreen'>, 'route'>) {
  const { localText } = useTranslation('LoginScreen');
  const [email, setEmail] = useState(route.params?.userEmail ?? '');
  const [password, setPassword] = useState('');
  const [fieldError, setFieldError] = useState<string>();
  const [failure, setFailure] = useState<string>();
  const [isBusy, setIsBusy] = useState(false);
  const emailInput = useRef<TextInputInstance>(null);
  const passwordInput = useRef<TextInputInstance>(null);

  // The fields are locked while the server is asked, and lose the focus.
  const wasBusy = useRef(false);
  useEffect(() => {
    if (wasBusy.current && !isBusy) passwordInput.current?.focus();
    wasBusy.current = isBusy;
  }, [isBusy]);

  const showRefusal = (error: unknown) => {
    const { restCode, handleAction } = isServerError(error) ? error : {};
    // A refusal need not come with a code.
    const isRefusal = Boolean(restCode) || handleAction === 'Logout';
    if (!isRefusal || isServerFailure(error)) return setFailure(getFailureText(error));
    const isPasswordMissing = restCode === 'passwordToBeCreated';
    setFieldError(isPasswordMissing ? localText.passwordToBeCreated : localText.authFailed);
  };

  const signIn = async () => {
    if (isBusy) return;
    setFailure(undefined);
    if (!emailValidation(email)) {
      setFieldError(localText.invalidEmail);
      return emailInput.current?.focus();
    }
    if (!password) {
      setFieldError(localText.invalidPassword);
      return passwordInput.current?.focus();
    }
    setFieldError(undefined);
    setIsBusy(true);
    try {
      await logInUser(email, password);
    } catch (error) {
      showRefusal(error);
      setIsBusy(false);
    }
  };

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

const picture = getBundleConfigValue<'customImageLoginScreen', ImageSource | string>(
  'customImageLoginScreen',
  loginPicture,
  (uri) => ({ uri }),
);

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
});
