import type { ReactNode } from 'react';
import { createScreenContext, useProvided } from '@/app/contexts';
import { useTranslation } from '@/localization/LocalizationProvider';
import {
  getStatLabelForKey,
  RATIO_SQUARE,
  RATIO_STORY,
  type ShareLayout,
  type StatKey,
} from '@/stores/reference/shareOptions';
import type { WorkoutReport } from '@/stores/training/workoutReportApi';
import type { PictureSource } from '@/ui/shared/pictures/usePicture';
import type { ResumeData } from '../reportFacts';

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

export const useWorkoutShare = () => useProvided(WorkoutShareContext);

export type PictureMode = 'square' | 'story';

/** The picture is laid out at this width on every screen, so all members share the same design. */
export const designWidth = 360;
export const fileWidthInPixels = 1080;

export const pictureHeight = (mode: PictureMode, width: number): number =>
  width / (mode === 'story' ? RATIO_STORY : RATIO_SQUARE);

const statOrder: StatKey[] = ['repetition', 'duration', 'load', 'distance'];

/** The texts of the picture: the workout's name, the total put forward and the three others. */
export function useShareStats() {
  const { localText } = useTranslation('StatShare');
  const { mainStat, resumeData, workoutReport } = useWorkoutShare();
  const toStat = (key: StatKey) => ({
    key,
    value: resumeData[key],
    label: getStatLabelForKey(key, localText),
  });
  return {
    name: workoutReport?.name ?? '',
    main: toStat(mainStat),
    secondary: statOrder.filter((key) => key !== mainStat).map(toStat),
  };
}
