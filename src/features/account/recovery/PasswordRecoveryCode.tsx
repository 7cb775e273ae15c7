/*
 * Lets a member type the mailed code and choose a new password, and keeps neither in state of its
 * own: changes go up through onCodeChange and onPasswordChange, and the parent hands the values
 * back as props. isComplete is derived from these props on each render and gates both ways to
 * confirm, the button and the keyboard's done key. A resend goes through onEmailConfirm, whose
 * errors are worded by getEmailErrorText.
 */
import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { FailureNotice } from '@/features/account/form/FailureNotice';
import { PasswordValidation } from '@/features/account/form/PasswordValidation';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLInputOpt } from '@/ui/pvl/inputs/PVLInputOpt';
import { MailResend } from '../mailed-code/MailResend';
import { mailCodeSize } from '../mailed-code/mailCodeSize';
import { RecoveryStep } from './RecoveryStep';

type PasswordRecoveryCodeProps = {
  querying: boolean;
  email: string;
  emailCode: string;
  password: string | null;
  /**
   * Shown at the code boxes, while failure stands with the button for what concerns no single
   * field.
   */
  codeErrorLabel?: string | null;
  failure?: string | null;
  /**
   * In milliseconds, as Date.now() gives them; left out when no earlier mail is known.
   */
  lastMailTime?: number;
  /** Settles with the response of the server. */
  onEmailConfirm: () => Promise<unknown>;
  getEmailErrorText: (error: unknown) => string;
  /**
   * Gets digits only: of a typed "12a 4" just "124" arrives.
   */
  onCodeChange: (code: string) => void;
  onPasswordChange: (password: string | null) => void;
  onCodeConfirm: () => void;
};

/** Takes the mailed code and the new password. */
export function PasswordRecoveryCode({
  querying,
  email,
  emailCode,
  password,
  codeErrorLabel,
  failure,
  lastMailTime,
  onEmailConfirm,
  getEmailErrorText,
  onCodeChange,
  onPasswordChange,
  onCodeConfirm,
}: PasswordRecoveryCodeProps) {
  const { localText } = useTranslation('PasswordRecoveryCode');
  const passwordInput = useRef<TextInputInstance>(null);
  // A password of null is one that may not be sent yet, so a full code alone does not enable the
  // button. The done key has no disabled state and therefore tests this and querying itself.
  const isComplete = emailCode.length >= mailCodeSize && password !== null;
  return (
    <RecoveryStep
      icon="email-fast-outline"
      title={localText.title}
      explanation={fillString(keepQuotesClose(localText.emailSent), email)}
    >
      <MailResend
        texts={localText}
        send={onEmailConfirm}
        lastMailTime={lastMailTime}
        getErrorText={getEmailErrorText}
        loading={querying}
      />
      <PVLInputOpt
        label={localText.authCode}
        maxLength={mailCodeSize}
        defaultValue={emailCode}
        errorMessage={codeErrorLabel}
        onValueChange={(typed) => onCodeChange(typed.replace(/[^0-9]/g, ''))}
        onSubmitEditing={() => passwordInput.current?.focus()}
      />
      <PasswordValidation
        ref={passwordInput}
        label={localText.passwordLabel}
        defaultValue={password}
        onValueChange={onPasswordChange}
        returnKeyType="done"
        onSubmitEditing={() => isComplete && !querying && onCodeConfirm()}
      />
      <FailureNotice text={failure}>
        <PVLButton
          tag="p"
          size="l"
          title={localText.sendPassword}
          loading={querying}
          disabled={!isComplete}
          onPress={onCodeConfirm}
        />
      </FailureNotice>
    </RecoveryStep>
  );
}

/** A line never ends with the quotation mark that opens the address. */
const keepQuotesClose = (text: string) => text.replace(/(?<=«) | (?=»)/g, '\u00a0');
