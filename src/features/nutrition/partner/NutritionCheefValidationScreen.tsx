import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useStoreNutrition } from '@/stores/nutrition/StoreNutritionProvider';
import { PVLLoadFailure } from '@/ui/pvl/lists/PVLLoadFailure';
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
  const {
    value: diagnostic,
    error,
    reload,
  } = useLoad((force) => (isDue ? getStoreNutritionCheefDiagnostic(force) : null), [isDue], {
    retriesOffline: true,
  });
  useEffect(() => {
    if (!diagnostic) return;
    openURL(diagnostic.cheefDiagnosticUrl);
    navigation.goBack();
  }, [diagnostic, navigation]);

  const hasFailed = error !== undefined || diagnostic === null;
  if (hasFailed) {
    return (
      <PVLScreen style={styles.failure}>
        <PVLLoadFailure onRetry={reload} onBack={navigation.goBack} />
      </PVLScreen>
    );
  }

  return (
    <PVLScreen>
      <NutritionDietProcessing />
    </PVLScreen>
  );
}

const styles = StyleSheet.create({ failure: { alignItems: 'center', justifyContent: 'center' } });
