/*
 * Renders the last step of the account form: gender, birth date and the sentence about the policy.
 * The two inputs start from the given form and report through onChange, one field at a time.
 * Neither field is checked here before it is reported.
 */
import { birthdateValidationRuleIso } from '@/app/validation/birthdateValidationRule';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLInputDate } from '@/ui/pvl/dates/PVLInputDate';
import { PVLInputChoiceLine } from '@/ui/pvl/inputs/PVLInputChoiceLine';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { openURL } from '@/ui/shared/links/openURL';
import { AccountStep } from './AccountStep';
import type { AccountStepProps } from './AccountStepProps';
import { PolicyAgreementLabel } from './PolicyAgreementLabel';

/**
 * Worked out once, when the module loads, so renders share the same default date and limits.
 */
const birthdateRule = birthdateValidationRuleIso();

/**
 * There is no onDone, because no input of this step passes on the press of a last key.
 */
export function DetailsStep({ form, onChange }: Omit<AccountStepProps, 'onDone'>) {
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
