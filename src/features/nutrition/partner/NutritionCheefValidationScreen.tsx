import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { mapAnswer } from '@/app/loading/pending';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import type { NutritionCheefDiagnostic } from '@/stores/nutrition/nutritionDietApi';
import { useStoreNutrition } from '@/stores/nutrition/StoreNutritionProvider';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { openURL } from '@/ui/shared/links/openURL';
import { NutritionDietProcessing } from '../forms/NutritionDietProcessing';

const waitInMs = 4000;

/** The form has just been sent, so a club that knows of none is as good as a failure. */
function requireDiagnostic(diagnostic: NutritionCheefDiagnostic | null): NutritionCheefDiagnostic {
  if (!diagnostic) throw new Error('The diagnostic is missing');
  return diagnostic;
}

/** Waits a moment, then opens the partner's page and gives way to the screen below. */
export function NutritionCheefValidationScreen({
  navigation,
}: ScreenProps<'NutritionCheefValidationScreen'>) {
  const { getStoreNutritionCheefDiagnostic } = useStoreNutrition();
  const isFocused = useIsFocused();
  const [hasWaited, setHasWaited] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasWaited(true), waitInMs);
    return () => clearTimeout(timer);
  }, []);

  // A screen that was left stays mounted while it slides away.
  const isDue = hasWaited && isFocused;
  const load = useLoad(
    (force) =>
      isDue ? mapAnswer(getStoreNutritionCheefDiagnostic(force), requireDiagnostic) : null,
    [isDue],
    { retriesOffline: true },
  );
  const diagnostic = load.value;
  useEffect(() => {
    if (!diagnostic) return;
    openURL(diagnostic.cheefDiagnosticUrl);
    navigation.goBack();
  }, [diagnostic, navigation]);

  return (
    <PVLScreen>
      {load.error === undefined ? (
        <NutritionDietProcessing />
      ) : (
        <LoadState load={load} wayOut={{ onPress: navigation.goBack }} />
      )}
    </PVLScreen>
  );
}
