/*
 * Runs the form that sends a diagnostic to the partner. It first loads the member's known values
 * and current diet, which decide the steps and the prefilled answers, and only then mounts the
 * wizard. The wizard draws its steps with DiagnosticStep, gathers the answers and passes them to
 * send, and success leads on to the validation screen.
 */
import { allOf, mapAnswer } from '@/app/loading/pending';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useContextSession } from '@/app/session';
import { PhoneInput } from '@/features/shared/phone/PhoneInput';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { NutritionCheefDiagnosticBody } from '@/stores/nutrition/nutritionDietApi';
import { useStoreNutrition } from '@/stores/nutrition/StoreNutritionProvider';
import { PVLChoiceInput } from '@/ui/pvl/inputs/PVLChoiceInput';
import { PVLInputText } from '@/ui/pvl/inputs/PVLInputText';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { BodyStep, StepBlock } from '../forms/BodyStep';
import { type FormAnswers, getDiagnosticSteps, pickBodyValues } from '../forms/formFields';
import { NutritionWizard, type StepProps, useKnownValuesLoader } from '../forms/NutritionWizard';
import { prefillDiagnostic } from '../forms/prefill';
import { useDietFormChoices } from '../forms/useDietFormChoices';

export function NutritionCheefFormScreen({ navigation }: ScreenProps<'NutritionCheefFormScreen'>) {
  const { mainClubId } = useContextSession();
  const store = useStoreNutrition();
  const loadKnownValues = useKnownValuesLoader();
  // Both reads are joined, so the mapping sees known values and diet together. The result has just
  // the two props, steps and prefill, that are spread into the wizard below; renaming one here
  // breaks that link.
  const loadStart = (clubId: string) =>
    mapAnswer(allOf(loadKnownValues(clubId), store.getStoreNutritionDiet()), ([known, diet]) => ({
      steps: getDiagnosticSteps(diet),
      prefill: prefillDiagnostic(known, diet, Date.now()),
    }));
  // Without a club there is nothing to ask for, so the loader returns null. The club id is the
  // dependency, so another club loads anew.
  const load = useLoad(() => (mainClubId ? loadStart(mainClubId) : null), [mainClubId], {
    retriesOffline: true,
  });
  const start = load.value;
  // Holding back the wizard until the load is done means it has its steps and prefill from its
  // first render.
  if (!start) return <LoadState load={load} />;

  // Builds the request field by field instead of sending all answers, so others kept in the form
  // stay out of it. The club id comes from the session and not from an answer.
  const send = (answers: FormAnswers) => {
    const { musculature, skeleton, firstname, lastname, email, phone } = answers;
    const body = {
      ...pickBodyValues(answers),
      musculature,
      skeleton,
      firstname,
      lastname,
      email,
      phone,
      clubId: mainClubId,
    };
    // The cast bridges form answers, which may be absent, and the body type. The compiler will not
    // report a field missing from the list above, so a new one must be added there by hand.
    return store.createNutritionCheefDiagnostic(body as NutritionCheefDiagnosticBody);
  };
  // Replacing the route takes the sent form off the stack, so going back from the validation
  // screen reaches the screen that stood below the form.
  return (
    <NutritionWizard
      {...start}
      Step={DiagnosticStep}
      send={send}
      onSent={() => navigation.replace('NutritionCheefValidationScreen')}
    />
  );
}

/**
 * Passed to the wizard as a component and declared at module level, so its identity is stable;
 * created inside the screen, it would remount on every render and its inputs would lose focus.
 */
function DiagnosticStep({ step, form }: StepProps) {
  const { localText } = useTranslation('NutritionCheefFormScreen');
  const choices = useDietFormChoices();
  const { answers, change } = form;

  switch (step) {
    // Only 'female' selects the female options; a missing gender falls to the male ones.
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
    // The stored phone merely seeds the input, which then reports its edits through change.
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
    // Steps shared with other forms are drawn by BodyStep, worded with this screen's texts.
    default:
      return <BodyStep step={step} form={form} texts={localText} />;
  }
}
