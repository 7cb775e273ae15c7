/*
 * Renders the first step of the account form, an address field followed by a password field. Typed
 * values go up through onChange as partial forms, while the address is also held here so that it
 * can be judged. The next key leads from the address to the password, and from there to onDone.
 */
import { useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { emailValidation } from '@/app/validation/emailValidation';
import { EmailInput } from '@/features/account/form/EmailInput';
import { PasswordValidation } from '@/features/account/form/PasswordValidation';
import { useTranslation } from '@/localization/LocalizationProvider';
import { AccountStep } from './AccountStep';
import type { AccountStepProps } from './AccountStepProps';

type CredentialsStepProps = AccountStepProps & { emailMessage?: string };

export function CredentialsStep({ form, emailMessage, onChange, onDone }: CredentialsStepProps) {
  const { localText } = useTranslation('CreateAccountScreen');
  const [email, setEmail] = useState(form.email ?? '');
  const [isEmailLeft, setIsEmailLeft] = useState(false);
  const passwordInput = useRef<TextInputInstance>(null);
  // Nobody is corrected while still typing the address for the first time. isEmailLeft is never
  // reset, so after the first blur the verdict follows the text as it changes, and while it is
  // negative it hides emailMessage.
  const isMistyped = isEmailLeft && email !== '' && !emailValidation(email);

  return (
    <AccountStep place={0} title={localText.step1Title}>
      <EmailInput
        label={localText.labelEmail}
        themeShade="ot"
        value={email}
        onChangeText={(typed) => {
          setEmail(typed);
          onChange({ email: typed });
        }}
        onBlur={() => setIsEmailLeft(true)}
        errorMessage={isMistyped ? localText.invalidEmailBadEmail : emailMessage}
        returnKeyType="next"
        onSubmitEditing={() => passwordInput.current?.focus()}
      />
      <PasswordValidation
        ref={passwordInput}
        themeShade="ot"
        defaultValue={form.password}
        onValueChange={(password) => onChange({ password })}
        returnKeyType="next"
        onSubmitEditing={onDone}
      />
    </AccountStep>
  );
}
