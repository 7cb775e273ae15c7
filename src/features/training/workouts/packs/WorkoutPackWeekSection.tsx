/*
 * Supplies the header and footer around one week of a pack in a sectioned list. Both read a
 * PackSection and keep no state.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { PVLIntensityBar } from '@/ui/pvl/charts/PVLIntensityBar';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { PVLLabelCollapse } from '@/ui/pvl/text/PVLLabelCollapse';
import { EmptyWeek } from '../common/EmptyWeek';
import type { PackSection } from './packSections';

export function WorkoutPackWeekSectionHeader({ section }: { section: PackSection }) {
  const { localText } = useTranslation('WorkoutPackWeekSectionHeader');
  // The bar is always full, one segment per workout: four workouts give 4 of 4. Rests are not in
  // data, so a week of rests alone has length 0, and the minimum of 1 still draws a bar.
  const segments = Math.max(1, section.data.length);
  return (
    <View style={styles.header}>
      <PVLLabel tag="h6">{fillString(localText.weekTitle, section.index + 1)}</PVLLabel>
      <PVLLabelCollapse text={section.description} maxNumberOfLines={4} />
      <PVLIntensityBar
        value={segments}
        total={segments}
        shadeStart="training.weekGradient1"
        shadeEnd="training.weekGradient2"
      />
    </View>
  );
}

export function WorkoutPackWeekSectionFooter({ section }: { section: PackSection }) {
  const { localText } = useTranslation('WorkoutPackWeekSectionFooter');
  // isEmpty is not the same as having no data: a week made up only of rests has no workouts to
  // list, yet gets no empty notice.
  return section.isEmpty ? <EmptyWeek text={localText.emptyWeek} /> : null;
}

const styles = StyleSheet.create({
  header: { gap: 8, paddingHorizontal: 16, paddingTop: 24, paddingBottom: 8 },
});
