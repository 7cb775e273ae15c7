import { mapAnswer } from '@/app/http/mapAnswer';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useContextSession } from '@/app/session/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { BodyValues } from '@/stores/nutrition/nutritionDietApi';
import { useStoreNutrition } from '@/stores/nutrition/StoreNutritionProvider';
import { LoadState } from '@/ui/pvl/progress/LoadState';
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
  const {
    value: prefill,
    error,
    reload,
  } = useLoad(
    () =>
      mainClubId
        ? mapAnswer(loadKnownValues(mainClubId), (known) => prefillBody(known, Date.now()))
        : null,
    [mainClubId, dietKey],
    { retriesOffline: true },
  );
  if (!prefill) return <LoadState error={error} onRetry={reload} />;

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
