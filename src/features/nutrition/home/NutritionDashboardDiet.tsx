import { StyleSheet } from 'react-native';
import type { NutritionDiet } from '@/stores/nutrition/dietPhase';
import { NutritionCheefSolicitingDelivery } from '../partner/NutritionCheefSolicitingDelivery';
import { MealRecipeRows } from '../recipes/MealRecipeRows';
import { NutritionCurrentDietPanel } from './NutritionCurrentDietPanel';
import { NutritionDietGuide } from './NutritionDietGuide';
import { NutritionDietsWidget } from './NutritionDietsWidget';
import { NutritionRecipeTodayWidget } from './NutritionRecipeTodayWidget';

export function NutritionDashboardDiet({ diet }: { diet: NutritionDiet }) {
  const { dietKey } = diet;
  return (
    <>
      <NutritionCurrentDietPanel diet={diet} />
      <MealRecipeRows dietKey={dietKey} />
      <NutritionRecipeTodayWidget dietKey={dietKey} />
      {dietKey === 'dietWeightLoss' ? (
        <NutritionCheefSolicitingDelivery style={styles.card} />
      ) : null}
      <NutritionDietGuide dietKey={dietKey} style={styles.card} />
      <NutritionDietsWidget />
    </>
  );
}

const styles = StyleSheet.create({ card: { marginHorizontal: 16 } });
