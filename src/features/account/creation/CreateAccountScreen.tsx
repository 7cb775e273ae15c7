import { StackActions } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isServerError } from '@/app/http/QueryManager';
import { isTemporaryFailure } from '@/app/http/retry';
import type { ScreenProps } from '@/app/navigation/routes';
import { getFailureText } from '@/features/account/form/getFailureText';
import { useTranslation } from '@/localization/LocalizationProvider';
import { UXWendrel, type UXWendrelHandle } from '@/ui/pvl/forms/UXWendrel';
import { UXScreenImageGradient } from '@/ui/pvl/screens/UXScreenImageGradient';
import { formColumn } from '@/ui/shared/layout/formColumn';
import { showToast } from '@/ui/shared/toast/toast';
import picture from '../../../../assets/images/Login/createAccount.jpeg';
import type { AccountDraft, AccountForm } from './accountDraft';
import { CredentialsStep } from './CredentialsStep';
import { checkValideForm } from './checkValideForm';
import { DetailsStep } from './DetailsStep';
import { InfoDuplicatedEmail } from './InfoDuplicatedEmail';
import { PersonStep } from './PersonStep';

type CreateAccountScreenProps = Pick<ScreenProps<'CreateAccountScreen'>, 'navigation'> & {
  draft: AccountDraft;
};

export function CreateAccountScreen({ navigation, draft }: CreateAccountScreenProps) {
  const { localText } = useTranslation('CreateAccountScreen');
  const [form] = useState(draft.getForm);
  const [validTab, setValidTab] = useState(() => checkValideForm(form));
  const [emailMessage, setEmailMessage] = useState<string>();
  const [isDuplicate, setIsDuplicate] = useState(false);
  const [isBusy, setIsBusy] = useState(false);
  const wizard = useRef<UXWendrelHandle>(null);

  const handleFormDataChange = (part: Partial<AccountForm>) => {
    const next = checkValideForm(draft.change(part));
    if (next.some((isValid, step) => isValid !== validTab[step])) setValidTab(next);
  };

  const goOnFrom = (step: number) => () => {
    if (validTab[step]) wizard.current?.handleMoveNextBlock();
  };

  const handleSubmit = async () => {
    setIsBusy(true);
    setEmailMessage(undefined);
    try {
      await draft.submit();
    } catch (error) {
      const isEmailRefused = isServerError(error) && error.restCode === 'emailInvalid';
      if (isEmailRefused) setEmailMessage(localText.invalidEmailBadEmail);
      void showToast(isEmailRefused ? localText.invalidEmailBadEmail : getFailureText(error));
      // Without a working server nobody has looked for another account.
      if (!isTemporaryFailure(error)) setIsDuplicate(true);
      setIsBusy(false);
    }
  };

  const resetPassword = () => {
    const { email } = draft.getForm();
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
        onEndPress={handleSubmit}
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

const styles = StyleSheet.create({
  slide: { justifyContent: 'flex-end' },
  last: { gap: 24 },
});
