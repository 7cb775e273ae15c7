/*
 * Lays out a fixed column of training widgets in a scroll view, with two things placed outside of
 * it: a masked strip over the top edge and the widget of the current workout. Because these are
 * siblings of the scroll view, they do not move with its content. The screen holds no state and
 * passes no data to the widgets.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { ScanQrCodeButton, WorkoutReportListButton } from '@/features/shared/tiles/featureTiles';
import { WorkoutPerformStartEmptyButtonLabel } from '@/features/shared/tiles/WorkoutPerformStartEmptyButtonLabel';
import { ExerciseWidget } from '@/features/shared/training/ExerciseWidget';
import { WorkoutPackWidget } from '@/features/shared/training/WorkoutPackWidget';
import { WorkoutPerformCurrentWidget } from '@/features/shared/training/WorkoutPerformCurrentWidget';
import { WorkoutReportNextPlannedWidget } from '@/features/shared/training/WorkoutReportNextPlannedWidget';
import { WorkoutWidget } from '@/features/shared/training/WorkoutWidget';
import { WidgetLine } from '@/features/template/WidgetLine';
import { NVLRoundMasked } from '@/ui/nvl/masks/NVLRoundMasked';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { formColumn } from '@/ui/shared/layout/formColumn';

/**
 * Shared by the column's side padding and the mask, so that the mask's edges line up with the
 * widgets; change both together.
 */
const margin = 24;

/** The training home of a club that has no layout of its own. */
export function TrainingTemplateScreen() {
  // The mask comes after the scroll view because later siblings are drawn on top.
  return (
    <NVLScreen>
      <ScrollView contentContainerStyle={styles.column}>
        <WorkoutPackWidget />
        <WorkoutReportNextPlannedWidget />
        <WorkoutPerformStartEmptyButtonLabel />
        <WorkoutWidget />
        <WidgetLine>
          <ScanQrCodeButton />
          <WorkoutReportListButton />
        </WidgetLine>
        <ExerciseWidget />
      </ScrollView>
      <View style={styles.topEdge}>
        <NVLRoundMasked padding={[margin, margin]} style={formColumn} />
      </View>
      <WorkoutPerformCurrentWidget />
    </NVLScreen>
  );
}

/**
 * `pointerEvents: 'none'` lets touches through the strip, which would otherwise block scrolling
 * and presses beneath it.
 */
const styles = StyleSheet.create({
  column: { ...formColumn, gap: 24, paddingHorizontal: margin, paddingBottom: 64 },
  topEdge: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
