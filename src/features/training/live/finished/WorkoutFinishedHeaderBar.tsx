/*
 * Draws the bar with the quit button above a finished workout's report and decides where quitting
 * leads.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { WorkoutReport } from '@/stores/workout-report/workoutReport';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';

/** "Quit" leads back, and after a session of a pack on to that pack's run. */
export function WorkoutFinishedHeaderBar({
  workoutReportData,
}: {
  workoutReportData: WorkoutReport;
}) {
  const { localText } = useTranslation('WorkoutFinishedHeaderBar');
  const navigation = useNavigation();
  const { workoutPackReportId } = workoutReportData;
  const quit = () => {
    // A second press while the screen is closing finds it out of focus and is dropped; it would
    // otherwise go back one screen too many.
    if (!navigation.isFocused()) return;
    // Going back comes first, so the pack's run opens over the screen below and not on top of this
    // finished one.
    navigation.goBack();
    if (workoutPackReportId) openRoute('WorkoutPackReportDetailScreen', { workoutPackReportId });
  };
  return (
    <View style={useSafeAreaStyle(styles.bar, { keyStyle: 'paddingTop' })}>
      <PVLButton tag="t" title={localText.quit} onPress={quit} />
    </View>
  );
}

const styles = StyleSheet.create({ bar: { alignItems: 'flex-end', paddingVertical: 4 } });
