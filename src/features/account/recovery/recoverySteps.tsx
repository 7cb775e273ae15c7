/*
 * Draws the two steps of a password recovery, the form for the address and the form for code and
 * password, both inside the same RecoveryStep frame. Neither keeps what is typed in state of its
 * own: values come in as props and changes go out through callbacks. In each form one condition
 * computed from the props opens the button and the done key alike. keepQuotesClose and
 * RecoveryStep are constants placed below their users, which works because they are read at
 * rendering, after the module has loaded.
 */
import { type ComponentProps, type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, type TextInputInstance } from 'react-native';
import { emailValidation } from '@/app/validation';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLInputOpt } from '@/ui/pvl/inputs/PVLInputOpt';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { formColumn } from '@/ui/shared/layout/formColumn';
import { EmailInput } from '../form/EmailInput';
import { FailureNotice } from '../form/FailureNotice';
import { MailResend } from '../form/MailResend';
import { mailCodeSize } from '../form/mailedCode';
import { PanelIcon } from '../form/PanelIcon';
import { PasswordValidation } from '../form/PasswordValidation';

type PasswordRecoverySendProps = {
  querying: boolean;
  email: string;
  /**
   * A refusal of the address itself, as when the server answers 422; other errors arrive as
   * failure.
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
  // The button is disabled without an address, but the keyboard can still submit, so the same
  // condition stands in onSubmitEditing with querying added.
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

type PasswordRecoveryCodeProps = {
  querying: boolean;
  email: string;
  emailCode: string;
  /**
   * null stands for a password that may not be sent, however much is typed.
   */
  password: string | null;
  codeErrorLabel?: string | null;
  failure?: string | null;
  /**
   * Comes from the draft by way of the screen, since the time must outlast a closed screen.
   */
  lastMailTime?: number;
  /** Settles with the response of the server. */
  onEmailConfirm: () => Promise<unknown>;
  /**
   * Used for a resend only: its errors do not reach codeErrorLabel or failure.
   */
  getEmailErrorText: (error: unknown) => string;
  /**
   * Non-digits are removed before the call, so "12-34" is reported as "1234".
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
  // Lets Enter in the code boxes move the focus on to the password.
  const passwordInput = useRef<TextInputInstance>(null);
  // With a mailCodeSize of 6, "12345" is one digit short and keeps the button disabled even when
  // the password is good.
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

type RecoveryStepProps = {
  /**
   * Taken from the props of PanelIcon, so a name it does not know fails the type check.
   */
  icon: ComponentProps<typeof PanelIcon>['name'];
  title: string;
  explanation: string;
  children: ReactNode;
};

/**
 * Without keyboardShouldPersistTaps a tap on the button while typing would be spent on closing the
 * keyboard.
 */
const RecoveryStep = ({ icon, title, explanation, children }: RecoveryStepProps) => (
  <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.column}>
    <PanelIcon name={icon} />
    <PVLLabel tag="h4" headingLevel={1}>
      {title}
    </PVLLabel>
    <PVLLabel odd="t2">{explanation}</PVLLabel>
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  column: { ...formColumn, gap: 16, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
});
