/*
 * Renders one training block as a scrolling list. The route picks the block, and
 * getReportBlockItems turns it into items: exercises with all their series, or the loops of a
 * superset with one series for each exercise. The series rows, the edits and the sheets come from
 * useTrainingBlocks, so the same views serve each kind of training, and kind itself decides some
 * texts and the layout. Presses are passed on to functions of that context with the id or entry
 * concerned; nothing here changes a block directly.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { useThumbnailPicture } from '@/app/media/getExerciseThumbnail';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import {
  getReportBlockItems,
  type SupersetLoop,
} from '@/stores/training/buildWorkoutReportBlockData';
import { isSuperset } from '@/stores/training/workoutApi';
import type {
  WorkoutReportBlock,
  WorkoutReportBlockExercise,
} from '@/stores/training/workoutReportApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLButtonRound } from '@/ui/pvl/buttons/PVLButtonRound';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { PVLLabelCollapse } from '@/ui/pvl/text/PVLLabelCollapse';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { PictureThumbnailVideo } from '../shared/PictureThumbnailVideo';
import { TrainingRestTime } from '../shared/series/TrainingRestTime';
import { findBlock } from './blockLookups';
import { repetitionOptions } from './ModalSupersetRepetitionSelect';
import { useShownBlocks, useTrainingBlocks } from './TrainingBlocksContext';
import { TrainingEmptyBlock } from './TrainingEmptyViews';

/** The tab of a block that has just been deleted shows the first one until it is gone. */
export function TrainingBlockTab({ route }: { route: { name: string } }) {
  const { blocks } = useShownBlocks();
  // The name of a route is the id of its block. With no blocks left, at(0) is undefined as well
  // and the tab renders nothing.
  const block = findBlock({ blocks }, route.name) ?? blocks.at(0);
  return block ? <BlockList block={block} /> : null;
}

/**
 * Only a superset loop has the key supersetLoopIndex, so testing for it picks the right view and
 * narrows the type. A rest is drawn before each item but the first: three items have two rests
 * between them, and the foot adds one after the last.
 */
function BlockList({ block }: { block: WorkoutReportBlock }) {
  const isLive = useTrainingBlocks().kind === 'Perform';
  // The later style wins, so a live training gets a bottom padding of 128 in place of 16. This
  // lets the last button scroll clear of what lies over the end of the list.
  const content = useSafeAreaStyle([styles.content, isLive && styles.aboveCountdown]);
  // A block with exercises gets the foot, and so does an empty superset in a live training. An
  // empty plain block, or an empty superset in another kind of training, shows the empty view
  // instead.
  const hasFooter = block.exercises.length > 0 || (isLive && isSuperset(block));
  return (
    <FlatList
      data={getReportBlockItems(block)}
      keyExtractor={({ id }) => id}
      initialNumToRender={3}
      windowSize={7}
      contentContainerStyle={content}
      renderItem={({ item, index }) => (
        <>
          {index > 0 ? <TrainingBlockRestTime blockData={block} /> : null}
          {'supersetLoopIndex' in item ? (
            <TrainingSupersetLoopItem itemData={item} />
          ) : (
            <TrainingExerciseItem itemData={item} />
          )}
        </>
      )}
      ListFooterComponent={
        hasFooter ? (
          <TrainingExercisesFooter blockData={block} />
        ) : (
          <TrainingEmptyBlock blockData={block} />
        )
      }
    />
  );
}

/** The rest between a block's exercises or loops. A press changes it. */
function TrainingBlockRestTime({ blockData }: { blockData: WorkoutReportBlock }) {
  // The time is displayed for a null duration too, or there would be nothing to press for a block
  // that has no rest yet.
  const { editBlockRestTime } = useTrainingBlocks();
  const [edit] = useAction(() => editBlockRestTime({ blockId: blockData.id }));
  return (
    <Touchable onPress={() => edit()} style={styles.blockRest}>
      <TrainingRestTime displayIfNull duration={blockData.exerciseRecoveryTime} />
    </Touchable>
  );
}

/** An exercise of a plain block, with all its series. */
function TrainingExerciseItem({ itemData }: { itemData: WorkoutReportBlockExercise }) {
  const { localText } = useTranslation('WorkoutPerformExerciseAddSeries');
  // SeriesRow is a component that arrives through the context. It has to stay the same function
  // between renders, or React would unmount the rows and drop their state.
  const { SeriesRow, addSeries } = useTrainingBlocks();
  // The id is that of the entry in this block, not of the exercise inside it. The rows below are
  // named from 1, so the second series of "Squat" is called "Squat 2".
  const [add, isAdding] = useAction(() => addSeries({ blockExerciseId: itemData.id }));
  return (
    <PVLViewSurface themeShade="s1" style={styles.card}>
      <TrainingExerciseItemHeader itemData={itemData} />
      {itemData.exerciseReports.map((series, index) => (
        <SeriesRow
          key={series.id}
          exerciseReport={series}
          name={`${itemData.exercise.name ?? ''} ${index + 1}`}
          seriesIndex={index}
        />
      ))}
      <PVLButton
        tag="t"
        title={localText.addSeries}
        loading={isAdding}
        onPress={() => add()}
        style={styles.add}
      />
    </PVLViewSurface>
  );
}

/** One round of a superset: each of its exercises with the series of that round. */
function TrainingSupersetLoopItem({ itemData }: { itemData: SupersetLoop }) {
  // kind becomes part of the key for the texts: 'Perform' gives WorkoutPerformSupersetLoopItem.
  // Another kind needs texts under a key built in the same way.
  const { kind, SeriesRow } = useTrainingBlocks();
  const { localText } = useTranslation(`Workout${kind}SupersetLoopItem`);
  // The index counts from 0 and the display from 1, so index 2 is shown as round 3. The same
  // number ends the name of each row. An entry has just the one series of this round, so its row
  // gets no index, its actions are disabled and the card has no button for adding a series.
  const number = itemData.supersetLoopIndex + 1;
  return (
    <PVLViewSurface themeShade="s4" style={styles.loop}>
      <View style={styles.heading}>
        <PVLIcon name="repeat-variant" themeShade="s4" />
        <PVLLabel tag="o2" themeShade="s4">
          {fillString(localText.superset, number)}
        </PVLLabel>
      </View>
      {itemData.exercises.map((entry) => (
        <PVLViewSurface key={entry.id} themeShade="s1" style={styles.cardInLoop}>
          <TrainingExerciseItemHeader itemData={entry} isSuperset />
          <SeriesRow
            exerciseReport={entry.exerciseReport}
            name={`${entry.exercise.name ?? ''} ${number}`}
            disableActions
          />
        </PVLViewSurface>
      ))}
    </PVLViewSurface>
  );
}

/**
 * Within the header isSuperset is this flag. It hides the imported function of the same name,
 * which therefore cannot be called there.
 */
type HeaderProps = { itemData: WorkoutReportBlockExercise; isSuperset?: boolean };

/** The top of an exercise's card: its picture, name, rest and buttons, then the coach's note. */
function TrainingExerciseItemHeader({ itemData, isSuperset = false }: HeaderProps) {
  const historyTitle = useTranslation('ModalExerciseHistory').localText.title;
  const actionsTitle = useTranslation('General').localText.actions;
  const { displayExerciseHistory, displayExerciseActions } = useTrainingBlocks();
  // Renamed because exercise is a separate object: the actions work on the entry in the block,
  // while the picture, video and name belong to the exercise.
  const { id: blockExerciseId, exercise } = itemData;
  const [picture] = useThumbnailPicture(exercise.pictureFileName, exercise.videoLink);
  const [showHistory] = useAction(() => displayExerciseHistory(itemData));
  // The flag tells the actions whether the card stands in a loop or on its own.
  const [offerActions] = useAction(() => displayExerciseActions({ blockExerciseId, isSuperset }));
  // An exercise without a name gives an empty text, which keeps "null" out of the two labels
  // below. They end with the name because each card has the same two buttons, and a screen reader
  // could not tell them apart otherwise.
  const name = exercise.name ?? '';
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <PictureThumbnailVideo
          source={picture}
          videoUrl={exercise.videoLink}
          provider={exercise.provider}
          themeShade="s4"
          style={styles.picture}
        />
        <View style={styles.body}>
          <PVLLabel empty tag="h6" numberOfLines={2}>
            {name}
          </PVLLabel>
          <TrainingRestTime duration={exercise.seriesRecoveryTime} />
        </View>
        <PVLButtonRound
          icon="history"
          themeShade="s2"
          aria-label={`${historyTitle}, ${name}`}
          onPress={() => showHistory()}
        />
        <PVLButtonRound
          icon="dots-horizontal"
          themeShade="s2"
          aria-label={`${actionsTitle}, ${name}`}
          onPress={() => offerActions()}
        />
      </View>
      <PVLLabelCollapse text={exercise.formatComment} />
    </View>
  );
}

/**
 * Ends the list with the rest after the last item and the buttons that concern the whole block or
 * the training.
 */
function TrainingExercisesFooter({ blockData }: { blockData: WorkoutReportBlock }) {
  const { kind, addExercise, editSupersetRepetition, quit } = useTrainingBlocks();
  const { localText } = useTranslation(`Workout${kind}ExercisesFooter`);
  // Names the block for both adding an exercise and editing the repetition, so the two cannot act
  // on different blocks.
  const at = { blockId: blockData.id };
  const [editRepetition] = useAction(() => editSupersetRepetition(at));
  // quit takes no block, as it concerns the training as a whole. The button calls leave through an
  // arrow function, so the press event is not handed on as an argument.
  const [leave] = useAction(quit);
  // The button appears only for a repetition that the selection sheet offers, which is 2 to 5. A
  // block with 1, 6 or no value at all does not get it.
  const canRepeat = repetitionOptions.some(({ value }) => value === blockData.supersetRepetition);
  return (
    <View style={styles.footer}>
      <TrainingBlockRestTime blockData={blockData} />
      <PVLButton title={localText.addExercise} onPress={() => addExercise(at)} />
      {canRepeat ? (
        <PVLButton
          iconL="repeat"
          title={localText.editSupersetRepetition}
          onPress={() => editRepetition()}
        />
      ) : null}
      <PVLButton tag="t" title={localText.finishWorkout} onPress={() => leave()} />
    </View>
  );
}

/**
 * aboveCountdown only replaces the bottom padding of content, so it must come after it where the
 * two are combined. blockRest is at least 44 high, which leaves a short line of text with enough
 * room to be pressed.
 */
const styles = StyleSheet.create({
  content: { paddingTop: 8, paddingBottom: 16, paddingHorizontal: 8 },
  aboveCountdown: { paddingBottom: 128 },
  card: { overflow: 'hidden' },
  add: { alignSelf: 'flex-start' },
  header: { gap: 8, padding: 12, paddingBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: { width: 56, height: 56, borderRadius: 8 },
  body: { flex: 1, gap: 2, paddingLeft: 4 },
  footer: { gap: 8 },
  blockRest: {
    alignSelf: 'center',
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 16,
  },
  loop: { gap: 4, padding: 4, borderRadius: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 8 },
  cardInLoop: { overflow: 'hidden', paddingBottom: 8 },
});
