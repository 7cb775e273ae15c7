/*
 * Renders the daily calorie section for one diet and picks between two bodies by comparing the
 * stored diet's key with the dietKey prop. On a match the section holds a single figure computed
 * from the stored diet. Otherwise it holds a dashed box that leads to the form, above a female and
 * a male average. Both bodies format their figures through the same local helper, and the nutrient
 * chart closes the section in either case.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { formatLocalNumber } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import type { DietKey } from '@/stores/nutrition/nutritionDietApi';
import { useNutritionDiet } from '@/stores/nutrition/useNutrition';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLTouchableSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { computeDailyCalories, computeDailyCaloriesDiet } from '../rules/dailyCalories';
import { Section } from '../shared/Section';
import { NutritionDietCommonDailyCaloriesChart } from './NutritionDietCommonDailyCaloriesChart';

/** The member's own need in the diet that they follow; in any other, the averages. */
export function NutritionDietCommonDailyCaloriesGoal({ dietKey }: { dietKey: DietKey }) {
  const { localText } = useTranslation('NutritionDietCommonDailyCaloriesGoal');
  const navigation = useNavigation();
  const { value: diet } = useNutritionDiet();
  // A null or undefined diet has no key to match, so it ends at undefined just like a diet with
  // another key, and the computation runs only on a matching diet.
  const ownNeed = diet?.dietKey === dietKey ? computeDailyCaloriesDiet(diet) : undefined;

  // Called as a plain function, not mounted as a component, so it reads localText straight from
  // the closure. The accessible view groups label and figure, which lets a screen reader announce
  // them as one item.
  const renderNeed = (label: string, calories: number) => (
    <View accessible style={styles.need}>
      <PVLLabel tag="c1" odd="t2">
        {label}
      </PVLLabel>
      <PVLLabel tag="h5" headingLevel={null} themeShadeAlt="nutrition.lime">
        {fillString(localText.caloriesValue, formatLocalNumber(calories))}
      </PVLLabel>
    </View>
  );

  // The test is for a truthy number, so a need of 0 would bring up the averages as well.
  return (
    <Section title={localText.title}>
      {ownNeed ? (
        renderNeed(localText.me, ownNeed)
      ) : (
        <>
          <View style={styles.me}>
            <PVLTouchableSurface
              themeShade="sc1"
              themeShadeBorder="b2"
              onPress={() => navigation.navigate('NutritionDietFormScreen', { dietKey })}
              style={styles.box}
            >
              <PVLLabel odd="t2">{localText.me}</PVLLabel>
            </PVLTouchableSurface>
            <PVLLabel tag="h5" headingLevel={null} themeShadeAlt="nutrition.lime">
              {localText.caloriesUnit}
            </PVLLabel>
          </View>
          <View style={styles.averages}>
            {renderNeed(localText.female, computeDailyCalories('female'))}
            {renderNeed(localText.male, computeDailyCalories('male'))}
          </View>
          <PVLLabel odd="t2" textAlign="center">
            {localText.indication}
          </PVLLabel>
        </>
      )}
      <NutritionDietCommonDailyCaloriesChart dietKey={dietKey} />
    </Section>
  );
}

const styles = StyleSheet.create({
  need: { alignItems: 'center' },
  me: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  box: { borderWidth: 1, borderStyle: 'dashed', paddingVertical: 12, paddingHorizontal: 32 },
  averages: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 40 },
});
