/*
 * Shows one tag for a diet: current when its key matches the stored diet, otherwise new or
 * available.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import type { DietKey } from '@/stores/nutrition/nutritionDietApi';
import { useNutritionDiet } from '@/stores/nutrition/useNutrition';
import { PVLLabelOverlay } from '@/ui/pvl/text/PVLLabelOverlay';

export function NutritionDietItemLabel({ dietKey }: { dietKey: DietKey }) {
  const { localText } = useTranslation('NutritionDietItemLabel');
  const { value: diet } = useNutritionDiet();
  // Weight loss is never new, and no diet is while the stored one is undefined.
  const isNew = diet !== undefined && dietKey !== 'dietWeightLoss';
  const offer = isNew ? localText.stateNew : localText.stateAvailable;
  return (
    <PVLLabelOverlay
      numberOfLines={null}
      text={diet?.dietKey === dietKey ? localText.stateCurrent : offer}
    />
  );
}
