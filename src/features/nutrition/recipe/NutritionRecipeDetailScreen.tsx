/*
 * Shows one recipe as a page under a picture that shrinks to a band. The route carries the
 * recipe's id, which is looked up in the loaded recipes; until a match turns up, the load state
 * takes the page's place. The recipe is then handed out in pieces: its tags go over the picture,
 * and its figures, diet offer, ingredients and instructions follow below.
 */
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/app/navigation/routes';
import { useNutritionRecipes } from '@/stores/nutrition/useNutrition';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSeparator';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';
import { NutritionDietMissing } from './NutritionDietMissing';
import { NutritionRecipeHeader } from './NutritionRecipeHeader';
import { NutritionRecipeIngredients } from './NutritionRecipeIngredients';
import { NutritionRecipeInstructions } from './NutritionRecipeInstructions';
import { NutritionRecipeNutritionalValues } from './NutritionRecipeNutritionalValues';
import { NutritionRecipeTags } from './NutritionRecipeTags';
import { ParallaxScroll } from './ParallaxScroll';

export function NutritionRecipeDetailScreen({ route }: ScreenProps<'NutritionRecipeDetailScreen'>) {
  const { value: recipes, error, reload } = useNutritionRecipes();
  // Stays above the early return, as React needs the same hooks in the same order on each render.
  const contentStyle = useSafeAreaStyle(styles.content);
  const recipe = recipes?.find(({ id }) => id === route.params.nutritionRecipeId);
  // Covers a list that isn't there yet, a failed load and a loaded list without this id, as the
  // recipe is undefined in each case.
  if (!recipe) return <LoadState error={error} onRetry={reload} />;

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

const styles = StyleSheet.create({
  // The tags keep clear of the back arrow once the picture is a band.
  overlay: { justifyContent: 'flex-end', padding: 16, paddingLeft: 48 },
  content: { padding: 16, paddingBottom: 64, gap: 32 },
});
