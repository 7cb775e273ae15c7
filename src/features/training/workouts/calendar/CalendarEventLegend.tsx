/*
 * Explains the calendar's colours with a swatch and a text for each status in
 * workoutPlannedStatusList, in the order of that list.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import {
  workoutPlannedStatusList,
  workoutPlannedStatusMap,
} from '@/stores/reference/plannedStatuses';
import { PVLSpecialSurface } from '@/ui/pvl/surfaces/PVLSpecialSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

/**
 * The status is the key for both the look and the text, so a status added to the list needs an
 * entry in workoutPlannedStatusMap and a text of the same name.
 */
export function CalendarEventLegend() {
  const { localText } = useTranslation('CalendarEventLegend');
  return (
    <View style={styles.legend}>
      {workoutPlannedStatusList.map((status) => (
        <View key={status} style={styles.entry}>
          <PVLSpecialSurface {...workoutPlannedStatusMap[status]} style={styles.swatch} />
          <PVLLabel tag="c1" odd="t2">
            {localText[status]}
          </PVLLabel>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 8, marginTop: 8 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  swatch: { width: 20, height: 20, borderRadius: 6 },
});
