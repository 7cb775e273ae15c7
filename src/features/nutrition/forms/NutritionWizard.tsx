/*
 * Runs a form of several steps: it holds the answers, checks them and sends them at the end. Each
 * step gets the same `form` object, reads the answers from it and hands changes back. A change
 * renders the wizard again, which gives `UXWendrel` a fresh list of valid steps; its end press
 * starts the send.
 */
import { useNavigation } from '@react-navigation/native';
import { type ComponentType, useRef, useState } from 'react';
import { allOf, type Pending, promiseOf, type ReadPair } from '@/app/loading/pending';
import { useAction } from '@/app/loading/useAction';
import { showFailure } from '@/features/shared/showFailure';
import { useStoreAthlete } from '@/stores/account/StoreAthleteProvider';
import { clientBiometricGetLastWeight, formReportGet } from '@/stores/assessments/assessmentApi';
import { UXWendrel, type UXWendrelHandle } from '@/ui/pvl/forms/UXWendrel';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { formColumn } from '@/ui/shared/layout/formColumn';
import { checkValideForm, type FormAnswers, type FormStep } from './formFields';
import type { KnownValues } from './prefill';

/** What a wizard hands to each of its steps. */
export type WizardForm = {
  answers: FormAnswers;
  /**
   * Takes only the fields that change; the others keep their answers.
   */
  change(changes: FormAnswers): void;
  onWheelMoving(isMoving: boolean): void;
  moveOn(): void;
};

export type StepProps = { step: FormStep; form: WizardForm };

type NutritionWizardProps = {
  steps: readonly FormStep[];
  prefill: FormAnswers;
  Step: ComponentType<StepProps>;
  /** Called once every step is valid. After a failure the member can confirm again. */
  send(answers: FormAnswers): Pending<unknown>;
  /** Not called when the member has left meanwhile. */
  onSent(): void;
};

export function NutritionWizard({ steps, prefill, Step, send, onSent }: NutritionWizardProps) {
  const navigation = useNavigation();
  const wizard = useRef<UXWendrelHandle>(null);
  // `prefill` counts on the first render only, so a later one does not overwrite what the member
  // has entered.
  const [answers, setAnswers] = useState(prefill);
  const [isWheelMoving, setIsWheelMoving] = useState(false);
  const [submit, isSending] = useAction(async () => {
    // A send that fails throws here, so `onSent` is not reached and the answers stay in state for
    // another try.
    await promiseOf(send(answers));
    // `onSent` may replace the current route, which would disturb a member who has moved to
    // another screen.
    if (navigation.isFocused()) onSent();
  }, showFailure);

  const form: WizardForm = {
    answers,
    // Merging into the latest state lets two changes made before a render both survive, such as `{
    // age: 30 }` and then `{ height: 180 }`.
    change: (changes) => setAnswers((before) => ({ ...before, ...changes })),
    onWheelMoving: setIsWheelMoving,
    moveOn: () => wizard.current?.handleMoveNextBlock(),
  };
  return (
    <PVLScreen>
      <UXWendrel
        ref={wizard}
        validTab={checkValideForm(answers, steps)}
        isLoading={isSending || isWheelMoving}
        onEndPress={submit}
        style={formColumn}
      >
        {steps.map((step) => (
          <Step key={step} step={step} form={form} />
        ))}
      </UXWendrel>
    </PVLScreen>
  );
}

/** Returns the function that reads the account, the assessment and the last weighing in a club. */
export function useKnownValuesLoader() {
  const { getStoreAthlete } = useStoreAthlete();
  // The order of the reads must match the `KnownValues` tuple, which the prefill functions take
  // apart by position.
  return (clubId: string): ReadPair<KnownValues> =>
    allOf(getStoreAthlete(), formReportGet(clubId), clientBiometricGetLastWeight(clubId));
}
