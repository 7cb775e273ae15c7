/*
 * A button that opens the share composer with the whole report and its cover image.
 */
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { WorkoutReport } from '@/stores/workout-report/workoutReport';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';

type ShareButtonProps = { coverImagePath: string | null; workoutReport: WorkoutReport };

export function WorkoutReportShareButton({ coverImagePath, workoutReport }: ShareButtonProps) {
  const { localText } = useTranslation('WorkoutReportShareButton');
  // The cover is null when there is none, but the route is given undefined, so null is converted
  // on the way.
  const openComposer = () =>
    openRoute('WorkoutShareComposerScreen', {
      imagePath: coverImagePath ?? undefined,
      workoutReportData: workoutReport,
    });
  return <PVLButton tag="p" iconL="send-circle" title={localText.share} onPress={openComposer} />;
}
