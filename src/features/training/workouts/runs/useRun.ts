import { useFocusLoad } from '@/app/loading/useLoad';
import { getWorkoutPackReport } from '@/stores/workout-pack/workoutPackReportApi';

/** A run of a pack. It reloads at each focus, since its timeline leads to sessions that change it. */
export const useRun = (id: string) =>
  useFocusLoad(() => getWorkoutPackReport(id), [id], { retriesOffline: true });
