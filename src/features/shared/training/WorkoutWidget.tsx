/*
 * Offers the member's workouts in two forms, a carousel of three and a vertical list of adjustable
 * length. Both hand a count and a render function to WorkoutsCard, which takes the workouts from
 * the shared store hook, cuts them to the count and decides between progress, empty text and
 * content. A press in either form goes through openWorkout to the detail screen.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useWidgetWorkouts } from '@/stores/training/StoreWorkoutProvider';
import type { Workout } from '@/stores/training/workoutApi';
import { NVLCarousel } from '@/ui/nvl/carousel/NVLCarousel';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { useNVLTheme } from '@/ui/theme/NVLThemeProvider';
import { WidgetCard, WidgetCarousel } from '../WidgetCard';
import { TrainingPage, trainingPageHeight } from './TrainingPage';
import { durationText, WorkoutLine } from './WorkoutLine';

/** Three workouts in a carousel. */
export function WorkoutWidget({ title }: { title?: string | null }) {
  const { localText } = useTranslation('WorkoutWidget');
  // A workout with no duration, or 0, gets no duration line here, while WorkoutLine would show 0
  // minutes.
  return (
    <WorkoutsCard
      section="WorkoutWidget"
      title={title}
      count={3}
      progressStyle={styles.progress}
      renderWorkouts={(workouts) => (
        <WidgetCarousel title={title ?? localText.title}>
          {workouts.map((workout) => (
            <TrainingPage
              key={workout.id}
              item={workout}
              duration={
                workout.duration ? durationText(localText.asMinutes, workout.duration) : undefined
              }
              summary={workout.info}
              summaryLines={2}
              onPress={() => openWorkout(workout)}
            />
          ))}
        </WidgetCarousel>
      )}
    />
  );
}

type WorkoutWidgetHeapProps = {
  title?: string | null;
  /** Wins over `numberOfWorkoutLine`. */
  numberOfItems?: number | null;
  /**
   * The default of 3 applies only when this is left out. With numberOfItems null and 5 here, 5
   * show; with numberOfItems 2, 2 show.
   */
  numberOfWorkoutLine?: number;
};

/** Some workouts, one below the other. */
export function WorkoutWidgetHeap(props: WorkoutWidgetHeapProps) {
  const { title, numberOfItems, numberOfWorkoutLine = 3 } = props;
  // The row belongs to the first kit, whose surface differs from the card's in the dark.
  const ground = { backgroundColor: useNVLTheme().palette.surface.raw };
  // The count uses ??, so a numberOfItems of 0 is kept and leads to the empty text.
  return (
    <WorkoutsCard
      section="WorkoutWidgetHeap"
      title={title}
      count={numberOfItems ?? numberOfWorkoutLine}
      progressStyle={styles.heapProgress}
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

type WorkoutsCardProps = {
  /**
   * Names the translation section, so each widget has its own title, link and empty text.
   */
  section: 'WorkoutWidget' | 'WorkoutWidgetHeap';
  title?: string | null;
  count: number;
  /**
   * Lets each form reserve its own room while loading, as their contents differ in height.
   */
  progressStyle: StyleProp<ViewStyle>;
  /**
   * Called only with at least one workout, already cut to the count.
   */
  renderWorkouts: (workouts: Workout[]) => ReactNode;
};

/**
 * Passes just the id, so the detail screen has to find the workout by itself.
 */
const openWorkout = ({ id }: Workout): void => openRoute('WorkoutDetailScreen', { workoutId: id });

/** What both workout widgets share: the choice of workouts, the waiting and the empty card. */
function WorkoutsCard(props: WorkoutsCardProps) {
  const { section, title, count, progressStyle, renderWorkouts } = props;
  const { localText } = useTranslation(section);
  const load = useWidgetWorkouts();
  // The clamp matters because slice counts a negative end from the back: with 5 workouts and -1 it
  // would return 4 of them, whereas the clamped 0 returns none. Stays undefined until there is a
  // value.
  const workouts = load.value?.slice(0, Math.max(0, count));

  const renderBody = () => {
    // Undefined means no value yet, which is different from an empty list. LoadState gets the
    // whole load, so it can show more than mere waiting.
    if (!workouts) return <LoadState load={load} as="card" style={progressStyle} />;
    if (workouts.length > 0) return renderWorkouts(workouts);
    return <NVLLabel style={styles.empty}>{localText.empty}</NVLLabel>;
  };
  // Only an undefined title takes the default; null goes through to the card. The frame and link
  // stay the same whatever the body shows.
  return (
    <WidgetCard
      title={title === undefined ? localText.title : title}
      link={{ title: localText.showAll, onPress: () => openRoute('WorkoutListScreen') }}
    >
      {renderBody()}
    </WidgetCard>
  );
}

/**
 * The carousel's placeholder is at least as high as its pagination plus one page, so the card
 * hardly jumps when the workouts arrive.
 */
const styles = StyleSheet.create({
  progress: { minHeight: NVLCarousel.paginationHeight + trainingPageHeight, marginVertical: 8 },
  heapProgress: { padding: 32 },
  line: { marginTop: 10, marginHorizontal: 16 },
  empty: { padding: 16, fontSize: 14, opacity: 0.6 },
});
