/*
 * Builds the part of a workout's page that stands above its blocks: picture and title, then a
 * column with the run it was opened from, the actions, a count of its reports, the text, the tags
 * and a caption. The workout arrives ready in the props, while the count loads its own data from
 * the workout's id. The run and the count leave no gap in the column when there is nothing to show
 * for them.
 */
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import type { WorkoutPackReport } from '@/stores/workout-pack/workoutPackReportApi';
import { getWorkoutReportSearch } from '@/stores/workout-report/workoutReportApi';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { PVLLabelCollapse } from '@/ui/pvl/text/PVLLabelCollapse';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';
import { TagList } from '../common/TagList';
import { WorkoutPackReportWorkoutPackLine } from '../runs/WorkoutPackReportWorkoutPackLine';
import { WorkoutActionBar } from './WorkoutActionBar';
import { WorkoutPictureTitle } from './WorkoutPictureTitle';
import type { ShownWorkout } from './workoutIdentity';

type WorkoutDetailHeaderBlockProps = {
  workoutData: ShownWorkout;
  /** The run from which the workout was opened. */
  workoutPackReportData?: WorkoutPackReport;
  /**
   * Used here only for the picture and title; the column below takes no shade from it.
   */
  themeShade: PVLShade;
};

/** Everything above a workout's blocks. */
export function WorkoutDetailHeaderBlock({
  workoutData,
  workoutPackReportData,
  themeShade,
}: WorkoutDetailHeaderBlockProps) {
  // The picture stands outside the column, so the column's side padding doesn't narrow it.
  return (
    <>
      <WorkoutPictureTitle workoutData={workoutData} themeShade={themeShade} />
      <View style={styles.column}>
        {workoutPackReportData ? (
          <WorkoutWorkoutPackReport workoutPackReport={workoutPackReportData} />
        ) : null}
        <WorkoutActionBar workoutData={workoutData} />
        <WorkoutCountWorkoutReport workoutId={workoutData.workoutId} />
        <PVLLabelCollapse text={workoutData.info} />
        <TagList tags={workoutData.tags} />
        <WorkoutExerciseTitle />
      </View>
    </>
  );
}

/**
 * The caller mounts it only with a loaded run, so the report needs no test here.
 */
function WorkoutWorkoutPackReport({ workoutPackReport }: { workoutPackReport: WorkoutPackReport }) {
  const { localText } = useTranslation('WorkoutWorkoutPackReport');
  return (
    <View style={styles.run}>
      <PVLLabel tag="o1" odd="t2">
        {localText.title}
      </PVLLabel>
      <WorkoutPackReportWorkoutPackLine workoutPackReport={workoutPackReport} />
    </View>
  );
}

function WorkoutCountWorkoutReport({ workoutId }: Pick<ShownWorkout, 'workoutId'>) {
  const { localText } = useTranslation('WorkoutCountWorkoutReport');
  // Without an id the loader returns null and no search is sent. The id is also the dependency, so
  // another workout gets a search of its own.
  const { value: reports } = useLoad(
    () => (workoutId ? getWorkoutReportSearch({ workoutId }) : null),
    [workoutId],
  );
  // Covers both a list that hasn't arrived and one without reports, so the line never reads zero.
  // The error isn't read, so a search that yields nothing leaves the line out without a message.
  if (!reports?.length) return null;
  return (
    <View style={styles.count}>
      <PVLIcon name="check-circle" themeShadeAlt="ms" />
      <PVLLabel tag="s1">{fillString(localText.workoutDone, reports.length)}</PVLLabel>
    </View>
  );
}

/** This caption is the same in every language. */
const WorkoutExerciseTitle = () => <PVLLabel tag="o1">Dans cette séance</PVLLabel>;

const styles = StyleSheet.create({
  column: { gap: 20, paddingHorizontal: 16, paddingTop: 12 },
  run: { gap: 8 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
