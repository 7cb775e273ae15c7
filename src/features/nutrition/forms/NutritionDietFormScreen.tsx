/*
 * Asks the body questions for the diet named in the route and creates that diet from the answers.
 * What is known of the member in the main club is loaded first and becomes the starting answers.
 * Once the diet is sent, the validation screen takes this screen's place in the stack, so going
 * back does not return to the form.
 */
import { mapAnswer } from '@/app/loading/pending';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useContextSession } from '@/app/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { BodyValues } from '@/stores/nutrition/nutritionDietApi';
import { useStoreNutrition } from '@/stores/nutrition/StoreNutritionProvider';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { BodyStep } from './BodyStep';
import { getDietSteps } from './formFields';
import { NutritionWizard, type StepProps, useKnownValuesLoader } from './NutritionWizard';
import { prefillBody } from './prefill';

export function NutritionDietFormScreen({
  route,
  navigation,
}: ScreenProps<'NutritionDietFormScreen'>) {
  const { dietKey } = route.params;
  const { mainClubId } = useContextSession();
  const store = useStoreNutrition();
  const loadKnownValues = useKnownValuesLoader();
  const load = useLoad(
    () =>
      mainClubId
        ? mapAnswer(loadKnownValues(mainClubId), (known) => prefillBody(known, Date.now()))
        : null,
    [mainClubId, dietKey],
    { retriesOffline: true },
  );
  const prefill = load.value;
  // The wizard copies `prefill` into its state on mount and ignores later values, so it must not
  // be mounted before they are there.
  if (!prefill) return <LoadState load={load} />;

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

/**
 * Declared at module level to keep one identity: a component created during the screen's render
 * would be a new type each time and would remount every step.
 */
function DietStep(props: StepProps) {
  const { localText } = useTranslation('NutritionDietFormScreen');
  return <BodyStep {...props} texts={localText} />;
}
