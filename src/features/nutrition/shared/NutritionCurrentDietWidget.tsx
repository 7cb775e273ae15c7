/*
 * Shows the member's current diet as a card, in one of two forms. Weight loss gets its phase line
 * from getPhaseValues; other diets get their start date and, if wanted and computable, the daily
 * calories. The card's body is built once, then wrapped in a touchable that leads to
 * NutritionDietCurrentScreen or in a plain view. A single now serves both the time since the start
 * and the days left.
 */
import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useNow } from '@/app/loading/useNow';
import { DateUtils } from '@/localization/DateUtils';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import type { NutritionDiet } from '@/stores/nutrition/nutritionDietApi';
import { useNutritionDiet } from '@/stores/nutrition/StoreNutritionProvider';
import { NVLLittleProgress } from '@/ui/nvl/progress/NVLProgress';
import { PVLSeparator, PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { formatDailyCalories } from '../rules/dailyCalories';
import { dietPhases, getPhaseValues } from '../rules/phaseValues';
import { NutritionPagination } from './NutritionPagination';

type NutritionCurrentDietWidgetProps = {
  /** Makes the card open the diet's settings. */
  displayEdit?: boolean;
  /**
   * Makes no difference for a weight-loss diet, which shows no calories anyway.
   */
  hideDailyCalories?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function NutritionCurrentDietWidget({
  displayEdit = false,
  hideDailyCalories = false,
  style,
}: NutritionCurrentDietWidgetProps) {
  const { localText } = useTranslation('NutritionCurrentDietWidget');
  const names = useTranslation('NutritionCommon').localText;
  const navigation = useNavigation();
  const { value: diet } = useNutritionDiet();
  const now = useNow(60_000);
  // While undefined the diet has not arrived, whereas null means that there is none, so the two
  // checks cannot be merged.
  if (diet === undefined) return <NVLLittleProgress />;
  if (!diet) return null;

  const { dietKey, createdAt } = diet;
  const hasPhases = dietKey === 'dietWeightLoss';
  // Also undefined without a known gender, and then the separator is left out together with the
  // line.
  const calories = hasPhases || hideDailyCalories ? undefined : formatDailyCalories(diet);
  // Without a creation date this is falsy, which drops the whole date line.
  const startDate = createdAt && DateUtils.format(createdAt, 'LL');
  const content = (
    <PVLViewSurface themeShadeBorder="b1" style={styles.card}>
      <View style={styles.header}>
        <View style={styles.titles}>
          <PVLLabel tag="o1" odd="t2">
            {localText.title}
          </PVLLabel>
          <PVLLabel tag="h5">{names[dietKey]}</PVLLabel>
        </View>
        {displayEdit ? <PVLIcon name="pencil-circle" size={32} /> : null}
      </View>
      {hasPhases ? <NutritionDietPlanning diet={diet} now={now} /> : null}
      {!hasPhases && createdAt && startDate ? (
        <PVLLabel tag="c1" odd="t2">
          {/* The server's clock may be ahead of the device's. */}
          {fillString(localText.dateDiet, [
            startDate,
            DateUtils.getTimeAgo(createdAt, Math.max(now, DateUtils.date(createdAt).valueOf())),
          ])}
        </PVLLabel>
      ) : null}
      {calories ? (
        <>
          <PVLSeparator />
          <PVLLabel tag="s1" textAlign="center">
            <PVLLabel tag="o1" odd="t2">
              {localText.dailyCalories}
            </PVLLabel>
            {fillString(localText.calorieUnit, calories)}
          </PVLLabel>
        </>
      ) : null}
    </PVLViewSurface>
  );
  // The caller's style goes to the outermost element in both forms, so the card is laid out alike
  // with and without editing.
  if (!displayEdit) return <View style={style}>{content}</View>;
  return (
    <Touchable
      activeOpacity={0.8}
      onPress={() => navigation.navigate('NutritionDietCurrentScreen')}
      style={style}
    >
      {content}
    </Touchable>
  );
}

/** The phase line of a weight-loss diet. */
function NutritionDietPlanning({ diet, now }: { diet: NutritionDiet; now: number }) {
  const { localText } = useTranslation('NutritionDietPlanning');
  // With the next phase 36 hours ahead daysLeft is 2. A phase that has run out gives 0, which is
  // still shown; that is why the line below compares with undefined and does not test for truth.
  const { index, since, daysLeft } = getPhaseValues(diet, now);
  const sinceDate = since && DateUtils.format(since, 'LL');
  return (
    <View style={styles.column}>
      <PVLLabel tag="c1" odd="t2">
        {localText[diet.currentPhase]}
      </PVLLabel>
      <NutritionPagination index={index} total={dietPhases.length} fillBefore />
      <PVLLabel tag="c1" odd="t2" empty>
        {sinceDate ? fillString(localText.yourPhaseTime, sinceDate) : null}
        {daysLeft === undefined ? null : fillPluralRules(localText.yourPhaseDuration, daysLeft)}
      </PVLLabel>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 8 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  titles: { flex: 1 },
  column: { gap: 8 },
});
