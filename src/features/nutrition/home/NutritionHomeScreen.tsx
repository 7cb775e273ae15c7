/*
 * Chooses what the nutrition home shows once the member's diet has been read: the dashboard for
 * that diet, or the one that invites to pick a diet.
 */
import { StyleSheet } from 'react-native';
import { useNutritionDiet } from '@/stores/nutrition/StoreNutritionProvider';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { UXTolvaro } from '@/ui/pvl/screens/UXTolvaro';
import { NutritionDashboardDiet } from './NutritionDashboardDiet';
import { NutritionDashboardNoDiet } from './NutritionDashboardNoDiet';

export function NutritionHomeScreen() {
  const load = useNutritionDiet();
  // Undefined means not known yet, null means known to have none. The diet key is also the scroll
  // view's key, so changing diet mounts a new one that starts at the top.
  const diet = load.value;
  return (
    <PVLScreen disableSafeViewArea>
      {/* The scroll view turns the back arrow white, so it waits for the picture under it. */}
      {diet === undefined ? (
        <LoadState load={load} />
      ) : (
        <UXTolvaro isOpaque key={diet?.dietKey} contentContainerStyle={styles.content}>
          {diet ? <NutritionDashboardDiet diet={diet} /> : <NutritionDashboardNoDiet />}
        </UXTolvaro>
      )}
    </PVLScreen>
  );
}

const styles = StyleSheet.create({ content: { gap: 32, paddingBottom: 64 } });
