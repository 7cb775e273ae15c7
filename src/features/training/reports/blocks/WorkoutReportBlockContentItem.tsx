import type { WorkoutReportSection } from '@/stores/workout-report/buildWorkoutReportBlockData';
import type { BlockItemProps } from './BlockItemProps';
import { WorkoutReportExercise } from './WorkoutReportExercise';
import { WorkoutReportSuperset } from './WorkoutReportSuperset';

/** One loop of a superset, or one exercise of any other block. */
export function WorkoutReportBlockContentItem({
  itemData,
  ...card
}: BlockItemProps<WorkoutReportSection['data'][number]>) {
  return 'supersetLoopIndex' in itemData ? (
    <WorkoutReportSuperset {...card} itemData={itemData} />
  ) : (
    <WorkoutReportExercise {...card} itemData={itemData} />
  );
}
