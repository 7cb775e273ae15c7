/*
 * Asks for the address and reports each change through onEmailChange; the parent owns the value
 * and hands it back as email. isAddress is worked out from that prop on each render and, together
 * with querying, decides whether the done key or the button may call onEmailConfirm.
 */
import { emailValidation } from '@/app/validation/emailValidation';
import { EmailInput } from '@/features/account/form/EmailInput';
import { FailureNotice } from '@/features/account/form/FailureNotice';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { RecoveryStep } from './RecoveryStep';

type PasswordRecoverySendProps = {
  querying: boolean;
  email: string;
  /**
   * Belongs to the address field; failure is shown with the button.
   */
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
  // The done key cannot be disabled like the button, so it repeats this test, and querying keeps a
  // second Enter from asking for another mail.
  const isAddress = emailValidation(email);
  return (
    <RecoveryStep icon="lock-reset" title={localText.title} explanation={localText.emailInfo}>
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
    </RecoveryStep>
  );
}
