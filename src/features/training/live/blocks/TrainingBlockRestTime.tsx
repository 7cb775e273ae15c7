/*
 * Shows a block's `exerciseRecoveryTime` as a label that can be pressed, and passes the press on
 * with the block's id. No new time is kept here, so the label changes only when `blockData` does.
 */
import { StyleSheet } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import type { WorkoutReportBlock } from '@/stores/workout-report/workoutReport';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { TrainingRestTime } from '../../shared/series/TrainingRestTime';
import { useTrainingBlocks } from './TrainingBlocksContext';

/** The rest between a block's exercises or loops. A press changes it. */
export function TrainingBlockRestTime({ blockData }: { blockData: WorkoutReportBlock }) {
  const { editBlockRestTime } = useTrainingBlocks();
  const [edit] = useAction(() => editBlockRestTime({ blockId: blockData.id }));
  return (
    <Touchable onPress={() => edit()} style={styles.label}>
      <TrainingRestTime displayIfNull duration={blockData.exerciseRecoveryTime} />
    </Touchable>
  );
}

/**
 * The minimum height keeps a single line of text large enough to hit with a finger.
 */
const styles = StyleSheet.create({
  label: { alignSelf: 'center', justifyContent: 'center', minHeight: 44, paddingHorizontal: 16 },
});
