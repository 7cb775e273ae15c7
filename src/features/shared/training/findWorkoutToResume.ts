import type { RequestPair } from '@/app/http/QueryManager';
import { mapAnswer } from '@/app/loading/pending';
import { DateUtils } from '@/localization/DateUtils';
import {
  getWorkoutReportSearch,
  type WorkoutReport,
  workoutReportEdit,
} from '@/stores/training/workoutReportApi';

const thresholdDateHour = 4;

/**
 * The first workout in progress that changed in the last hours. Those left for longer are closed
 * on the way, at the time of their last change; one that fails to close is tried again next time.
 */
export const findWorkoutToResume = (): RequestPair<WorkoutReport | undefined> =>
  mapAnswer(getWorkoutReportSearch({ isInProgress: true }), (reports) => {
    const threshold = DateUtils.date().subtract(thresholdDateHour, 'hour');
    for (const { id, updatedAt } of reports) {
      if (updatedAt && threshold.isAfter(updatedAt)) {
        workoutReportEdit(id, { reportDate: updatedAt })[0].catch(() => {});
      }
    }
    return reports.find(({ updatedAt }) => updatedAt && threshold.isBefore(updatedAt));
  });
