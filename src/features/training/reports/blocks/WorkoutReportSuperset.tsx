/*
 * Draws one loop of a superset as a card: a header with the loop's number, then a collapsible with
 * a smaller card for each exercise. An entry carries a single report, which feeds both its bullet
 * in the collapsible's header and its series line in the body. The comment belongs to the block,
 * so only the first loop shows it.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { SupersetLoop } from '@/stores/workout-report/buildWorkoutReportBlockData';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { PVLLabelCollapse } from '@/ui/pvl/text/PVLLabelCollapse';
import { ReportComment } from '../ReportComment';
import type { BlockItemProps } from './BlockItemProps';
import { SeriesCollapsible } from './SeriesCollapsible';
import { WorkoutReportExerciseHeader } from './WorkoutReportExerciseHeader';
import { WorkoutReportExerciseSeriesFormat } from './WorkoutReportExerciseSeriesFormat';

type Props = BlockItemProps<SupersetLoop>;

/** The same word in every language. */
const loopLabel = 'Série';

/** The card of one loop. */
export function WorkoutReportSuperset(props: Props) {
  const { exercises, supersetLoopIndex } = props.itemData;
  // The bullets stand for the exercises of this loop, not for the series of one exercise: reports
  // that are done, missing and done give three bullets with the middle one not done. In the
  // exercise header, itemData must follow the spread, or the header would receive the whole loop.
  // The series line gets no index and so draws no bullet.
  return (
    <PVLViewSurface themeShade="s4">
      <WorkoutReportLoopHeader {...props} />
      <SeriesCollapsible
        series={exercises.map((entry) => entry.exerciseReport)}
        emptyLabel={loopLabel}
      >
        <View style={styles.exercises}>
          {exercises.map((entry) => (
            <PVLViewSurface key={entry.id} themeShade="s1" style={styles.exercise}>
              <WorkoutReportExerciseHeader {...props} itemData={entry} style={styles.header} />
              <PVLLabelCollapse text={entry.exercise.formatComment} style={styles.note} />
              <WorkoutReportExerciseSeriesFormat
                exerciseReport={entry.exerciseReport}
                themeShade="s1"
              />
            </PVLViewSurface>
          ))}
        </View>
        {supersetLoopIndex === 0 ? <WorkoutReportSupersetComment {...props} /> : null}
      </SeriesCollapsible>
    </PVLViewSurface>
  );
}

/**
 * The index counts from 0 and is shown from 1, so 2 reads as 3. The accessible flag makes a screen
 * reader take word, icon and number as one element.
 */
function WorkoutReportLoopHeader({ itemData }: Props) {
  return (
    <View accessible style={styles.loopHeader}>
      <PVLLabel tag="s2">{loopLabel}</PVLLabel>
      <PVLIcon name="repeat" size={16} />
      <PVLLabel tag="s2">{itemData.supersetLoopIndex + 1}</PVLLabel>
    </View>
  );
}

function WorkoutReportSupersetComment({ blockData }: Props) {
  const { localText } = useTranslation('WorkoutReportSupersetComment');
  // The location must fit the patch type: 'blocks' goes with a blockId, while the comment of a
  // single exercise uses 'blocks.exercises' with a blockExerciseId.
  const location = { blockId: blockData.id };
  return (
    <ReportComment
      workoutReportId={blockData.workoutReportId}
      comment={blockData.athleteComment}
      toChanges={(athleteComment) => ({
        patch: [{ type: 'blocks', payload: { location, data: { athleteComment } } }],
      })}
      actionTitle={localText.editComment}
      dialogTitle={blockData.title}
      style={styles.comment}
    />
  );
}

/**
 * The extra padding below the header is needed here because a note or series line follows it
 * directly, without the padded bullet row that stands between them in a single exercise's card.
 */
const styles = StyleSheet.create({
  loopHeader: { flexDirection: 'row', alignItems: 'center', gap: 6, padding: 12, paddingBottom: 0 },
  exercises: { gap: 8, padding: 8, paddingTop: 0 },
  exercise: { overflow: 'hidden' },
  header: { paddingBottom: 12 },
  note: { paddingHorizontal: 12, paddingBottom: 12 },
  comment: { paddingHorizontal: 12 },
});
