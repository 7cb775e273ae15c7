/*
 * Shows the club's training template as a scrolling column. The widget for the current workout is
 * a sibling of the scroll view, so it doesn't scroll away with the entries.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { WorkoutPerformCurrentWidget } from '@/features/shared/training/WorkoutPerformCurrentWidget';
import { CustomComponentList } from '@/features/template/CustomComponentList';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { formColumn } from '@/ui/shared/layout/formColumn';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';

/** The training home as the club has laid it out. */
export function TrainingCustomScreen() {
  const { customTrainingTemplate } = useContextCustomView();
  // `NVLScreen` is told to disable its own safe area, so the column's top padding is what the hook
  // is pointed at.
  const columnStyle = useSafeAreaStyle(styles.column, { keyStyle: 'paddingTop' });
  return (
    <NVLScreen disableSafeViewArea>
      <ScrollView contentContainerStyle={columnStyle}>
        <CustomComponentList components={customTrainingTemplate.components} />
      </ScrollView>
      <WorkoutPerformCurrentWidget />
    </NVLScreen>
  );
}

/**
 * `formColumn` is spread first, so the values after it win wherever both set the same key.
 */
const styles = StyleSheet.create({
  column: { ...formColumn, gap: 24, paddingTop: 24, paddingHorizontal: 24, paddingBottom: 64 },
});
