/*
 * Draws how a diet splits its daily calories between three nutrients, as a pie chart fed from the
 * diet catalogue.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { DietKey } from '@/stores/nutrition/nutritionDietApi';
import { PVLPieChart } from '@/ui/pvl/charts/PVLPieChart';
import { getDietsMap } from '../rules/dietCatalogue';

/**
 * The order is that of the chart's entries. `as const` keeps the literal names, which index both
 * the labels and the shares.
 */
const nutrients = ['protein', 'fat', 'carbohydrate'] as const;

export function NutritionDietCommonDailyCaloriesChart({ dietKey }: { dietKey: DietKey }) {
  const { localText } = useTranslation('NutritionDietCommonDailyCaloriesChart');
  const shares = getDietsMap().get(dietKey)?.nutrientShares;
  // A diet that the catalogue lacks gets no chart.
  if (!shares) return null;
  return (
    <PVLPieChart
      height={84}
      data={nutrients.map((key) => ({ label: localText[key], value: shares[key] }))}
      style={styles.chart}
    />
  );
}

const styles = StyleSheet.create({ chart: { alignSelf: 'center', width: '100%', maxWidth: 300 } });
