/*
 * Fills the screen or a block's list with an invitation to add something when there is nothing to
 * show yet. Both views choose their texts by `kind`, so the editor and the live workout share one
 * layout and differ only in words and operations. Each hands its texts and its own add action to
 * `Invitation`, which takes the quit operation from the context itself.
 */
import { StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { WorkoutReportBlock } from '@/stores/training/workoutReportApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';
import { useTrainingBlocks } from './TrainingBlocksContext';

/** In place of the tabs, while there is no block. */
export function TrainingEmpty() {
  const { kind, addBlock } = useTrainingBlocks();
  // The key is built from `kind`: 'Editor' reads `WorkoutEditorEmpty` and 'Perform' reads
  // `WorkoutPerformEmpty`. A further kind needs texts under the matching names, here and in
  // `TrainingEmptyBlock`.
  const { localText } = useTranslation(`Workout${kind}Empty`);
  const [add] = useAction(addBlock);
  return (
    <View style={useSafeAreaStyle([styles.column, styles.screen], { keyStyle: 'paddingTop' })}>
      <Invitation {...localText} action={localText.addBlock} onAction={add} />
    </View>
  );
}

/** In place of a block's footer, while it has no exercise. */
export function TrainingEmptyBlock({ blockData }: { blockData: WorkoutReportBlock }) {
  // `addExercise` returns nothing to wait for, so it is called directly, while `addBlock` returns
  // a promise and goes through `useAction`.
  const { kind, addExercise } = useTrainingBlocks();
  const { localText } = useTranslation(`Workout${kind}EmptyBlock`);
  return (
    <View style={[styles.column, styles.inList]}>
      <Invitation
        {...localText}
        action={localText.addExercise}
        onAction={() => addExercise({ blockId: blockData.id })}
      />
    </View>
  );
}

type InvitationProps = {
  title?: string;
  info: string;
  action: string;
  quit: string;
  onAction(): void;
};

function Invitation({ title, info, action, quit, onAction }: InvitationProps) {
  const [leave] = useAction(useTrainingBlocks().quit);
  return (
    <>
      <View style={styles.texts}>
        <PVLIcon name="dumbbell" size={56} odd="t2" />
        <PVLLabel empty tag="h6" headingLevel={1} textAlign="center">
          {title}
        </PVLLabel>
        <PVLLabel odd="t2" textAlign="center">
          {info}
        </PVLLabel>
      </View>
      <PVLButton tag="p" iconL="plus-circle-outline" title={action} onPress={() => onAction()} />
      <PVLButton tag="t" title={quit} onPress={() => leave()} />
    </>
  );
}

const styles = StyleSheet.create({
  column: { gap: 8, padding: 32 },
  screen: { flex: 1, justifyContent: 'center' },
  inList: { alignItems: 'center', paddingTop: 56 },
  texts: { alignItems: 'center', gap: 8, marginBottom: 16 },
});
