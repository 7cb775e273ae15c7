/*
 * Picks one of two training pages by whether the club's template has any entries. That single test
 * drives both the page and the navigation header, so the two change together when the custom view
 * does. Both pages place the current workout's widget after the scroll view, outside the scrolling
 * content.
 */
import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/app/navigation/routes';
import { ScanQrCodeButton, WorkoutReportListButton } from '@/features/shared/tiles/featureTiles';
import { WorkoutPerformStartEmptyButtonLabel } from '@/features/shared/tiles/WorkoutPerformStartEmptyButtonLabel';
import { ExerciseWidget } from '@/features/shared/training/ExerciseWidget';
import { WorkoutPackWidget } from '@/features/shared/training/WorkoutPackWidget';
import { WorkoutPerformCurrentWidget } from '@/features/shared/training/WorkoutPerformCurrentWidget';
import { WorkoutReportNextPlannedWidget } from '@/features/shared/training/WorkoutReportNextPlannedWidget';
import { WorkoutWidget } from '@/features/shared/training/WorkoutWidget';
import { CustomComponentList } from '@/features/template/CustomComponentList';
import { WidgetLine } from '@/features/template/WidgetLine';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import { NVLRoundMasked } from '@/ui/nvl/masks/NVLRoundMasked';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { formColumn } from '@/ui/shared/layout/formColumn';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';

/** The club's own training page, which has no header, or else the fixed one. */
export function TrainingHomeScreen({ navigation }: ScreenProps<'WorkoutHomeScreen'>) {
  // The entries are counted, not checked: a template whose only entry is an unknown name still
  // selects the club's page, where that entry renders nothing.
  const hasClubPage = useContextCustomView().customTrainingTemplate.components.length > 0;
  // A layout effect runs before the browser paints, so the header needn't show for a moment above
  // the club's page. It runs again when `hasClubPage` changes while the screen stays mounted.
  useLayoutEffect(
    () => navigation.setOptions({ headerShown: !hasClubPage }),
    [navigation, hasClubPage],
  );
  return hasClubPage ? <TrainingCustomScreen /> : <TrainingTemplateScreen />;
}

/** The training home as the club has laid it out. */
function TrainingCustomScreen() {
  const { customTrainingTemplate } = useContextCustomView();
  // The padding is adjusted on the scrolled content, not on the scroll view, so entries can move
  // through the top area as the page scrolls.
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
 * Shared by the fixed column's side padding and the mask's padding, so that a change keeps the two
 * in step.
 */
const margin = 24;

/** The training home of a club that has no layout of its own. */
function TrainingTemplateScreen() {
  // The mask's strip comes after the scroll view so that it is drawn over the content. The two
  // tiles in `WidgetLine` must stay separate children, since that component renders nothing unless
  // its children form an array.
  return (
    <NVLScreen>
      <ScrollView contentContainerStyle={styles.fixedColumn}>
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
 * `topEdge` is taken out of the flow, so it doesn't push the column down, and it ignores touches,
 * which therefore reach the widgets beneath it. In both columns `formColumn` comes first, so the
 * paddings listed after it take precedence.
 */
const styles = StyleSheet.create({
  column: { ...formColumn, gap: 24, paddingTop: 24, paddingHorizontal: 24, paddingBottom: 64 },
  fixedColumn: { ...formColumn, gap: 24, paddingHorizontal: margin, paddingBottom: 64 },
  topEdge: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
