import { type ReactNode, use } from 'react';
import { createScreenContext } from '@/app/contexts/createScreenContext';
import type { ShareLayout, StatKey } from '@/stores/reference/shareOptions';
import type { WorkoutReport } from '@/stores/workout-report/workoutReport';
import type { PictureSource } from '@/ui/shared/pictures/usePicture';
import type { ResumeData } from '../../summary/workoutTotals';

export type ShareTheme = 'light' | 'dark';

/** What the picture shows. */
type WorkoutShare = {
  image: PictureSource;
  /** Shows through the transparent parts of the image, and in its place while it is missing. */
  backgroundColorFilter: string;
  resumeData: ResumeData;
  workoutReport?: Pick<WorkoutReport, 'name'>;
  mainStat: StatKey;
  /** Of the card, in the layouts that have one. */
  theme: ShareTheme;
  layoutType: ShareLayout;
};

const WorkoutShareContext = createScreenContext<WorkoutShare | null>(null);

export function WorkoutShareProvider({
  children,
  ...share
}: WorkoutShare & { children: ReactNode }) {
  return <WorkoutShareContext value={share}>{children}</WorkoutShareContext>;
}

export function useWorkoutShare(): WorkoutShare {
  const share = use(WorkoutShareContext);
  if (!share) throw new Error('useWorkoutShare must be used within WorkoutShareProvider');
  return share;
}
