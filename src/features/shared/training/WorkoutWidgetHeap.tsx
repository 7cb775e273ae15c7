import { StyleSheet } from 'react-native';
import { useContextTheme } from '@/ui/theme/NVLThemeProvider';
import { WorkoutLine } from './WorkoutLine';
import { openWorkout, WorkoutsCard } from './WorkoutsCard';

type WorkoutWidgetHeapProps = {
  title?: string | null;
  /** Wins over `numberOfWorkoutLine`. */
  numberOfItems?: number | null;
  numberOfWorkoutLine?: number;
};

/** Some workouts, one below the other. */
export function WorkoutWidgetHeap(props: WorkoutWidgetHeapProps) {
  const { title, numberOfItems, numberOfWorkoutLine = 3 } = props;
  // The row belongs to the first kit, whose surface differs from the card's in the dark.
  const ground = { backgroundColor: useContextTheme().palette.surface.raw };
  return (
    <WorkoutsCard
      section="WorkoutWidgetHeap"
      title={title}
      count={numberOfItems ?? numberOfWorkoutLine}
      progressStyle={styles.progress}
      renderWorkouts={(workouts) =>
        workouts.map((workout) => (
          <WorkoutLine
            key={workout.id}
            item={workout}
            onPress={openWorkout}
            style={[styles.line, ground]}
          />
        ))
      }
    />
  );
}

const styles = StyleSheet.create({
  progress: { padding: 32 },
  line: { marginTop: 10, marginHorizontal: 16 },
});
