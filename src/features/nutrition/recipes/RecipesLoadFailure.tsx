import { WidgetLoadState } from '@/features/shared/widgets/WidgetLoadState';
import { useNutritionRecipes } from '@/stores/nutrition/useNutrition';

/** All the recipe rows of a page come from one request, so its failure is shown once. */
export function RecipesLoadFailure() {
  const load = useNutritionRecipes();
  return load.error && !load.value ? <WidgetLoadState load={load} /> : null;
}
