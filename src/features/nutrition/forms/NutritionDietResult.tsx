/*
 * Loads the athlete and the nutrition diet together, then sums the diet up under a title that can
 * carry the first name. Until a diet is there, the load state stands in the summary's place.
 * Weight loss is presented by its phases, another diet by a chart and, where there is one, a daily
 * calorie figure.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { allOf } from '@/app/loading/pending';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { capitalize, fillString } from '@/localization/textFunctions';
import { useStoreAthlete } from '@/stores/athlete/StoreAthleteProvider';
import type { NutritionDiet } from '@/stores/nutrition/dietPhase';
import { useStoreNutrition } from '@/stores/nutrition/StoreNutritionProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { NutritionDietCommonDailyCaloriesChart } from '../diets/NutritionDietCommonDailyCaloriesChart';
import { NutritionDietPhasePresentation } from '../diets/NutritionDietPhasePresentation';
import { formatDailyCalories } from '../rules/dailyCalories';
import { NutritionCurrentDietWidget } from '../shared/NutritionCurrentDietWidget';

export function NutritionDietResult() {
  const { localText } = useTranslation('NutritionDietResult');
  const navigation = useNavigation<ScreenProps<'NutritionDietValidationScreen'>['navigation']>();
  const { getStoreAthlete } = useStoreAthlete();
  const { getStoreNutritionDiet } = useStoreNutrition();
  // Not the held value: when the reload after the change has failed, that is the former diet.
  const { value, error, reload } = useLoad(
    () => allOf(getStoreAthlete(), getStoreNutritionDiet()),
    [],
    {
      retriesOffline: true,
    },
  );
  // Without a value the empty array leaves both names undefined, so testing `diet` alone is enough
  // to choose what to show.
  const [athlete, diet] = value ?? [];

  // The button stands outside the choice between summary and load state, so the member can leave
  // even when the load has failed.
  return (
    <View style={styles.fill}>
      {diet ? (
        <Summary firstname={athlete?.firstname} diet={diet} />
      ) : (
        <LoadState error={error} onRetry={reload} />
      )}
      <PVLButton
        tag="p"
        size="l"
        title={localText.goBack}
        onPress={() => navigation.popTo('NutritionHomeScreen')}
        style={styles.button}
      />
    </View>
  );
}

/**
 * `firstname` may be missing, since the account need not hold one; `diet` must be there, which the
 * caller checks.
 */
function Summary({ firstname, diet }: { firstname?: string | null; diet: NutritionDiet }) {
  const { localText } = useTranslation('NutritionDietResult');
  // This one flag keeps the two presentations apart: when true it drops the chart and the calorie
  // figure and adds the phases.
  const hasPhases = diet.dietKey === 'dietWeightLoss';
  // An undefined result leaves out the whole calorie block, label included, rather than showing a
  // unit without a number.
  const calories = hasPhases ? undefined : formatDailyCalories(diet);
  // A text that starts with the name would open with a comma when there is none: ", your diet is
  // ready" loses the comma and space, and is then given its capital again. With a name in front,
  // the pattern does not match and nothing is cut.
  const title = capitalize(fillString(localText.title, firstname ?? '').replace(/^,\s*/, ''));
  return (
    <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
      <PVLViewSurface themeShade="s1" themeShadeBorder="nutrition.lime" style={styles.badge}>
        <PVLIcon name="check" size={48} themeShadeAlt="nutrition.lime" />
      </PVLViewSurface>
      <PVLLabel tag="h6" headingLevel={1} textAlign="center">
        {title}
      </PVLLabel>
      {hasPhases ? null : <NutritionDietCommonDailyCaloriesChart dietKey={diet.dietKey} />}
      {calories ? (
        <View>
          <PVLLabel tag="h5" odd="t2" textAlign="center">
            {localText.dailyCalories}
          </PVLLabel>
          <PVLLabel tag="h3" headingLevel={null} themeShadeAlt="nutrition.lime" textAlign="center">
            {fillString(localText.calorieUnit, calories)}
          </PVLLabel>
        </View>
      ) : null}
      <NutritionCurrentDietWidget />
      {hasPhases ? <NutritionDietPhasePresentation /> : null}
    </ScrollView>
  );
}

/**
 * The badge's radius only has to exceed half its size for the corners to close into a round shape.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingTop: 96, paddingBottom: 40, paddingHorizontal: 40, gap: 32 },
  badge: { alignSelf: 'center', padding: 12, borderWidth: 3, borderRadius: 999 },
  button: { margin: 16 },
});
