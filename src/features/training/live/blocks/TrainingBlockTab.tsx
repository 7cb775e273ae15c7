/*
 * Renders the scrolling content of one tab. The route's name is a block id, which is looked up
 * among the shown blocks. `getReportBlockItems` splits the block into items, each drawn as a
 * superset round or as a plain exercise, and a footer or an empty view closes the list.
 */
import { FlatList, StyleSheet } from 'react-native';
import { isSuperset } from '@/stores/workout/blocks';
import { getReportBlockItems } from '@/stores/workout-report/buildWorkoutReportBlockData';
import type { WorkoutReportBlock } from '@/stores/workout-report/workoutReport';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';
import { findBlock } from './blockLookups';
import { TrainingBlockRestTime } from './TrainingBlockRestTime';
import { useShownBlocks, useTrainingBlocks } from './TrainingBlocksContext';
import { TrainingEmptyBlock } from './TrainingEmptyViews';
import { TrainingExerciseItem } from './TrainingExerciseItem';
import { TrainingExercisesFooter } from './TrainingExercisesFooter';
import { TrainingSupersetLoopItem } from './TrainingSupersetLoopItem';

/** The tab of a block that has just been deleted shows the first one until it is gone. */
export function TrainingBlockTab({ route }: { route: { name: string } }) {
  const { blocks } = useShownBlocks();
  // Without any blocks, `at(0)` is undefined and the tab renders nothing.
  const block = findBlock({ blocks }, route.name) ?? blocks.at(0);
  return block ? <BlockList block={block} /> : null;
}

function BlockList({ block }: { block: WorkoutReportBlock }) {
  // The live screen has 128 points of padding below the list in place of 16, so that the last
  // buttons can be scrolled clear of the countdown.
  const isLive = useTrainingBlocks().kind === 'Perform';
  const content = useSafeAreaStyle([styles.content, isLive && styles.aboveCountdown]);
  // A plain block without exercises gets the empty view. A live superset keeps the footer even
  // then, because the footer holds the button for its repetition.
  const hasFooter = block.exercises.length > 0 || (isLive && isSuperset(block));
  // The rest stands above each item except the first, so three items have two rests between them.
  return (
    <FlatList
      data={getReportBlockItems(block)}
      keyExtractor={({ id }) => id}
      initialNumToRender={3}
      windowSize={7}
      contentContainerStyle={content}
      renderItem={({ item, index }) => (
        <>
          {index > 0 ? <TrainingBlockRestTime blockData={block} /> : null}
          {'supersetLoopIndex' in item ? (
            <TrainingSupersetLoopItem itemData={item} />
          ) : (
            <TrainingExerciseItem itemData={item} />
          )}
        </>
      )}
      ListFooterComponent={
        hasFooter ? (
          <TrainingExercisesFooter blockData={block} />
        ) : (
          <TrainingEmptyBlock blockData={block} />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 8, paddingBottom: 16, paddingHorizontal: 8 },
  aboveCountdown: { paddingBottom: 128 },
});
