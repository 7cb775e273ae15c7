/*
 * Registers the screens of the nutrition area as one stack and gives each its header.
 * `NutritionGate` renders it only after access has been granted, so the screens need not ask for
 * that themselves. The home is registered first, which makes it the screen that the stack starts
 * with unless its options name another.
 */
import { createStackNavigator } from '@react-navigation/stack';
import type { Routes } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { NutritionDietCurrentScreen } from './diets/NutritionDietCurrentScreen';
import { NutritionDietDetailScreen } from './diets/NutritionDietDetailScreen';
import { NutritionDietListScreen } from './diets/NutritionDietListScreen';
import { NutritionDietPresentationScreen } from './diets/NutritionDietPresentationScreen';
import { NutritionDietFormScreen } from './forms/NutritionDietFormScreen';
import { NutritionDietValidationScreen } from './forms/NutritionDietValidationScreen';
import { NutritionHomeScreen } from './home/NutritionHomeScreen';
import { NutritionCheefFormScreen } from './partner/NutritionCheefFormScreen';
import { NutritionCheefValidationScreen } from './partner/NutritionCheefValidationScreen';
import { NutritionRecipeDetailScreen } from './recipes/NutritionRecipeDetailScreen';
import { NutritionRecipeListScreen } from './recipes/NutritionRecipeListScreen';

/**
 * Created once for the module. Inside the component, each render would yield a new navigator type,
 * and React would unmount the open screens. The `Routes` type makes a misspelt screen name a
 * compile error.
 */
const Stack = createStackNavigator<Routes>();

export function NutritionNavigator() {
  const { localText } = useTranslation('NutritionNavigator');
  // `getComponent` hands over a component when its screen is rendered. A transparent header lies
  // over the content, so the home, the diet list and the recipe detail have to leave room for it
  // or let their content run beneath. The recipe detail also blanks its title but keeps the header
  // bar. Both validation screens have no header and thus no back button in it, so leaving them is
  // up to the screens. Some titles are shared: three diet screens use one text, both forms
  // another.
  return (
    <Stack.Navigator {...useStackOptions(undefined, { hasPalette: false })}>
      <Stack.Screen
        name="NutritionHomeScreen"
        getComponent={() => NutritionHomeScreen}
        options={{ title: localText.titleHome, headerTransparent: true }}
      />
      <Stack.Screen
        name="NutritionRecipeListScreen"
        getComponent={() => NutritionRecipeListScreen}
        options={{ title: localText.titleRecipeList }}
      />
      <Stack.Screen
        name="NutritionRecipeDetailScreen"
        getComponent={() => NutritionRecipeDetailScreen}
        options={{ title: '', headerTitle: () => null, headerTransparent: true }}
      />
      <Stack.Screen
        name="NutritionDietListScreen"
        getComponent={() => NutritionDietListScreen}
        options={{ title: localText.titleListDiet, headerTransparent: true }}
      />
      <Stack.Screen
        name="NutritionDietPresentationScreen"
        getComponent={() => NutritionDietPresentationScreen}
        options={{ title: localText.titleListDiet }}
      />
      <Stack.Screen
        name="NutritionDietDetailScreen"
        getComponent={() => NutritionDietDetailScreen}
        options={{ title: localText.titleListDiet }}
      />
      <Stack.Screen
        name="NutritionDietFormScreen"
        getComponent={() => NutritionDietFormScreen}
        options={{ title: localText.titleForm }}
      />
      <Stack.Screen
        name="NutritionCheefFormScreen"
        getComponent={() => NutritionCheefFormScreen}
        options={{ title: localText.titleForm }}
      />
      <Stack.Screen
        name="NutritionDietValidationScreen"
        getComponent={() => NutritionDietValidationScreen}
        options={{ headerShown: false }}
      />
      <Stack.Screen
        name="NutritionCheefValidationScreen"
        getComponent={() => NutritionCheefValidationScreen}
        options={{ headerShown: false }}
      />
      <Stack.Screen
        name="NutritionDietCurrentScreen"
        getComponent={() => NutritionDietCurrentScreen}
        options={{ title: localText.titleDietDetail }}
      />
    </Stack.Navigator>
  );
}
