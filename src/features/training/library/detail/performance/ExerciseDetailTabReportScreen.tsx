/*
 * Shows the history of an exercise's sets with their chart on top. Pressing a set starts the
 * context's edit action, and the loader covers the list while that runs.
 */
import { StyleSheet } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLLoaderWrapper';
import { useContextExerciseDetail } from '../ExerciseDetailProvider';
import { ExerciseReportChart } from './ExerciseReportChart';
import { ExerciseReportHistory } from './ExerciseReportHistory';

export function ExerciseDetailTabReportScreen() {
  const { exerciseReportData, editExerciseReport } = useContextExerciseDetail();
  const [edit, isEditing] = useAction(editExerciseReport);
  // The chart goes in as the list's header, not beside it, so that it scrolls away with the sets.
  return (
    <PVLLoaderWrapper isLoading={isEditing} style={styles.fill}>
      <ExerciseReportHistory
        exerciseReportData={exerciseReportData}
        onSetPress={edit}
        ListHeaderComponent={<ExerciseReportChart exerciseReportData={exerciseReportData} />}
      />
    </PVLLoaderWrapper>
  );
}

/**
 * Bounds the list's height to the space on the screen, without which it couldn't scroll.
 */
const styles = StyleSheet.create({ fill: { flex: 1 } });
