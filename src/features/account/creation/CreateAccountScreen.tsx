/*
 * Leads through the creation of an account in three steps and submits it at the end. What is typed
 * goes into the draft, which holds the current form, while the screen itself keeps only which
 * steps are valid, the message about the email and whether to hint at an existing account. The
 * wizard reads the validity of the steps and calls the submit on the last one. A failure shows a
 * toast and, unless it is temporary, the hint with a way to recover the password.
 */
import { StackActions } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isServerError, isTemporaryFailure } from '@/app/http/QueryManager';
import { useAction } from '@/app/loading/useAction';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { UXWendrel, type UXWendrelHandle } from '@/ui/pvl/forms/UXWendrel';
import { UXScreenImageGradient } from '@/ui/pvl/screens/UXScreenImageGradient';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { formColumn } from '@/ui/shared/layout/formColumn';
import { showToast } from '@/ui/shared/toast/toast';
import picture from '../../../../assets/images/Login/createAccount.jpeg';
import { getFailureText } from '../form/FailureNotice';
import { type AccountDraft, type AccountForm, checkValideForm } from './accountDraft';
import { CredentialsStep, DetailsStep, PersonStep } from './accountSteps';

type CreateAccountScreenProps = Pick<ScreenProps<'CreateAccountScreen'>, 'navigation'> & {
  draft: AccountDraft;
};

export function CreateAccountScreen({ navigation, draft }: CreateAccountScreenProps) {
  const { localText } = useTranslation('CreateAccountScreen');
  // Read once for the first render and not updated afterwards, so the steps get their starting
  // values from it. Current values must come from the draft. `getForm` is passed without its
  // object and so can't depend on `this`.
  const [form] = useState(draft.getForm);
  const [validTab, setValidTab] = useState(() => checkValideForm(form));
  const [emailMessage, setEmailMessage] = useState<string>();
  const [isDuplicate, setIsDuplicate] = useState(false);
  const wizard = useRef<UXWendrelHandle>(null);

  const handleFormDataChange = (part: Partial<AccountForm>) => {
    const next = checkValideForm(draft.change(part));
    // Rendering again is needed only when a step changes its validity. Going from [false, false,
    // false] to [true, false, false] sets the state; a further letter that leaves the first step
    // valid does not.
    if (next.some((isValid, step) => isValid !== validTab[step])) setValidTab(next);
  };

  // Steps count from 0, as in `validTab`. The keyboard's last key moves on only from a valid step,
  // and the last step gets no such handler.
  const goOnFrom = (step: number) => () => {
    if (validTab[step]) wizard.current?.handleMoveNextBlock();
  };

  const [submit, isBusy] = useAction(
    () => {
      // Clears the message of the previous attempt, so that it can't outlast a corrected address.
      setEmailMessage(undefined);
      return draft.submit();
    },
    (error) => {
      // A refused email is marked at its field as well as in the toast, because the field is on
      // the first step and the submit happens on the last.
      const isEmailRefused = isServerError(error) && error.restCode === 'emailInvalid';
      if (isEmailRefused) setEmailMessage(localText.invalidEmailBadEmail);
      void showToast(isEmailRefused ? localText.invalidEmailBadEmail : getFailureText(error));
      // Without a working server nobody has looked for another account.
      if (!isTemporaryFailure(error)) setIsDuplicate(true);
    },
  );

  const resetPassword = () => {
    // Taken from the draft at the time of the press, since `form` still holds the values from the
    // first render.
    const { email } = draft.getForm();
    // Replacing takes this screen off the stack, so going back from the recovery doesn't return to
    // the form.
    navigation.dispatch(StackActions.replace('PasswordRecoveryScreen', { email }));
  };

  return (
    <UXScreenImageGradient
      imageSource={picture}
      keyboardBehavior="scrollToEnd"
      styleContent={formColumn}
    >
      <UXWendrel
        ref={wizard}
        validTab={validTab}
        onEndPress={submit}
        isLoading={isBusy}
        hidePagination
        showBackButtonOnFirst
        alwaysShowNavigation
        styleSlide={styles.slide}
      >
        <CredentialsStep
          form={form}
          emailMessage={emailMessage}
          onChange={handleFormDataChange}
          onDone={goOnFrom(0)}
        />
        <PersonStep form={form} onChange={handleFormDataChange} onDone={goOnFrom(1)} />
        <View style={styles.last}>
          <InfoDuplicatedEmail visible={isDuplicate} onPress={resetPassword} />
          <DetailsStep form={form} onChange={handleFormDataChange} />
        </View>
      </UXWendrel>
    </UXScreenImageGradient>
  );
}

type InfoDuplicatedEmailProps = { visible: boolean; onPress: () => void };

function InfoDuplicatedEmail({ visible, onPress }: InfoDuplicatedEmailProps) {
  const { localText } = useTranslation('InfoDuplicatedEmail');
  // Comes after the hook, which has to run on every render whether or not the card is visible.
  if (!visible) return null;
  return (
    <PVLViewSurface themeShade="si" style={styles.card}>
      <View style={styles.row}>
        <PVLIcon name="information" size={24} themeShade="si" />
        <PVLLabel tag="s1" themeShade="si" flex={1}>
          {localText.content}
        </PVLLabel>
      </View>
      <PVLButton themeShade="mi" title={localText.resetPassword} onPress={onPress} />
    </PVLViewSurface>
  );
}

const styles = StyleSheet.create({
  slide: { justifyContent: 'flex-end' },
  last: { gap: 24 },
  card: { gap: 12, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
