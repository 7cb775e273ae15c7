import { StyleSheet } from 'react-native';
import { WidgetCarousel } from '@/features/shared/widgets/WidgetCarousel';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLCarousel } from '@/ui/nvl/carousel/NVLCarousel';
import { durationText } from './durationText';
import { TrainingPage, trainingPageHeight } from './TrainingPage';
import { openWorkout, WorkoutsCard } from './WorkoutsCard';

/** Three workouts in a carousel. */
export function WorkoutWidget({ title }: { title?: string | null }) {
  const { localText } = useTranslation('WorkoutWidget');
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

const styles = StyleSheet.create({
  progress: { height: NVLCarousel.paginationHeight + trainingPageHeight, marginVertical: 8 },
});
