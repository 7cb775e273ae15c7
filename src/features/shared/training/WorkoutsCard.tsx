/*
 * Loads the workouts with useWidgetWorkouts, cuts them to the asked count and hands them to
 * renderWorkouts, so the calling widget decides how they look. Until there is a value the card
 * holds the load state instead, and an empty cut gives a short text. The section picks the
 * translations, from which title, showAll and empty are read.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { WidgetCard } from '@/features/shared/widgets/WidgetCard';
import { WidgetLoadState } from '@/features/shared/widgets/WidgetLoadState';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Workout } from '@/stores/workout/workout';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { useWidgetWorkouts } from './useWidgetWorkouts';

type WorkoutsCardProps = {
  section: 'WorkoutWidget' | 'WorkoutWidgetHeap';
  title?: string | null;
  count: number;
  progressStyle: StyleProp<ViewStyle>;
  renderWorkouts: (workouts: Workout[]) => ReactNode;
};

export const openWorkout = ({ id }: Workout): void =>
  openRoute('WorkoutDetailScreen', { workoutId: id });

/** What both workout widgets share: the choice of workouts, the waiting and the empty card. */
export function WorkoutsCard(props: WorkoutsCardProps) {
  const { section, title, count, progressStyle, renderWorkouts } = props;
  const { localText } = useTranslation(section);
  const load = useWidgetWorkouts();
  // Clamped, because slice counts a negative end from the back: with 5 workouts a count of -2
  // would show 3 instead of none.
  const workouts = load.value?.slice(0, Math.max(0, count));

  const renderBody = () => {
    // An empty array is truthy, so it passes on to the empty text.
    if (!workouts) return <WidgetLoadState load={load} progressStyle={progressStyle} />;
    if (workouts.length > 0) return renderWorkouts(workouts);
    return <NVLLabel style={styles.empty}>{localText.empty}</NVLLabel>;
  };
  // Only undefined falls back to the section's own title. A null reaches WidgetCard, which then
  // leaves the heading out.
  return (
    <WidgetCard
      title={title === undefined ? localText.title : title}
      link={{ title: localText.showAll, onPress: () => openRoute('WorkoutListScreen') }}
    >
      {renderBody()}
    </WidgetCard>
  );
}

const styles = StyleSheet.create({ empty: { padding: 16, fontSize: 14, opacity: 0.6 } });
