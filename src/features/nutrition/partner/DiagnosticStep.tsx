/*
 * Renders one step of the partner's diagnostic form, chosen by the step's name. Inputs write their
 * answer straight into the shared form through change, and read it back from answers. Steps that
 * are not specific to the diagnostic go to BodyStep.
 */
import { PhoneInput } from '@/features/shared/phone/PhoneInput';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLChoiceInput } from '@/ui/pvl/inputs/PVLChoiceInput';
import { PVLInputText } from '@/ui/pvl/inputs/PVLInputText';
import { BodyStep } from '../forms/BodyStep';
import type { StepProps } from '../forms/NutritionWizard';
import { StepBlock } from '../forms/StepBlock';
import { useDietFormChoices } from '../forms/useDietFormChoices';

export function DiagnosticStep({ step, form }: StepProps) {
  const { localText } = useTranslation('NutritionCheefFormScreen');
  const choices = useDietFormChoices();
  const { answers, change } = form;

  switch (step) {
    // The options depend on the gender answered earlier. Anything but 'female', an absent answer
    // included, gives the male choices.
    case 'musculature':
      return (
        <StepBlock title={localText.labelMusculature}>
          <PVLChoiceInput
            options={
              answers.gender === 'female'
                ? choices.musculatureFemaleChoices
                : choices.musculatureMaleChoices
            }
            onValueChange={(musculature) => change({ musculature })}
          />
        </StepBlock>
      );
    case 'skeleton':
      return (
        <StepBlock title={localText.labelSkeleton}>
          <PVLChoiceInput
            options={choices.skeletonChoices}
            onValueChange={(skeleton) => change({ skeleton })}
          />
        </StepBlock>
      );
    // The empty string stands in for an answer not given yet, because a text input handed
    // undefined as its value is no longer controlled by the form.
    case 'names':
      return (
        <StepBlock title={localText.labelNames}>
          <PVLInputText
            label={localText.labelFirstname}
            value={answers.firstname ?? ''}
            onChangeText={(firstname) => change({ firstname })}
          />
          <PVLInputText
            label={localText.labelLastname}
            value={answers.lastname ?? ''}
            onChangeText={(lastname) => change({ lastname })}
          />
        </StepBlock>
      );
    // Capitals and corrections by the keyboard are turned off, since they would alter an address
    // while it is typed.
    case 'email':
      return (
        <StepBlock title={localText.labelEmail} note={localText.indicationEmail}>
          <PVLInputText
            label={localText.labelInputEmail}
            value={answers.email ?? ''}
            onChangeText={(email) => change({ email })}
            keyboardType="email-address"
            autoCapitalize="none"
            autoCorrect={false}
            autoComplete="off"
          />
        </StepBlock>
      );
    // Unlike the text inputs, this one gets the answer as a starting value only; later changes
    // flow out through onChangeText.
    case 'phone':
      return (
        <StepBlock title={localText.labelPhone} note={localText.indicationPhone}>
          <PhoneInput
            label={localText.labelInputPhone}
            defaultValue={answers.phone}
            onChangeText={(phone) => change({ phone })}
          />
        </StepBlock>
      );
    // A step name without a case above lands here, so a new diagnostic step needs its own case
    // unless BodyStep handles it. The texts passed on are those of this form.
    default:
      return <BodyStep step={step} form={form} texts={localText} />;
  }
}
