import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { DietKey } from '@/stores/nutrition/nutritionDietApi';

/** Titles the screen with the diet's name, and returns that name. */
export function useDietTitle(dietKey: DietKey): string {
  const navigation = useNavigation();
  const title = useTranslation('NutritionCommon').localText[dietKey];
  useLayoutEffect(() => {
    navigation.setOptions({ title });
  }, [navigation, title]);
  return title;
}
