import { useSlotValue } from '@/stores/slot/useSlotValue';
import { useStoreNutrition } from './StoreNutritionProvider';

export function useNutritionRecipes() {
  return useSlotValue(useStoreNutrition().slots.recipes);
}

/** Its value is undefined until it is loaded, and null for a member without a diet. */
export function useNutritionDiet() {
  return useSlotValue(useStoreNutrition().slots.diet);
}

/** Its value is undefined until it is loaded, and null for a member without a diagnostic. */
export function useNutritionDiagnostic() {
  return useSlotValue(useStoreNutrition().slots.diagnostic);
}
