import type { WorkoutReportSection } from '@/stores/workout-report/buildWorkoutReportBlockData';

export type BlockItemProps<Item> = {
  blockData: WorkoutReportSection;
  itemData: Item;
  /** Exercises do not lead to their detail. */
  disableNavigation?: boolean;
};
