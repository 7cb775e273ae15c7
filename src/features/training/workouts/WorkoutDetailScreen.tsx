/*
 * Shows one workout with its header, its blocks and a button that starts it. The outer component
 * turns the route's parameters into an identity, loads the workout and shows either an obstacle or
 * the content. The identity is then passed down beside the loaded workout, because opening an
 * exercise and starting the workout both need it. A press on an exercise travels upwards: the line
 * reports its position and id, the block adds its own position, and the page opens the exercise
 * from all three.
 */
import { useLayoutEffect } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getObstacle, useFocusLoad, useLoad } from '@/app/loading/useLoad';
import { getExerciseThumbnailSync } from '@/app/media/getExerciseThumbnail';
import { openRoute } from '@/app/navigation/openRoute';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { measureSeparator, useTrainingData } from '@/stores/reference/trainingData';
import { type BlockExercise, isSuperset, type WorkoutBlock } from '@/stores/training/workoutApi';
import { getWorkoutPackReport, type WorkoutPackReport } from '@/stores/training/workoutPackApi';
import { useCloseOnClubChange } from '@/ui/navigation/useCloseOnClubChange';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { PictureThumbnail } from '@/ui/pvl/pictures/PictureThumbnail';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { fadingHeight, PVLScreenFoot } from '@/ui/pvl/screens/PVLScreenFoot';
import { useUXTolvaro } from '@/ui/pvl/screens/useUXTolvaro';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useIsTextLarge } from '@/ui/shared/text/useTextGrowth';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { previewSeries } from '../shared/series/seriesTexts';
import { TrainingRestTime } from '../shared/series/TrainingRestTime';
import { Unavailable } from './screenPieces';
import { WorkoutDetailHeaderBlock } from './WorkoutDetailHeaderBlock';
import {
  getExerciseIdentity,
  loadShownWorkout,
  type PressedExercise,
  pickIdentity,
  type ShownWorkout,
  type WorkoutIdentity,
} from './workoutIdentity';

export function WorkoutDetailScreen({ route, navigation }: ScreenProps<'WorkoutDetailScreen'>) {
  useCloseOnClubChange();
  const { localText } = useTranslation('WorkoutDetailScreen');
  // Separates what names the workout from the run's id, which is only needed for the header.
  const identity = pickIdentity(route.params);
  const runId = route.params.fromWorkoutPackReportId;
  // The identity is compared as text. An object made anew on each render would differ every time
  // and set off the load again and again.
  const load = useFocusLoad(() => loadShownWorkout(identity), [JSON.stringify(identity)], {
    retriesOffline: true,
  });
  const workout = load.value;
  const error = getObstacle(load);
  // Loaded apart from the workout, so the page does not wait for it. The header shows the run once
  // it has come, and a failure here does not block the workout.
  const { value: run } = useLoad(() => (runId ? getWorkoutPackReport(runId) : null), [runId]);

  // Empty while nothing is loaded or an obstacle is shown, so the name of a workout that is not on
  // display does not stay in the title.
  const title = workout && !error ? workout.name : '';
  // A layout effect runs before the screen is painted, so the title changes together with the
  // content. It depends on the text alone and does not run again when a reload brings the same
  // name.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  // An obstacle wins even if a workout is there. Past this point the workout is certain to be set.
  if (error || !workout) {
    return (
      <PVLScreen themeShade="s1">
        <Unavailable load={load} texts={localText} />
      </PVLScreen>
    );
  }
  return <WorkoutDetail identity={identity} workout={workout} run={run} />;
}

type WorkoutDetailProps = {
  identity: WorkoutIdentity;
  workout: ShownWorkout;
  run?: WorkoutPackReport;
};

const BlockSeparator = () => <PVLSeparator themeShade="s3" size={8} />;

/**
 * Gets a workout that is already loaded, so its hooks and its list need not deal with a missing
 * one.
 */
function WorkoutDetail({ identity, workout, run }: WorkoutDetailProps) {
  const { localText } = useTranslation('WorkoutDetailScreen');
  // The overlays and the scroll handler belong together: the handler has to be attached to the
  // list below. One overlay is placed before the list and the other after the foot, so the second
  // is drawn over the content.
  const [pullOverlay, scrollOverlay, onScroll] = useUXTolvaro({ themeShade: 's1', isOpaque: true });
  // An exercise is found by its place in the workout, so the workout's identity is combined with
  // the pressed position.
  const openExercise = (pressed: PressedExercise) =>
    openRoute('ExerciseDetailScreen', getExerciseIdentity(identity, pressed));

  // The header is part of the list and scrolls away with it, while the foot with the start button
  // lies outside and stays in reach. Blocks are keyed by their position, so two blocks with equal
  // content do not clash.
  return (
    <PVLScreen themeShade="s1" disableSafeViewArea>
      {pullOverlay}
      <FlatList
        data={workout.blocks}
        keyExtractor={(_block, index) => String(index)}
        renderItem={({ item, index }) => (
          <WorkoutBloc blocData={item} blockIndex={index} onExercisePress={openExercise} />
        )}
        ItemSeparatorComponent={BlockSeparator}
        ListHeaderComponent={
          <WorkoutDetailHeaderBlock
            workoutData={workout}
            workoutPackReportData={run}
            themeShade="s1"
          />
        }
        ListEmptyComponent={
          <PVLEmptyListView title={localText.empty.title} subTitle={localText.empty.subTitle} />
        }
        onScroll={onScroll}
        scrollEventThrottle={16}
        contentContainerStyle={styles.list}
      />
      <PVLScreenFoot>
        <PVLButton
          tag="p"
          size="l"
          iconL="play"
          title={localText.performButton}
          onPress={() => openRoute('WorkoutPerformScreen', identity)}
        />
      </PVLScreenFoot>
      {scrollOverlay}
    </PVLScreen>
  );
}

type WorkoutBlocProps = {
  blocData: WorkoutBlock;
  blockIndex: number;
  /**
   * Gets the complete position. A press on the third exercise of the second block reports
   * blockIndex 1 and exerciseIndex 2, both counted from 0, along with the exercise's id.
   */
  onExercisePress(pressed: PressedExercise): void;
  style?: StyleProp<ViewStyle>;
};

/**
 * The superset line with its number of rounds appears only for a superset. Exercises are keyed by
 * position, as the same exercise may occur twice in a block.
 */
function WorkoutBloc({ blocData, blockIndex, onExercisePress, style }: WorkoutBlocProps) {
  const { localText } = useTranslation('WorkoutBloc');
  return (
    <View style={[styles.block, style]}>
      <View style={styles.head}>
        {isSuperset(blocData) ? (
          <View style={styles.superset}>
            <PVLLabel tag="b2" themeShadeAlt="training.superset">
              {localText.superset}
            </PVLLabel>
            <PVLIcon name="repeat-variant" size={16} themeShadeAlt="training.superset" />
            <PVLLabel tag="b2" themeShadeAlt="training.superset">
              {blocData.supersetRepetition}
            </PVLLabel>
          </View>
        ) : null}
        <PVLLabel empty tag="h5">
          {blocData.name}
        </PVLLabel>
        <TrainingRestTime type="exerciseRecoveryTime" duration={blocData.exerciseRecoveryTime} />
      </View>
      {blocData.exercises.map((exercise, index) => (
        <BlocExerciseLine
          key={index}
          exercise={exercise}
          exerciseIndex={index}
          onPress={(exerciseIndex, blockExerciseId) =>
            onExercisePress({ blockIndex, exerciseIndex, blockExerciseId })
          }
        />
      ))}
    </View>
  );
}

type BlocExerciseLineProps = {
  exercise: BlockExercise;
  exerciseIndex: number;
  /**
   * Passes only what the line itself knows; the block supplies its own index.
   */
  onPress(exerciseIndex: number, blockExerciseId: string): void;
};

function BlocExerciseLine({ exercise, exerciseIndex, onPress }: BlocExerciseLineProps) {
  // Large text gets a second line for the name, which would otherwise be cut off after a few
  // words.
  const isTextLarge = useIsTextLarge();
  // Worked out during the render, so a row needs neither state nor a load of its own.
  const uri = getExerciseThumbnailSync(exercise.pictureFileName, exercise.videoLink);
  return (
    <Touchable onPress={() => onPress(exerciseIndex, exercise.id)} style={styles.row}>
      <PictureThumbnail source={{ uri }} style={styles.picture} />
      <View style={styles.texts}>
        <PVLLabel tag="s1" numberOfLines={isTextLarge ? 2 : 1}>
          {exercise.name}
        </PVLLabel>
        <SeriesFormatPreview exercise={exercise} />
      </View>
    </Touchable>
  );
}

/**
 * Joins the short texts of an exercise's series into a single line, which is cut at the end if it
 * is too long.
 */
function SeriesFormatPreview({ exercise }: { exercise: BlockExercise }) {
  const { localText } = useTranslation('SeriesFormatPreview');
  const trainingData = useTrainingData();
  return (
    <PVLLabel tag="c1Mono" odd="t2" numberOfLines={1}>
      {previewSeries(exercise, trainingData, localText.commented).join(measureSeparator)}
    </PVLLabel>
  );
}

/**
 * The bottom padding of the list equals the height of the fading foot, so the last block can be
 * scrolled clear of it. The texts take the width left beside the picture, which makes a long name
 * wrap or end there and not run out of the row.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: fadingHeight },
  block: { gap: 12, padding: 16 },
  head: { gap: 4 },
  superset: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 48, height: 48, borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
});
