/*
 * Renders the second step of the account form, with first name, last name and phone number. The
 * fields get their starting text from the form and send what is typed to onChange, one property at
 * a time. No length is checked here, so short or empty values are passed on as well. The next key
 * walks through the fields in the order in which they stand and calls onDone after the phone
 * number.
 */
import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLInputText } from '@/ui/pvl/inputs/PVLInputText';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { AccountStep } from './AccountStep';
import type { AccountStepProps } from './AccountStepProps';

export function PersonStep({ form, onChange, onDone }: AccountStepProps) {
  const { localText } = useTranslation('CreateAccountScreen');
  // The first name needs no ref, as no other field hands the focus to it. The optional calls on
  // these two do nothing while the input is not mounted.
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
