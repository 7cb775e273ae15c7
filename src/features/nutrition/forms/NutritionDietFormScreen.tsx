import { mapAnswer } from '@/app/http/mapAnswer';
import { isNetworkError } from '@/app/http/QueryManager';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useContextSession } from '@/app/session/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { BodyValues } from '@/stores/nutrition/nutritionDietApi';
import { useStoreNutrition } from '@/stores/nutrition/StoreNutritionProvider';
import { LoadProgress } from '@/ui/pvl/progress/LoadProgress';
import { BodyStep } from './BodyStep';
import { getDietSteps } from './formFields';
import { NutritionWizard, type StepProps } from './NutritionWizard';
import { prefillBody } from './prefill';
import { useKnownValuesLoader } from './useKnownValuesLoader';

export function NutritionDietFormScreen({
  route,
  navigation,
}: ScreenProps<'NutritionDietFormScreen'>) {
  const { dietKey } = route.params;
  const { mainClubId } = useContextSession();
  const store = useStoreNutrition();
  const loadKnownValues = useKnownValuesLoader();
  const { value: prefill, error } = useLoad(
    () =>
      mainClubId
        ? mapAnswer(loadKnownValues(mainClubId), (known) => prefillBody(known, Date.now()))
        : null,
    [mainClubId, dietKey],
    { retriesOffline: true },
  );
  if (!prefill) return <LoadProgress isOffline={isNetworkError(error)} />;

  return (
    <NutritionWizard
      steps={getDietSteps(dietKey)}
      prefill={prefill}
      Step={DietStep}
      send={(answers) => store.createNutritionDiet({ ...(answers as BodyValues), dietKey })}
      onSent={() => navigation.replace('NutritionDietValidationScreen')}
    />
  );
}

function DietStep(props: StepProps) {
  const { localText } = useTranslation('NutritionDietFormScreen');
  return <BodyStep {...props} texts={localText} />;
}
