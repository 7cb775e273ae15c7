import { StyleSheet } from 'react-native';
import { isNetworkError } from '@/app/http/QueryManager';
import { useNutritionDiet } from '@/stores/nutrition/useNutrition';
import { LoadProgress } from '@/ui/pvl/progress/LoadProgress';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { UXTolvaro } from '@/ui/pvl/screens/UXTolvaro';
import { NutritionDashboardDiet } from './NutritionDashboardDiet';
import { NutritionDashboardNoDiet } from './NutritionDashboardNoDiet';

export function NutritionHomeScreen() {
  const { value: diet, error } = useNutritionDiet();
  return (
    <PVLScreen disableSafeViewArea>
      {/* The scroll view turns the back arrow white, so it waits for the picture under it. */}
      {diet === undefined ? (
        <LoadProgress isOffline={isNetworkError(error)} />
      ) : (
        <UXTolvaro key={diet?.dietKey} contentContainerStyle={styles.content}>
          {diet ? <NutritionDashboardDiet diet={diet} /> : <NutritionDashboardNoDiet />}
        </UXTolvaro>
      )}
    </PVLScreen>
  );
}

const styles = StyleSheet.create({ content: { gap: 32, paddingBottom: 64 } });
