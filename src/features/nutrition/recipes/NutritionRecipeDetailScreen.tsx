/*
 * Shows one recipe as a page under a picture, and holds some of the page's smaller blocks as well.
 * The screen finds the recipe by the route's id in the loaded recipes and gives way to the load
 * state while there is no match. It then hands the recipe's parts to the blocks: tags over the
 * picture, then the header figures, nutrients, diet offer, ingredients and steps. The diet offer
 * also reads the member's diet from the store and can navigate on to the page of the diet it
 * offers.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { DietKey } from '@/stores/nutrition/nutritionDietApi';
import type { RecipeTag } from '@/stores/nutrition/nutritionRecipeApi';
import { useNutritionDiet, useNutritionRecipes } from '@/stores/nutrition/StoreNutritionProvider';
import { PVLTagLabel } from '@/ui/pvl/badges/PVLTagLabel';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLCard } from '@/ui/pvl/pictures/PVLCard';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLSeparator, PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';
import { getDietsMap, recipeTagArray } from '../rules/dietCatalogue';
import { Section } from '../shared/pageBlocks';
import { NutritionRecipeHeader, NutritionRecipeNutritionalValues } from './NutritionRecipeHeader';
import { NutritionRecipeIngredients } from './NutritionRecipeIngredients';
import { ParallaxScroll } from './ParallaxScroll';

export function NutritionRecipeDetailScreen({ route }: ScreenProps<'NutritionRecipeDetailScreen'>) {
  // Kept whole, since LoadState takes the entire load and not just its error.
  const load = useNutritionRecipes();
  const recipes = load.value;
  // Runs before the early return, so that React meets the same hooks whether or not the recipe is
  // there.
  const contentStyle = useSafeAreaStyle(styles.content);
  const recipe = recipes?.find(({ id }) => id === route.params.nutritionRecipeId);
  // An id that isn't in a loaded list ends here too, so the code below can rely on a recipe.
  if (!recipe) return <LoadState load={load} />;

  return (
    <PVLScreen disableSafeViewArea>
      <ParallaxScroll
        imageSource={{ uri: recipe.pictureFileName }}
        HeaderComponent={<NutritionRecipeTags tags={recipe.tags} />}
        headerStyle={styles.overlay}
        contentContainerStyle={contentStyle}
      >
        <NutritionRecipeHeader {...recipe} />
        <NutritionRecipeNutritionalValues {...recipe.nutritionalValues} />
        <PVLSeparator />
        <NutritionDietMissing dietTags={recipe.dietTags} />
        <NutritionRecipeIngredients dietTags={recipe.dietTags} ingredients={recipe.ingredients} />
        <PVLSeparator />
        <NutritionRecipeInstructions instructions={recipe.instructions} />
      </ParallaxScroll>
    </PVLScreen>
  );
}

/**
 * The filter keeps the recipe's own order and drops tags outside recipeTagArray, so a tag the
 * catalogue doesn't list draws no label.
 */
function NutritionRecipeTags({ tags }: { tags: readonly RecipeTag[] }) {
  const { localText } = useTranslation('NutritionCommon');
  return (
    <View style={styles.tags}>
      {tags
        .filter((tag) => recipeTagArray.includes(tag))
        .map((tag) => (
          // They have to fit the band that the picture shrinks to.
          <PVLTagLabel key={tag} text={localText[tag]} maxFontSizeMultiplier={1} />
        ))}
    </View>
  );
}

/** Invites a member without a diet to the recipe's own. */
function NutritionDietMissing({ dietTags }: { dietTags: readonly DietKey[] }) {
  const { localText } = useTranslation('NutritionDietMissing');
  const names = useTranslation('NutritionCommon').localText;
  const navigation = useNavigation();
  // Undefined and an existing diet both hide the card; null, for a member without one, shows it if
  // the lookup below finds a diet.
  const { value: diet } = useNutritionDiet();
  // Tags missing from the catalogue become undefined and find(Boolean) skips them, so the first
  // known tag wins and its entry gives both the name key and the picture.
  const offered = dietTags.map((key) => getDietsMap().get(key)).find(Boolean);
  if (diet !== null || !offered) return null;

  const { dietKey, picture } = offered;
  return (
    <PVLCard imageSource={picture} imageHeight={180}>
      <PVLLabel tag="h6" textAlign="center">
        {names[dietKey]}
      </PVLLabel>
      <PVLLabel odd="t2" textAlign="center">
        {localText.intro[dietKey === 'dietWeightLoss' ? dietKey : 'other']}
      </PVLLabel>
      <PVLButton
        tag="p"
        title={localText.startDiet}
        onPress={() => navigation.navigate('NutritionDietDetailScreen', { dietKey })}
        style={styles.button}
      />
    </PVLCard>
  );
}

/**
 * Steps are told apart by position, so equal texts don't clash as keys; position 0 is shown as 1.
 */
function NutritionRecipeInstructions({ instructions }: { instructions: readonly string[] }) {
  const { localText } = useTranslation('NutritionRecipeInstructions');
  return (
    <Section title={localText.title}>
      <View style={styles.steps}>
        {instructions.map((text, place) => (
          <View key={place} accessible style={styles.step}>
            <PVLViewSurface style={styles.badge}>
              <PVLLabel tag="h3" headingLevel={null} maxFontSizeMultiplier={1} textAlign="center">
                {place + 1}
              </PVLLabel>
            </PVLViewSurface>
            <PVLLabel tag="b3" flex={1}>
              {text}
            </PVLLabel>
          </View>
        ))}
      </View>
    </Section>
  );
}

/**
 * In tags, wrap-reverse fills the bottom line first and adds further ones above it.
 */
const styles = StyleSheet.create({
  // The tags keep clear of the back arrow once the picture is a band.
  overlay: { justifyContent: 'flex-end', padding: 16, paddingLeft: 48 },
  content: { padding: 16, paddingBottom: 64, gap: 32 },
  tags: { flexDirection: 'row', flexWrap: 'wrap-reverse', justifyContent: 'flex-end', gap: 8 },
  button: { alignSelf: 'center' },
  steps: { gap: 24 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  badge: { minWidth: 56, padding: 8, borderRadius: 999 },
});
