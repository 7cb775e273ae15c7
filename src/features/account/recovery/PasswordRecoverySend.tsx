import { ScrollView, StyleSheet } from 'react-native';
import { emailValidation } from '@/app/validation/emailValidation';
import { EmailInput } from '@/features/account/form/EmailInput';
import { FailureNotice } from '@/features/account/form/FailureNotice';
import { PanelIcon } from '@/features/account/form/PanelIcon';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { formColumn } from '@/ui/shared/layout/formColumn';

type PasswordRecoverySendProps = {
  querying: boolean;
  email: string;
  emailErrorLabel?: string | null;
  failure?: string | null;
  onEmailChange: (email: string) => void;
  onEmailConfirm: () => void;
};

/** Asks where to mail the recovery code. */
export function PasswordRecoverySend({
  querying,
  email,
  emailErrorLabel,
  failure,
  onEmailChange,
  onEmailConfirm,
}: PasswordRecoverySendProps) {
  const { localText } = useTranslation('PasswordRecoverySend');
  const isAddress = emailValidation(email);
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.column}>
      <PanelIcon name="lock-reset" />
      <PVLLabel tag="h4" headingLevel={1}>
        {localText.title}
      </PVLLabel>
      <PVLLabel odd="t2">{localText.emailInfo}</PVLLabel>
      <EmailInput
        label={localText.inputEmailLabel}
        placeholder={localText.inutEmailPlaceholder}
        value={email}
        onChangeText={onEmailChange}
        editable={!querying}
        errorMessage={emailErrorLabel}
        returnKeyType="done"
        onSubmitEditing={() => isAddress && !querying && onEmailConfirm()}
      />
      <FailureNotice text={failure}>
        <PVLButton
          tag="p"
          size="l"
          title={localText.sendMail}
          loading={querying}
          disabled={!isAddress}
          onPress={onEmailConfirm}
        />
      </FailureNotice>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  column: { ...formColumn, gap: 16, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
});
