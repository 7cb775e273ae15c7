/*
 * Builds the part of a workout's page that scrolls above its blocks: the picture with name and key
 * facts, then the run it was opened from, the action bar, the number of reports, the description
 * and the tags. The parts take what they need from the workout they are given. Only the picture
 * and the report count load something of their own, so the rest can be drawn at once and the count
 * joins later.
 */
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import { useThumbnailPictureVideo } from '@/app/media/getExerciseThumbnail';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { useTrainingData } from '@/stores/reference/trainingData';
import type { WorkoutPackReport } from '@/stores/training/workoutPackApi';
import { getWorkoutReportSearch } from '@/stores/training/workoutReportApi';
import { ImagePlaceHolder } from '@/ui/pvl/pictures/ImagePlaceHolder';
import { PVLImageShadow } from '@/ui/pvl/pictures/PVLImageShadow';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { PVLLabelCollapse } from '@/ui/pvl/text/PVLLabelCollapse';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';
import { WorkoutPackReportWorkoutPackLine } from './runs/WorkoutPackReportWorkoutPackLine';
import { TagList } from './screenPieces';
import { WorkoutActionBar } from './WorkoutActionBar';
import type { ShownWorkout } from './workoutIdentity';

type WorkoutDetailHeaderBlockProps = {
  workoutData: ShownWorkout;
  /** The run from which the workout was opened. */
  workoutPackReportData?: WorkoutPackReport;
  /**
   * Reaches only the picture and the texts on it; the parts below it use their own shades.
   */
  themeShade: PVLShade;
};

/** Everything above a workout's blocks. */
export function WorkoutDetailHeaderBlock({
  workoutData,
  workoutPackReportData,
  themeShade,
}: WorkoutDetailHeaderBlockProps) {
  // The picture stays outside the column, whose side padding of 16 would otherwise keep it from
  // the edges.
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
 * Drawn only when the run is there, so the line inside can rely on having one.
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
  // A workout without an id has no reports to look up, so no search is started. A change of id
  // starts a new one.
  const { value: reports } = useLoad(
    () => (workoutId ? getWorkoutReportSearch({ workoutId }) : null),
    [workoutId],
  );
  // Covers both a list that has not come and an empty one, so the line never says that the workout
  // was done 0 times.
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

type WorkoutPictureTitleProps = { workoutData: ShownWorkout; themeShade: PVLShade };

/**
 * The name and facts lie on top of the picture, or on a blank placeholder when there is none.
 */
function WorkoutPictureTitle({ workoutData, themeShade }: WorkoutPictureTitleProps) {
  const { localText } = useTranslation('WorkoutPictureTitle');
  const { TrainingDifficultyMap } = useTrainingData();
  const { name, pictureFileName, videoLink, duration, calories, difficulty } = workoutData;
  // Both the picture and the video link are handed over, so that a workout without a picture of
  // its own may still get one from its video.
  const [sources] = useThumbnailPictureVideo({ picture: pictureFileName, videoUrl: videoLink });
  // Started minutes count in full: 600 seconds give 10 minutes and 601 give 11. A missing or zero
  // duration or calorie count becomes an empty text and is filtered out. A missing difficulty is
  // looked up as 0, and a difficulty without an entry is dropped too. The texts also serve as keys
  // below, so they have to differ from each other.
  const facts = [
    duration ? fillPluralRules(localText.inMinutes, Math.ceil(duration / 60)) : '',
    calories ? fillString(localText.inCalories, calories) : '',
    TrainingDifficultyMap[difficulty ?? 0]?.name,
  ].filter(Boolean);

  // The low form is used only when the list of sources is known to be empty. While it is undefined
  // the tall form is kept, so the header does not grow when a picture arrives.
  return (
    <PVLImageShadow
      imageSource={sources}
      fallbackImageElement={<ImagePlaceHolder hideIcon themeShade="s3" style={styles.blank} />}
      themeShade={themeShade}
      opacities={[0.15, 1]}
      style={sources?.length === 0 ? styles.low : styles.tall}
      containerStyle={styles.texts}
    >
      <PVLLabel empty tag="h4" themeShade={themeShade}>
        {name}
      </PVLLabel>
      <View style={styles.facts}>
        {facts.map((fact) => (
          <PVLLabel key={fact} themeShade={themeShade}>
            {fact}
          </PVLLabel>
        ))}
      </View>
    </PVLImageShadow>
  );
}

/**
 * The two picture heights are minimums, so a long name or large text can still stretch the header.
 */
const styles = StyleSheet.create({
  column: { gap: 20, paddingHorizontal: 16, paddingTop: 12 },
  run: { gap: 8 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tall: { minHeight: 376 },
  low: { minHeight: 192 },
  blank: { flex: 1, borderRadius: 0 },
  texts: {
    justifyContent: 'flex-end',
    gap: 4,
    paddingHorizontal: 16,
    paddingTop: 88,
    paddingBottom: 8,
  },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
});
