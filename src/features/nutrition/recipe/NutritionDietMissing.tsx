/*
 * Draws a card that leads from a recipe to the detail screen of a diet it is tagged for, and draws
 * nothing for a member who has a diet.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { DietKey } from '@/stores/nutrition/nutritionDietApi';
import { useNutritionDiet } from '@/stores/nutrition/useNutrition';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLCard } from '@/ui/pvl/pictures/PVLCard';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { getDietsMap } from '../rules/dietCatalogue';

/** Invites a member without a diet to the recipe's own. */
export function NutritionDietMissing({ dietTags }: { dietTags: readonly DietKey[] }) {
  const { localText } = useTranslation('NutritionDietMissing');
  const names = useTranslation('NutritionCommon').localText;
  const navigation = useNavigation();
  // Null is the one value that lets the card appear; undefined also fails the check below, so the
  // card stays hidden then.
  const { value: diet } = useNutritionDiet();
  // Takes the first tag that the catalogue knows: with two tags of which only the second is in the
  // map, the second is offered.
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

const styles = StyleSheet.create({ button: { alignSelf: 'center' } });
