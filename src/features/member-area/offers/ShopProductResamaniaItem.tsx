/*
 * Renders one offer as a checkbox row, with the article's facts and, below them, notes on a preset
 * start date and debit day. It holds no selection state: the parent passes isSelected, which
 * drives the border, the round box and the accessibility state, and changes it in answer to
 * onPress.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { ShopProductResamania } from '@/stores/member-area/offerApi';
import { PVLRoundCheckBox } from '@/ui/pvl/inputs/PVLRoundCheckBox';
import { PVLPressableSurface } from '@/ui/pvl/surfaces/PVLPressableSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { formatDeviceDay } from '../common/dates';
import { ArticleFacts } from './ArticleFacts';
import { findStartDate } from './offerRules';

type ItemProps = { item: ShopProductResamania; isSelected: boolean; onPress(): void };

export function ShopProductResamaniaItem({ item, isSelected, onPress }: ItemProps) {
  const { localText } = useTranslation('ProductItem');
  const startDate = findStartDate(item.behavior);
  // A schedule in array form has no single debit day to name, so it counts as none here.
  const schedule = Array.isArray(item.repaymentSchedule) ? null : item.repaymentSchedule;
  // Missing values stay falsy and are filtered out before the join: an offer with just debitDay 5
  // gives one line, without blank ones around it.
  const notes = [
    startDate && localText.startDate + formatDeviceDay(startDate),
    schedule?.debitDay && `${localText.debitDate} ${schedule.debitDay}`,
    schedule?.debitWeekDay && `${localText.debitDate} ${schedule.debitWeekDay}`,
  ];

  return (
    <PVLPressableSurface
      role="checkbox"
      aria-checked={isSelected}
      themeShade="s1"
      themeShadeBorder={isSelected ? 'c1' : 'b1'}
      style={styles.row}
      onPress={onPress}
    >
      <View style={styles.facts}>
        <ArticleFacts item={item} />
        <PVLLabel empty tag="c1" odd="t2">
          {notes.filter(Boolean).join('\n')}
        </PVLLabel>
      </View>
      <PVLRoundCheckBox size={24} isSelected={isSelected} />
    </PVLPressableSurface>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, padding: 16, borderWidth: 1 },
  facts: { flex: 1, gap: 4 },
});
