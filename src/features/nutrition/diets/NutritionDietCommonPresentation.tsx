/*
 * Builds the page body for the diets without a presentation of their own: an introduction, a
 * button to further reading, the daily calories with their nutrient chart, the split over meals
 * and a checklist. The dietKey handed to the top component goes down unchanged, and the sections
 * use it to look up their own texts, catalogue shares or the stored diet, so no data passes
 * between siblings. Only the calorie section depends on the stored diet; the meal split and the
 * chart read the catalogue.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { formatLocalNumber, formatNumberPercent } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import type { DietKey } from '@/stores/nutrition/nutritionDietApi';
import { useNutritionDiet } from '@/stores/nutrition/StoreNutritionProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLPieChart } from '@/ui/pvl/charts/PVLPieChart';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useIsTextLarge } from '@/ui/shared/text/useTextGrowth';
import { computeDailyCalories, computeDailyCaloriesDiet } from '../rules/dailyCalories';
import { getDietsMap } from '../rules/dietCatalogue';
import { NutritionPagination } from '../shared/NutritionPagination';
import { CheckList, Section } from '../shared/pageBlocks';

/**
 * The sections typed with it take nothing but the key and get the rest through hooks or the
 * catalogue.
 */
type BlockProps = { dietKey: DietKey };

/** The page of every diet but weight loss. */
export const NutritionDietCommonPresentation = ({ dietKey }: BlockProps) => (
  <>
    <NutritionDietCommonGoal dietKey={dietKey} />
    <NutritionDietCommonMoreInfo dietKey={dietKey} />
    <NutritionDietCommonDailyCaloriesGoal dietKey={dietKey} />
    <NutritionDietCommonDailyCaloriesDistribution dietKey={dietKey} />
    <NutritionDietCommonBulletDetail dietKey={dietKey} />
  </>
);

/**
 * The title is common to the diets, while the intro is looked up under the diet's key. A new
 * DietKey therefore needs an entry in these texts first: without one, reading intro from undefined
 * would throw and the page would not render.
 */
function NutritionDietCommonGoal({ dietKey }: BlockProps) {
  const { localText } = useTranslation('NutritionDietCommonGoal');
  return (
    <Section title={localText.title}>
      <PVLLabel tag="b3" textAlign="center">
        {localText[dietKey].intro}
      </PVLLabel>
    </Section>
  );
}

function NutritionDietCommonMoreInfo({ dietKey }: BlockProps) {
  const { localText } = useTranslation('NutritionDietCommonMoreInfo');
  const names = useTranslation('NutritionCommon').localText;
  const { displayInfo } = useContextModal();
  // The contents are put together on the press, not on render. A section's content may be one
  // string or a list, and wrapping it in an array before flattening gives a list in both cases.
  // The paragraphs 'a', ' ' and 'b' join with two line breaks on either side of the space, and the
  // replacement turns that stretch into three breaks, where plain neighbours have two. The blank
  // paragraph must be exactly one space: an empty string would not match and would leave four
  // breaks.
  const [open] = useAction(() =>
    displayInfo({
      surTitle: localText.modalTitle,
      title: names[dietKey],
      contents: localText.sections[dietKey].map(({ title, content }) => ({
        title,
        content: joinParagraphs([content].flat()),
      })),
    }),
  );
  return <PVLButton size="l" title={localText.title} onPress={() => open()} />;
}

/** A blank paragraph widens the gap between its neighbours by one line. */
const joinParagraphs = (paragraphs: string[]): string =>
  paragraphs.join('\n\n').replaceAll('\n\n \n\n', '\n\n\n');

/**
 * Meal texts and mealShares are matched by position alone, so both must list the meals in the same
 * order. A diet without shares, or with fewer shares than there are meals, shows 0 percent in the
 * places left over.
 */
function NutritionDietCommonDailyCaloriesDistribution({ dietKey }: BlockProps) {
  const { localText } = useTranslation('NutritionDietCommonDailyCaloriesDistribution');
  // Chooses between two layouts. At normal size the meals are equal columns under a pagination
  // row; with large text they become full-width lines, since narrow columns would break the words,
  // and the pagination is left out.
  const isTextLarge = useIsTextLarge();
  const shares = getDietsMap().get(dietKey)?.mealShares;
  // With large text the style is false, which React Native ignores, so the view keeps its default
  // column direction. The mealLine style reverses the row: the share comes first in the tree, yet
  // the meal's name stands at the start of the line and the share at its end.
  return (
    <Section title={localText.title}>
      {!isTextLarge && <NutritionPagination index={0} total={localText.meals.length} />}
      <View style={!isTextLarge && styles.meals}>
        {localText.meals.map((meal, place) => (
          <View key={place} accessible style={isTextLarge ? styles.mealLine : styles.meal}>
            <PVLLabel tag="s1" themeShadeAlt="nutrition.lime" textAlign="center">
              {formatNumberPercent(shares?.[place] ?? 0)}
            </PVLLabel>
            <PVLLabel tag="c2" textAlign="center">
              {meal}
            </PVLLabel>
          </View>
        ))}
      </View>
    </Section>
  );
}

/**
 * The bullets are picked by diet, so a new DietKey needs its own list in these texts too.
 */
function NutritionDietCommonBulletDetail({ dietKey }: BlockProps) {
  const { localText } = useTranslation('NutritionDietCommonBulletDetail');
  return (
    <Section title={localText.title}>
      <CheckList texts={localText.bullets[dietKey]} />
    </Section>
  );
}

/** The member's own need in the diet that they follow; in any other, the averages. */
function NutritionDietCommonDailyCaloriesGoal({ dietKey }: { dietKey: DietKey }) {
  const { localText } = useTranslation('NutritionDietCommonDailyCaloriesGoal');
  const navigation = useNavigation();
  const { value: diet } = useNutritionDiet();
  // Without a stored diet the left side is undefined, which equals no DietKey, so the page goes on
  // to the averages.
  const ownNeed = diet?.dietKey === dietKey ? computeDailyCaloriesDiet(diet) : undefined;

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

  // The dashed box and the unit beside it stand where the member's own figure would be. A press
  // opens the form with this page's dietKey, not with the key of the diet being followed.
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

/**
 * This order is also the order of the chart's data. The const assertion keeps the literal types,
 * so the compiler can check each key against the texts and the shares.
 */
const nutrients = ['protein', 'fat', 'carbohydrate'] as const;

/**
 * A diet that is absent from the catalogue, or has no nutrientShares, gets no chart. The
 * translation hook stays above that early return because React needs the same hooks in the same
 * order on every render.
 */
export function NutritionDietCommonDailyCaloriesChart({ dietKey }: { dietKey: DietKey }) {
  const { localText } = useTranslation('NutritionDietCommonDailyCaloriesChart');
  const shares = getDietsMap().get(dietKey)?.nutrientShares;
  if (!shares) return null;
  return (
    <PVLPieChart
      height={84}
      data={nutrients.map((key) => ({ label: localText[key], value: shares[key] }))}
      style={styles.chart}
    />
  );
}

/**
 * Read on render, when the whole module has been evaluated, so it may stand below the components
 * that use it.
 */
const styles = StyleSheet.create({
  meals: { flexDirection: 'row', gap: 4 },
  meal: { flex: 1 },
  mealLine: { flexDirection: 'row-reverse', alignItems: 'center', justifyContent: 'space-between' },
  need: { alignItems: 'center' },
  me: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  box: { borderWidth: 1, borderStyle: 'dashed', paddingVertical: 12, paddingHorizontal: 32 },
  averages: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 40 },
  chart: { alignSelf: 'center', width: '100%', maxWidth: 300 },
});
