/*
 * Renders the three steps of the account form inside a common frame with a page indicator and a
 * title. The steps start from the form they are given and hand changes up through onChange, as
 * partial forms that the draft's change can merge. In the first two, the next key moves the focus
 * through the fields by refs and ends in onDone. The third takes no onDone and closes with the
 * sentence about the policy. Whether a step is complete is not decided here.
 */
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { getVLPolicy } from '@/app/media/webAddresses';
import { birthdateValidationRuleIso, emailValidation } from '@/app/validation';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLInputDate } from '@/ui/pvl/dates/PVLInputDate';
import { PVLInputChoiceLine } from '@/ui/pvl/inputs/PVLInputChoiceLine';
import { PVLInputText } from '@/ui/pvl/inputs/PVLInputText';
import { PVLPagination } from '@/ui/pvl/lists/PVLPagination';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { openURL } from '@/ui/shared/links/openURL';
import { TextLink } from '@/ui/shared/links/TextLink';
import { EmailInput } from '../form/EmailInput';
import { PasswordValidation } from '../form/PasswordValidation';
import type { AccountForm } from './accountDraft';

type StepFormProps = {
  form: AccountForm;
  /**
   * Gets just the field that changed, as in { phone: '06123' }. A receiver has to merge it over
   * the rest, or the other answers are lost.
   */
  onChange: (part: Partial<AccountForm>) => void;
  /** The keyboard's last key was pressed. */
  onDone: () => void;
};

/**
 * emailMessage is a complaint about the address that comes from the parent. It shows as long as
 * the local check has none of its own.
 */
type CredentialsStepProps = StepFormProps & { emailMessage?: string };

export function CredentialsStep({ form, emailMessage, onChange, onDone }: CredentialsStepProps) {
  const { localText } = useTranslation('CreateAccountScreen');
  // The form's address is read at mount alone. If form.email changes later from outside, this
  // state, and with it the field, keeps what it had.
  const [email, setEmail] = useState(form.email ?? '');
  const [isEmailLeft, setIsEmailLeft] = useState(false);
  const passwordInput = useRef<TextInputInstance>(null);
  // Three things must hold before the address is called mistyped: the field was left once, it is
  // not empty, and the check fails. An empty address is therefore never marked as wrong, although
  // it does not complete the step.
  const isMistyped = isEmailLeft && email !== '' && !emailValidation(email);

  return (
    <AccountStep place={0} title={localText.step1Title}>
      <EmailInput
        label={localText.labelEmail}
        themeShade="ot"
        value={email}
        onChangeText={(typed) => {
          // The state keeps the controlled field and the check up to date, the call keeps the form
          // up to date. Without the first, typing would not show; without the second, the form
          // would miss it.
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

/**
 * Names and phone number go up exactly as typed, without trimming or a check of their length. null
 * becomes '' for the starting text, so an unanswered field opens empty.
 */
export function PersonStep({ form, onChange, onDone }: StepFormProps) {
  const { localText } = useTranslation('CreateAccountScreen');
  // Targets of the next key: first name to last name, last name to phone. If a field is added or
  // moved, the chain of onSubmitEditing has to be changed with it.
  const lastnameInput = useRef<TextInputInstance>(null);
  const phoneInput = useRef<TextInputInstance>(null);

  return (
    <AccountStep place={1} title={localText.step2Title}>
      <PVLInputText
        placeholder={localText.labelFirstName}
        aria-label={localText.labelFirstName}
        themeShade="ot"
        defaultValue={form.firstname ?? ''}
        onChangeText={(firstname) => onChange({ firstname })}
        textContentType="givenName"
        autoCapitalize="words"
        autoCorrect={false}
        returnKeyType="next"
        onSubmitEditing={() => lastnameInput.current?.focus()}
      />
      <PVLInputText
        ref={lastnameInput}
        placeholder={localText.labelLastName}
        aria-label={localText.labelLastName}
        themeShade="ot"
        defaultValue={form.lastname ?? ''}
        onChangeText={(lastname) => onChange({ lastname })}
        textContentType="familyName"
        autoCapitalize="words"
        autoCorrect={false}
        returnKeyType="next"
        onSubmitEditing={() => phoneInput.current?.focus()}
      />
      <PVLInputText
        ref={phoneInput}
        placeholder={localText.labelPhoneNumber}
        aria-label={localText.labelPhoneNumber}
        themeShade="ot"
        defaultValue={form.phone ?? ''}
        onChangeText={(phone) => onChange({ phone })}
        keyboardType="phone-pad"
        textContentType="telephoneNumber"
        returnKeyType="next"
        onSubmitEditing={onDone}
      />
      <PVLLabel odd="t2">{localText.labelInfo}</PVLLabel>
    </AccountStep>
  );
}

/**
 * Shared by the renders of DetailsStep, since it is computed once as the module loads.
 */
const birthdateRule = birthdateValidationRuleIso();

/**
 * Both answers may stay null: checkValideForm does not look at them and reports this step as
 * complete in any case.
 */
export function DetailsStep({ form, onChange }: Omit<StepFormProps, 'onDone'>) {
  const { localText } = useTranslation('CreateAccountScreen');
  return (
    <AccountStep place={2} title={localText.step3Title}>
      <PVLLabel odd="t2">{localText.step3SubTitle}</PVLLabel>
      <PVLInputChoiceLine
        themeShade="ot"
        options={[
          { value: 'female', label: localText.labelGenderFemale },
          { value: 'male', label: localText.labelGenderMale },
        ]}
        initialValue={form.gender}
        onValueChange={(gender) => onChange({ gender })}
      />
      <PVLInputDate
        themeShade="ot"
        placeholder={localText.labelBirthDate}
        defaultValue={form.birthdate}
        initialDate={birthdateRule.defaultValue}
        minimumDate={birthdateRule.minimumDate}
        maximumDate={birthdateRule.maximumDate}
        onDateChange={(birthdate) => onChange({ birthdate })}
      />
      <PolicyAgreementLabel onPress={openURL} />
    </AccountStep>
  );
}

/**
 * The link sits inside the label, so the three parts run on as one sentence. Its colour is
 * inherited from the text around it, which leaves the underline to mark it.
 */
function PolicyAgreementLabel({ onPress }: { onPress: () => void }) {
  const { localText } = useTranslation('CreateAccountScreen');
  return (
    <PVLLabel odd="t2" textAlign="center">
      {`${localText.labelPolicyAgreement1.trimEnd()} `}
      <TextLink address={getVLPolicy()} onPress={onPress} style={styles.link}>
        {localText.labelPolicyAgreement2}
      </TextLink>
      {localText.labelPolicyAgreement3}
    </PVLLabel>
  );
}

/**
 * place counts from zero: the steps pass 0, 1 and 2.
 */
type AccountStepProps = { place: number; title: string; children: ReactNode };

/** One step of the account form. */
function AccountStep({ place, title, children }: AccountStepProps) {
  // The total of 3 is fixed here, so another step needs this number changed along with its own
  // place.
  return (
    <View role="form" style={styles.step}>
      <PVLPagination value={place} total={3} />
      <PVLLabel tag="h4" headingLevel={1}>
        {title}
      </PVLLabel>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  link: { color: 'inherit', textDecorationLine: 'underline' },
  step: { gap: 16 },
});
