/*
 * Shows one button whose title and action depend on the state of the run's sessions.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useNow } from '@/app/loading/useNow';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { getNextSession, getSessions, isInProgress, type RunProps } from '../runFacts';

type BottomActionProps = RunProps & {
  onFinishPress(): void;
  loading: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The most useful step of a run: resume a session, else start the next, else finish. */
export function WorkoutPackReportBottomActionButton({
  workoutPackReport,
  onFinishPress,
  loading,
  style,
}: BottomActionProps) {
  const { localText } = useTranslation('WorkoutPackReportBottomActionButton');
  const now = useNow(60_000);
  // The first session in progress, in the order getSessions gives, wins over the next planned one.
  // With Monday's session open and Wednesday's next, the button resumes Monday's.
  const started = getSessions(workoutPackReport).find(isInProgress);
  const session = started ?? getNextSession(workoutPackReport, now);

  // Neither a session in progress nor a next one is left, so finishing is what remains. The parent
  // owns that action and its loading state.
  if (!session) {
    return (
      <PVLButton
        tag="p"
        size="l"
        iconL="flag"
        title={localText.finishWorkoutPackReport}
        loading={loading}
        onPress={() => onFinishPress()}
        style={style}
      />
    );
  }
  // Resuming and starting open the same screen with the session's id; only the title differs.
  return (
    <PVLButton
      tag="p"
      size="l"
      title={started ? localText.continuWorkoutReport : localText.startNextWorkout}
      loading={loading}
      onPress={() => openRoute('WorkoutPerformScreen', { workoutReportId: session.id })}
      style={style}
    />
  );
}
