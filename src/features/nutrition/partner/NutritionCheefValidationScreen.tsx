import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useStoreNutrition } from '@/stores/nutrition/StoreNutritionProvider';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { openURL } from '@/ui/shared/links/openURL';
import { NutritionDietProcessing } from '../forms/NutritionDietProcessing';

const waitInMs = 4000;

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
  const { value: diagnostic } = useLoad(
    () => (isDue ? getStoreNutritionCheefDiagnostic() : null),
    [isDue],
    { retriesOffline: true },
  );
  useEffect(() => {
    if (!diagnostic) return;
    openURL(diagnostic.cheefDiagnosticUrl);
    navigation.goBack();
  }, [diagnostic, navigation]);

  return (
    <PVLScreen>
      <NutritionDietProcessing />
    </PVLScreen>
  );
}
