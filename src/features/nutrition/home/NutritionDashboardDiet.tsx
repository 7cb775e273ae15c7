/*
 * Builds the nutrition home for a member who has a diet, from a picture panel at the top down to a
 * list of diets to browse. The diet object comes in as a prop, and mostly its key is passed on: it
 * selects the picture, the recipes, the guide text and whether the partner card appears. Recipes,
 * session and clock are read inside the recipe widget, so waiting for them holds back that section
 * and not the page.
 */
import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useNow } from '@/app/loading/useNow';
import { useContextSession } from '@/app/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { DietKey, NutritionDiet } from '@/stores/nutrition/nutritionDietApi';
import { filterRecipesByTags } from '@/stores/nutrition/nutritionRecipeApi';
import { useNutritionRecipes } from '@/stores/nutrition/StoreNutritionProvider';
import { NVLMediumProgress } from '@/ui/nvl/progress/NVLProgress';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLImageShadow } from '@/ui/pvl/pictures/PVLImageShadow';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { NutritionCheefSolicitingDelivery } from '../partner/NutritionCheefSolicitingDelivery';
import { NutritionRecipeItem } from '../recipes/NutritionRecipeItem';
import { MealRecipeRows } from '../recipes/NutritionRecipeWidget';
import { formatDailyCalories } from '../rules/dailyCalories';
import { getDietsMap } from '../rules/dietCatalogue';
import { pickRecipeOfTheDay } from '../rules/recipeOfTheDay';
import { NutritionCurrentDietWidget } from '../shared/NutritionCurrentDietWidget';
import { NutritionDietsWidget } from './NutritionDietsWidget';

/**
 * Returns a fragment, so the parent's content gap falls between these sections directly, and a
 * section that renders null leaves no empty space behind. The partner card is tied to the single
 * key dietWeightLoss.
 */
export function NutritionDashboardDiet({ diet }: { diet: NutritionDiet }) {
  const { dietKey } = diet;
  return (
    <>
      <NutritionCurrentDietPanel diet={diet} />
      <MealRecipeRows dietKey={dietKey} />
      <NutritionRecipeTodayWidget dietKey={dietKey} />
      {dietKey === 'dietWeightLoss' ? (
        <NutritionCheefSolicitingDelivery style={styles.card} />
      ) : null}
      <NutritionDietGuide dietKey={dietKey} style={styles.card} />
      <NutritionDietsWidget />
    </>
  );
}

/**
 * Shows one recipe out of those tagged with the member's diet.
 */
function NutritionRecipeTodayWidget({ dietKey }: { dietKey: DietKey }) {
  const { localText } = useTranslation('NutritionRecipeTodayWidget');
  const { mainClubId } = useContextSession();
  const { value: recipes, error } = useNutritionRecipes();
  const now = useNow(60_000);
  // The error counts only while there is no list: loading shows progress, a failed first read
  // shows nothing, and a list that is already there stays visible even if an error comes with it.
  if (!recipes) return error ? null : <NVLMediumProgress />;

  // Filtering comes before picking, so the choice is made only among recipes of this diet. A
  // missing club id is replaced by an empty string.
  const recipe = pickRecipeOfTheDay(
    filterRecipesByTags(recipes, { dietTags: dietKey }),
    mainClubId ?? '',
    now,
  );
  // With no pick the title goes too, so no heading stands above nothing.
  if (!recipe) return null;
  return (
    <View style={styles.column}>
      <PVLLabel tag="h5">{localText.title}</PVLLabel>
      <NutritionRecipeItem item={recipe} pictureAspectRatio={1.5} />
    </View>
  );
}

/**
 * Shared by two styles that must move together: the picture's content ends 40 + 4 = 44 above the
 * picture's bottom edge, and the card below is pulled up by 40, which leaves 4 between text and
 * card.
 */
const cardOverlap = 40;

function NutritionCurrentDietPanel({ diet }: { diet: NutritionDiet }) {
  const { localText } = useTranslation('NutritionCurrentDietPanel');
  // Leaving this undefined for weight loss removes the calorie block and also switches the picture
  // to the shorter list of shadow opacities.
  const calories = diet.dietKey === 'dietWeightLoss' ? undefined : formatDailyCalories(diet);
  return (
    <View>
      <PVLImageShadow
        imageSource={getDietsMap().get(diet.dietKey)?.picture}
        opacities={calories ? [0.3, 0.1, 0.6, 0.8] : [0.6, 0, 0]}
        style={styles.picture}
        containerStyle={styles.content}
      >
        {calories ? (
          <View accessible>
            <PVLLabel tag="s1" themeShade="sb">
              {localText.dailyCalories}
            </PVLLabel>
            <View style={styles.goal}>
              <PVLLabel tag="h1" themeShade="sb" headingLevel={null} maxFontSizeMultiplier={1.3}>
                {calories}
              </PVLLabel>
              <PVLLabel tag="s1" themeShade="sb">
                {localText.calorieUnit}
              </PVLLabel>
            </View>
          </View>
        ) : null}
      </PVLImageShadow>
      <NutritionCurrentDietWidget displayEdit hideDailyCalories style={styles.panelCard} />
    </View>
  );
}

type NutritionDietGuideProps = { dietKey: DietKey; style?: StyleProp<ViewStyle> };

function NutritionDietGuide({ dietKey, style }: NutritionDietGuideProps) {
  const { localText } = useTranslation('NutritionDietGuide');
  const navigation = useNavigation();
  // Stops before the intro lookup and the link to the detail screen, both of which need a known
  // diet. The hooks stand above this return because React needs them to run in the same order on
  // every render.
  if (!getDietsMap().has(dietKey)) return null;
  return (
    <PVLViewSurface themeShadeBorder="b1" style={[styles.guideCard, style]}>
      <PVLLabel tag="h5" textAlign="center">
        {localText.title}
      </PVLLabel>
      <PVLLabel tag="b3" odd="t2" textAlign="center" empty>
        {localText.intros[dietKey]}
      </PVLLabel>
      <PVLButton
        size="l"
        title={localText.buttonLabel}
        onPress={() => navigation.navigate('NutritionDietDetailScreen', { dietKey })}
      />
    </PVLViewSurface>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 16 },
  column: { gap: 12, paddingHorizontal: 16 },
  picture: { height: 320, flexGrow: 0 },
  content: { justifyContent: 'flex-end', paddingHorizontal: 16, paddingBottom: cardOverlap + 4 },
  goal: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  panelCard: { marginHorizontal: 16, marginTop: -cardOverlap },
  guideCard: { borderRadius: 24, padding: 16, gap: 16 },
});
