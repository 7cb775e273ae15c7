/*
 * Renders the cards inside one block of a workout report. An item is either a loop of a superset
 * or a single exercise, and both kinds put their details in a collapsible whose header is a row of
 * series bullets. The exercise header is shared by the two cards and leads to the exercise's
 * detail unless navigation is disabled. Comments are edited through ReportComment, and each caller
 * supplies the patch that tells the server whether the text belongs to a block or to an exercise
 * in it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useThumbnailPicture } from '@/app/media/getExerciseThumbnail';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import type {
  SupersetLoop,
  WorkoutReportSection,
} from '@/stores/training/buildWorkoutReportBlockData';
import type { ExerciseReport } from '@/stores/training/exerciseApi';
import type { WorkoutReportBlockExercise } from '@/stores/training/workoutReportApi';
import { videoOpener } from '@/ui/pvl/pictures/videoOpener';
import { Collapsible } from '@/ui/pvl/surfaces/Collapsible';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { PVLLabelCollapse } from '@/ui/pvl/text/PVLLabelCollapse';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { PictureThumbnailVideo } from '../shared/PictureThumbnailVideo';
import { ExerciseSeriesBullet } from '../shared/series/ExerciseSeriesBullet';
import { ReportComment } from './ReportComment';
import { WorkoutReportExerciseSeriesFormat } from './WorkoutReportExerciseSeriesFormat';

/**
 * Item is narrowed to a loop or an exercise further down, while blockData stays the whole section,
 * which supplies the report id and the block's comment.
 */
type BlockItemProps<Item> = {
  blockData: WorkoutReportSection;
  itemData: Item;
  /** Exercises do not lead to their detail. */
  disableNavigation?: boolean;
};

/** One loop of a superset, or one exercise of any other block. */
export function WorkoutReportBlockContentItem({
  itemData,
  ...card
}: BlockItemProps<WorkoutReportSection['data'][number]>) {
  // The presence of supersetLoopIndex tells the two kinds apart, and TypeScript narrows itemData
  // by it. Testing its value instead would misjudge the first loop, whose index is 0.
  return 'supersetLoopIndex' in itemData ? (
    <WorkoutReportSuperset {...card} itemData={itemData} />
  ) : (
    <WorkoutReportExercise {...card} itemData={itemData} />
  );
}

type LoopProps = BlockItemProps<SupersetLoop>;

/** The same word in every language. */
const loopLabel = 'Série';

/** The card of one loop. */
function WorkoutReportSuperset(props: LoopProps) {
  // A loop has one report per exercise, so its bullets stand for exercises, not for repeated
  // series. For the shared header, itemData is set after the spread props, so that the entry
  // replaces the loop.
  const { exercises, supersetLoopIndex } = props.itemData;
  return (
    <PVLViewSurface themeShade="s4">
      <WorkoutReportLoopHeader {...props} />
      <SeriesCollapsible
        series={exercises.map((entry) => entry.exerciseReport)}
        emptyLabel={loopLabel}
      >
        <View style={styles.exercises}>
          {exercises.map((entry) => (
            <PVLViewSurface key={entry.id} themeShade="s1" style={styles.card}>
              <WorkoutReportExerciseHeader
                {...props}
                itemData={entry}
                style={styles.loopExercise}
              />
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
 * The index counts from 0, so loop 0 reads as 1. The row is one accessible element, which lets a
 * screen reader announce word and number together.
 */
function WorkoutReportLoopHeader({ itemData }: LoopProps) {
  return (
    <View accessible style={styles.loopHeader}>
      <PVLLabel tag="s2">{loopLabel}</PVLLabel>
      <PVLIcon name="repeat" size={16} />
      <PVLLabel tag="s2">{itemData.supersetLoopIndex + 1}</PVLLabel>
    </View>
  );
}

/**
 * The comment belongs to the block and not to a loop, so the loop card renders this for index 0
 * alone. Otherwise a superset of three loops would show the same text three times.
 */
function WorkoutReportSupersetComment({ blockData }: LoopProps) {
  const { localText } = useTranslation('WorkoutReportSupersetComment');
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

type ExerciseProps = BlockItemProps<WorkoutReportBlockExercise>;

/**
 * Here the bullets are the series of one exercise. The same index goes to the bullet and to the
 * detail row, so that the two can be matched.
 */
function WorkoutReportExercise(props: ExerciseProps) {
  const { exercise, exerciseReports } = props.itemData;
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

function WorkoutReportExerciseComment({ blockData, itemData }: ExerciseProps) {
  const { localText } = useTranslation('WorkoutReportExerciseComment');
  // The id of the exercise's place in this block, not exercise.id: the same library exercise may
  // stand in several blocks, each with its own comment.
  const location = { blockExerciseId: itemData.id };
  return (
    <ReportComment
      workoutReportId={blockData.workoutReportId}
      comment={itemData.athleteComment}
      toChanges={(athleteComment) => ({
        patch: [{ type: 'blocks.exercises', payload: { location, data: { athleteComment } } }],
      })}
      actionTitle={localText.editComment}
      dialogTitle={itemData.exercise.name}
      style={styles.exerciseComment}
    />
  );
}

/**
 * The detail route needs the report id together with the id of the exercise in its block, so both
 * are taken from the props along with the exercise itself.
 */
function WorkoutReportExerciseHeader({
  blockData: { workoutReportId },
  itemData: { id: blockExerciseId, exercise },
  disableNavigation = false,
  style,
}: BlockItemProps<WorkoutReportBlockExercise> & { style?: StyleProp<ViewStyle> }) {
  const { titleDetail } = useTranslation('ExerciseStack').localText;
  const [picture] = useThumbnailPicture(exercise.pictureFileName, exercise.videoLink);
  // Built once, because the thumbnail is placed inside or beside the button depending on whether
  // it plays.
  const thumbnail = (
    <PictureThumbnailVideo
      source={picture}
      videoUrl={exercise.videoLink}
      provider={exercise.provider}
      themeShade="s4"
      style={styles.picture}
    />
  );
  const name = (
    <PVLLabel tag="s2" flex={1} numberOfLines={2}>
      {exercise.name}
    </PVLLabel>
  );

  // Without navigation there is no row button, so the thumbnail can stay in the plain row whether
  // it plays or not.
  if (disableNavigation) {
    return (
      <View style={[styles.row, styles.exerciseHeader, style]}>
        {thumbnail}
        {name}
      </View>
    );
  }

  // A thumbnail that plays is a button itself, so it stands beside the row's button.
  const { isPlayable } = videoOpener(exercise.provider, exercise.videoLink);
  const openDetail = () =>
    openRoute('ExerciseDetailScreen', {
      workoutReportExercise: { workoutReportId, blockExerciseId },
    });
  // The visible name labels the button. Only a nameless exercise needs the general title as its
  // label.
  return (
    <View style={[styles.row, styles.exerciseHeader, style]}>
      {isPlayable ? thumbnail : null}
      <Touchable
        aria-label={exercise.name ? undefined : titleDetail}
        style={[styles.row, styles.button]}
        onPress={openDetail}
      >
        {isPlayable ? null : thumbnail}
        {name}
        <PVLIcon name="information-outline" odd="t2" />
      </Touchable>
    </View>
  );
}

type SeriesCollapsibleProps = {
  /**
   * An entry is undefined when an exercise has no report for that loop. It still takes a bullet,
   * shown as not done, so the positions of the others hold.
   */
  series: (ExerciseReport | undefined)[];
  /** Names the header while it has no bullet. */
  emptyLabel: string;
  children: ReactNode;
};

/** A row of bullets that tell which series were done. It unfolds their details. */
function SeriesCollapsible({ series, emptyLabel, children }: SeriesCollapsibleProps) {
  // The position serves as the key because an undefined entry has no id.
  const bullets = (
    <View style={styles.bullets}>
      {series.map((report, index) => (
        <ExerciseSeriesBullet key={index} index={index} isDone={Boolean(report?.isDone)} />
      ))}
    </View>
  );
  // With bullets present, the header takes its accessible name from them, such as "1 2 3" for
  // three series. An empty row would leave it nameless, hence the fallback.
  return (
    <Collapsible
      aria-label={series.length === 0 ? emptyLabel : undefined}
      headerElement={bullets}
      styleHeader={styles.bulletsHeader}
    >
      {children}
    </Collapsible>
  );
}

/**
 * In the exercise header the passed style comes last, so loopExercise adds its bottom padding to
 * the top and side padding of exerciseHeader.
 */
const styles = StyleSheet.create({
  loopHeader: { flexDirection: 'row', alignItems: 'center', gap: 6, padding: 12, paddingBottom: 0 },
  exercises: { gap: 8, padding: 8, paddingTop: 0 },
  loopExercise: { paddingBottom: 12 },
  note: { paddingHorizontal: 12, paddingBottom: 12 },
  comment: { paddingHorizontal: 12 },
  card: { overflow: 'hidden' },
  exerciseComment: { paddingTop: 8, paddingHorizontal: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  exerciseHeader: { paddingTop: 12, paddingHorizontal: 12 },
  button: { flex: 1, alignSelf: 'stretch' },
  picture: { width: 56, height: 56, borderRadius: 8 },
  bulletsHeader: { paddingHorizontal: 12, paddingVertical: 10 },
  bullets: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
});
