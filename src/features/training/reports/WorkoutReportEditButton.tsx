/*
 * Draws a button whose press passes the given report id to the WorkoutPerformScreen route, with
 * its title read from the detail screen's texts rather than a set of its own.
 */
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';

/** Reopens a report in the live workout. */
export function WorkoutReportEditButton({ workoutReportId }: { workoutReportId: string }) {
  const { localText } = useTranslation('WorkoutReportDetailScreen');
  return (
    <PVLButton
      tag="t"
      iconL="clipboard-edit-outline"
      title={localText.editWorkoutReport}
      onPress={() => openRoute('WorkoutPerformScreen', { workoutReportId })}
    />
  );
}
