import { StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { formatNumberPercent } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { DietKey } from '@/stores/nutrition/nutritionDietApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useIsTextLarge } from '@/ui/shared/text/useIsTextLarge';
import { getDietsMap } from '../rules/dietCatalogue';
import { CheckList } from '../shared/CheckList';
import { NutritionPagination } from '../shared/NutritionPagination';
import { Section } from '../shared/Section';
import { NutritionDietCommonDailyCaloriesGoal } from './NutritionDietCommonDailyCaloriesGoal';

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
  const [open] = useAction(() =>
    displayInfo({
      surTitle: localText.modalTitle,
      title: names[dietKey],
      contents: localText.sections[dietKey].map(({ title, content }) => ({
        title,
        content: [content].flat().join('\n\n'),
      })),
    }),
  );
  return <PVLButton size="l" title={localText.title} onPress={() => open()} />;
}

function NutritionDietCommonDailyCaloriesDistribution({ dietKey }: BlockProps) {
  const { localText } = useTranslation('NutritionDietCommonDailyCaloriesDistribution');
  const isTextLarge = useIsTextLarge();
  const shares = getDietsMap().get(dietKey)?.mealShares;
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

function NutritionDietCommonBulletDetail({ dietKey }: BlockProps) {
  const { localText } = useTranslation('NutritionDietCommonBulletDetail');
  return (
    <Section title={localText.title}>
      <CheckList texts={localText.bullets[dietKey]} />
    </Section>
  );
}

const styles = StyleSheet.create({
  meals: { flexDirection: 'row', gap: 4 },
  meal: { flex: 1 },
  mealLine: { flexDirection: 'row-reverse', alignItems: 'center', justifyContent: 'space-between' },
});
