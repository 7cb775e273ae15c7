/*
 * Stands in for the line editors while no measure is chosen; it keeps no state and takes no props,
 * so the parent alone decides when it appears.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

export function ExerciseReportEditModalEmptyView() {
  const { localText } = useTranslation('ExerciseReportEditModalEmptyView');
  return (
    <View style={styles.notice}>
      <PVLIcon name="format-list-checks" size={32} odd="t2" />
      <PVLLabel odd="t2" textAlign="center">
        {localText.label}
      </PVLLabel>
    </View>
  );
}

const styles = StyleSheet.create({ notice: { alignItems: 'center', gap: 8, padding: 8 } });
