/*
 * Shows the catalogue's diets as a row of cards that scrolls sideways, under a header whose link
 * opens the full list. The cards follow the order of the catalogue array, and the diet key
 * identifies each one to React.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { sidewaysRow } from '@/ui/shared/touch/sidewaysRow';
import { NutritionDietItem } from '../diets/NutritionDietItem';
import { getDietsArray } from '../rules/dietCatalogue';
import { RowHeader } from '../shared/pageBlocks';

export function NutritionDietsWidget() {
  const { localText } = useTranslation('NutritionDietsWidget');
  const navigation = useNavigation();
  return (
    <View>
      <RowHeader
        title={localText.title}
        link={localText.seeAll}
        onPress={() => navigation.navigate('NutritionDietListScreen')}
      />
      <PVLLabel odd="t2" style={styles.intro}>
        {localText.intro}
      </PVLLabel>
      <ScrollView {...sidewaysRow} contentContainerStyle={styles.cards}>
        {getDietsArray().map(({ dietKey, picture }) => (
          <NutritionDietItem
            key={dietKey}
            dietKey={dietKey}
            picture={picture}
            style={styles.card}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The side padding belongs to the scrolled content, so cards can slide to the screen's edge. A
 * fixed width of 232 plus the gap of 16 starts a new card every 248.
 */
const styles = StyleSheet.create({
  intro: { marginLeft: 16, marginRight: 100, marginBottom: 16 },
  cards: { gap: 16, paddingHorizontal: 16 },
  card: { width: 232 },
});
