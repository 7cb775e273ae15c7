/*
 * Draws the card of one exercise: a header, then a collapsible with the exercise's note, a line
 * for each report and the athlete's comment. The same exerciseReports array feeds the bullets and
 * the lines, so a bullet and its line share an index. A comment edit leaves through ReportComment
 * as a patch.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { WorkoutReportBlockExercise } from '@/stores/workout-report/workoutReport';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLLabelCollapse } from '@/ui/pvl/text/PVLLabelCollapse';
import { ReportComment } from '../ReportComment';
import type { BlockItemProps } from './BlockItemProps';
import { SeriesCollapsible } from './SeriesCollapsible';
import { WorkoutReportExerciseHeader } from './WorkoutReportExerciseHeader';
import { WorkoutReportExerciseSeriesFormat } from './WorkoutReportExerciseSeriesFormat';

type Props = BlockItemProps<WorkoutReportBlockExercise>;

export function WorkoutReportExercise(props: Props) {
  const { exercise, exerciseReports } = props.itemData;
  // The label must be a string, so an exercise without a name passes an empty one.
  return (
    <PVLViewSurface style={styles.card}>
      <WorkoutReportExerciseHeader {...props} />
      <SeriesCollapsible series={exerciseReports} emptyLabel={exercise.name ?? ''}>
        <PVLLabelCollapse text={exercise.formatComment} themeShade="s2" style={styles.note} />
        {exerciseReports.map((report, index) => (
          <WorkoutReportExerciseSeriesFormat
            key={report.id}
            index={index}
            exerciseReport={report}
          />
        ))}
        <WorkoutReportExerciseComment {...props} />
      </SeriesCollapsible>
    </PVLViewSurface>
  );
}

function WorkoutReportExerciseComment({ blockData, itemData }: Props) {
  const { localText } = useTranslation('WorkoutReportExerciseComment');
  // The patch is addressed by the id of the entry in the block, not by one from the nested
  // exercise.
  const location = { blockExerciseId: itemData.id };
  // The patch carries the comment alone, so the other fields of the entry are not sent along with
  // it.
  return (
    <ReportComment
      workoutReportId={blockData.workoutReportId}
      comment={itemData.athleteComment}
      toChanges={(athleteComment) => ({
        patch: [{ type: 'blocks.exercises', payload: { location, data: { athleteComment } } }],
      })}
      actionTitle={localText.editComment}
      dialogTitle={itemData.exercise.name}
      style={styles.comment}
    />
  );
}

/**
 * The series lines have square corners, and overflow keeps them within the outline of the card.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  note: { paddingHorizontal: 12, paddingBottom: 12 },
  comment: { paddingTop: 8, paddingHorizontal: 12 },
});
