/*
 * Shows one of two buttons, depending on whether a workout id is known. Without one, the button
 * creates a workout from the report, and the id that comes back turns it into the button that
 * opens that workout.
 */
import { useState } from 'react';
import { promiseOf } from '@/app/loading/pending';
import { useAction } from '@/app/loading/useAction';
import { openRoute } from '@/app/navigation/openRoute';
import { showFailure } from '@/features/shared/showFailure';
import { useTranslation } from '@/localization/LocalizationProvider';
import { createWorkout } from '@/stores/workout/workoutApi';
import type { WorkoutReport } from '@/stores/workout-report/workoutReport';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';

/** Opens the workout that was performed. A report without one can be copied into a workout. */
export function WorkoutReportParentNavigation({ workoutReport }: { workoutReport: WorkoutReport }) {
  const { localText } = useTranslation('WorkoutReportParentNavigation');
  // The report gives only the first value. After that, a successful copy is what changes it.
  const [workoutId, setWorkoutId] = useState(workoutReport.workoutId);
  const [copy, isCopying] = useAction(async () => {
    const created = await promiseOf(createWorkout({ workoutReportId: workoutReport.id }));
    // Reached only when the request succeeds, so after a failure the copy button stays.
    setWorkoutId(created.workoutId);
  }, showFailure);

  return workoutId ? (
    <PVLButton
      iconL="arrow-top-right"
      title={localText.navigateToWorkout}
      onPress={() => openRoute('WorkoutDetailScreen', { workoutId })}
    />
  ) : (
    <PVLButton
      iconL="bookmark-outline"
      title={localText.createWorkout}
      loading={isCopying}
      onPress={() => copy()}
    />
  );
}
