/*
 * Renders where a member stands in a weight-loss diet: the phase's name, its place among the
 * phases, and its dates. The numbers come from getPhaseValues. The caller supplies now, so the
 * days left move on only when it renders this again with a later time.
 */
import { StyleSheet, View } from 'react-native';
import { DateUtils } from '@/localization/DateUtils';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import type { NutritionDiet } from '@/stores/nutrition/dietPhase';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { dietPhases, getPhaseValues } from '../rules/phaseValues';
import { NutritionPagination } from './NutritionPagination';

/** The phase line of a weight-loss diet. */
export function NutritionDietPlanning({ diet, now }: { diet: NutritionDiet; now: number }) {
  const { localText } = useTranslation('NutritionDietPlanning');
  const { index, since, daysLeft } = getPhaseValues(diet, now);
  // A missing start date drops only its own part of the last line; the days left depend on the
  // next phase's date and can still appear.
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

const styles = StyleSheet.create({ column: { gap: 8 } });
