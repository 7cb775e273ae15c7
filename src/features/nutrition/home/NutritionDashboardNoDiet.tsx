import { useTranslation } from '@/localization/LocalizationProvider';
import { NutritionRecipeWidget } from '../recipes/NutritionRecipeWidget';
import { RecipesLoadFailure } from '../recipes/RecipesLoadFailure';
import { getDietKeys } from '../rules/dietCatalogue';
import { NutritionDietSoliciting } from './NutritionDietSoliciting';
import { NutritionDietsWidget } from './NutritionDietsWidget';
import { NutritionPresentation } from './NutritionPresentation';

export function NutritionDashboardNoDiet() {
  const { localText } = useTranslation('NutritionCommon');
  return (
    <>
      <NutritionDietSoliciting />
      <NutritionPresentation />
      <NutritionDietsWidget />
      <RecipesLoadFailure />
      {getDietKeys().map((dietKey) => (
        <NutritionRecipeWidget key={dietKey} dietKey={dietKey} title={localText[dietKey]} />
      ))}
    </>
  );
}
