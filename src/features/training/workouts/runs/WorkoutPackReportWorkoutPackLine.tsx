/*
 * Renders a run as a touchable row with its picture, its name and a line of text about its
 * progress. The text is worked out by describeRun from the run and the current time, while the
 * press handler picks one of three screens from the flag and the run's finish date. Nothing is
 * stored here: both results follow from the props and the clock at each render.
 */
import { StyleSheet, View } from 'react-native';
import { useNow } from '@/app/loading/useNow';
import { useThumbnailPicture } from '@/app/media/getExerciseThumbnail';
import { openRoute } from '@/app/navigation/openRoute';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Translations } from '@/localization/loadTranslations';
import { fillString } from '@/localization/textFunctions';
import type { WorkoutPackReport } from '@/stores/training/workoutPackApi';
import { PictureThumbnail } from '@/ui/pvl/pictures/PictureThumbnail';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useIsTextLarge } from '@/ui/shared/text/useTextGrowth';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { getNextSession, type RunProps } from './runFacts';

type LineProps = RunProps & {
  /** Opens the pack in place of the run. */
  navigateToWorkoutPack?: boolean;
};

/**
 * Picks one of five texts. Without a plan there are no sessions to look at, so the run's own dates
 * are used; with a plan, the next session decides.
 */
function describeRun(
  run: WorkoutPackReport,
  now: number,
  texts: Translations['WorkoutPackReportWorkoutPackLine'],
): string {
  if (!run.workoutPlanReport) {
    return run.finishedAt
      ? fillString(texts.finishedDate, DateUtils.format(run.finishedAt, 'LL'))
      : fillString(texts.startedDate, DateUtils.format(run.startedAt, 'LL'));
  }
  // No next session and a next session without a date end the same way, in the "missing" text.
  const plannedAt = getNextSession(run, now)?.plannedAt;
  if (!plannedAt) return texts.nextWorkoutMissing;
  // Today is tested by calendar day, not by elapsed hours: at 09:00, a session planned for 18:00
  // the same day is "today".
  if (DateUtils.date(now).isSame(plannedAt, 'day')) return texts.nextWorkoutToday;
  return fillString(texts.nextWorkoutTime, DateUtils.getDaysAgo(plannedAt, now));
}

/** A run in one row: its picture, its name and where it stands. */
export function WorkoutPackReportWorkoutPackLine({
  workoutPackReport: run,
  navigateToWorkoutPack = false,
}: LineProps) {
  const { localText } = useTranslation('WorkoutPackReportWorkoutPackLine');
  const isTextLarge = useIsTextLarge();
  const [picture] = useThumbnailPicture(run.pictureFileName, run.videoUrl);
  const now = useNow(60_000);

  const open = () => {
    const params = { workoutPackReportId: run.id };
    // The flag is tested first, so it opens the pack even for a finished run. Without it, the
    // finish date chooses between the finished screen and the detail screen.
    if (navigateToWorkoutPack)
      openRoute('WorkoutPackDetailScreen', { workoutPackId: run.workoutPackId });
    else if (run.finishedAt) openRoute('WorkoutPackReportFinishedScreen', params);
    else openRoute('WorkoutPackReportDetailScreen', params);
  };

  return (
    <Touchable onPress={open} style={styles.row}>
      <PictureThumbnail source={picture} themeShade="s4" style={styles.picture} />
      <View style={styles.texts}>
        <PVLLabel tag="s1" numberOfLines={isTextLarge ? 2 : 1}>
          {run.name}
        </PVLLabel>
        <PVLLabel odd="t2">{describeRun(run, now, localText)}</PVLLabel>
      </View>
      <PVLIcon name="chevron-right" odd="t3" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 48, height: 48, borderRadius: 8 },
  texts: { flex: 1 },
});
