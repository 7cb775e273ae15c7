/*
 * Adds the nutrition screens and their parameters to the app's route types by declaration merging,
 * so that navigation calls are checked. The split into two interfaces keeps the gate apart from
 * the screens in GatedRoutes.
 */
import type { DietKey } from '@/stores/nutrition/nutritionDietApi';
import type { Meal } from '@/stores/nutrition/nutritionRecipeApi';

declare module '@/app/navigation/routes' {
  interface OpenRoutes {
    NutritionGate: undefined;
  }

  interface GatedRoutes {
    NutritionHomeScreen: undefined;
    /**
     * Can be opened without parameters, unlike the detail routes below.
     */
    NutritionRecipeListScreen: { dietKey?: DietKey | null; meal?: Meal[] } | undefined;
    NutritionRecipeDetailScreen: { nutritionRecipeId: string };
    NutritionDietListScreen: undefined;
    NutritionDietPresentationScreen: { dietKey: DietKey };
    NutritionDietDetailScreen: { dietKey: DietKey };
    NutritionDietFormScreen: { dietKey: DietKey };
    NutritionCheefFormScreen: undefined;
    NutritionDietValidationScreen: undefined;
    NutritionCheefValidationScreen: undefined;
    NutritionDietCurrentScreen: undefined;
  }
}
