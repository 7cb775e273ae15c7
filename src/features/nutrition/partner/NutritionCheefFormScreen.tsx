import { mapAnswer } from '@/app/http/mapAnswer';
import { allOf } from '@/app/loading/pending';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useContextSession } from '@/app/session/session';
import type { NutritionCheefDiagnosticBody } from '@/stores/nutrition/nutritionDiagnosticApi';
import { useStoreNutrition } from '@/stores/nutrition/StoreNutritionProvider';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { type FormAnswers, getDiagnosticSteps, pickBodyValues } from '../forms/formFields';
import { NutritionWizard } from '../forms/NutritionWizard';
import { prefillDiagnostic } from '../forms/prefill';
import { useKnownValuesLoader } from '../forms/useKnownValuesLoader';
import { DiagnosticStep } from './DiagnosticStep';

export function NutritionCheefFormScreen({ navigation }: ScreenProps<'NutritionCheefFormScreen'>) {
  const { mainClubId } = useContextSession();
  const store = useStoreNutrition();
  const loadKnownValues = useKnownValuesLoader();
  const loadStart = (clubId: string) =>
    mapAnswer(allOf(loadKnownValues(clubId), store.getStoreNutritionDiet()), ([known, diet]) => ({
      steps: getDiagnosticSteps(diet),
      prefill: prefillDiagnostic(known, diet, Date.now()),
    }));
  const {
    value: start,
    error,
    reload,
  } = useLoad(() => (mainClubId ? loadStart(mainClubId) : null), [mainClubId], {
    retriesOffline: true,
  });
  if (!start) return <LoadState error={error} onRetry={reload} />;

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
    return store.createNutritionCheefDiagnostic(body as NutritionCheefDiagnosticBody);
  };
  return (
    <NutritionWizard
      {...start}
      Step={DiagnosticStep}
      send={send}
      onSent={() => navigation.replace('NutritionCheefValidationScreen')}
    />
  );
}
