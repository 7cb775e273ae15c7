/*
 * Draws one series of a workout as a row that can be ticked, edited and long-pressed. The outer
 * component drops rows without a report; the inner one derives what it shows from that report and
 * sends presses to the functions of the workout context. No tick is kept in local state, so the
 * row turns to done only when a changed `exerciseReport` comes in through the props. The
 * background, the bullet and the check button take the same `isDone`, and each animates towards it
 * on its own.
 */
import { type ReactNode, useState } from 'react';
import {
  Animated,
  Easing,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useAction } from '@/app/loading/useAction';
import type { ExerciseReport } from '@/stores/training/exerciseApi';
import { LittleProgress } from '@/ui/pvl/progress/PVLProgress';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { SeriesValueCells } from '../live-and-editor/SeriesValueCells';
import type { SeriesRowProps } from '../live-and-editor/TrainingBlocksContext';
import { useTimedValue } from '../live-and-editor/useTimedValue';
import { useContextWorkoutPerform } from './WorkoutPerformContext';

/** One series to tick. It shows what the server has accepted, and a spinner until then. */
export function WorkoutPerformSeriesFormat(props: SeriesRowProps) {
  // Passed one by one, so that the compiler skips the rows that a tick has not changed.
  const { exerciseReport, name, seriesIndex, disableActions } = props;
  // `Row` calls its hooks without conditions, so a missing report has to be dealt with here,
  // before any of them runs.
  if (!exerciseReport) return null;
  return (
    <Row
      exerciseReport={exerciseReport}
      name={name}
      seriesIndex={seriesIndex}
      disableActions={disableActions}
    />
  );
}

type RowProps = SeriesRowProps & { exerciseReport: ExerciseReport };

function Row({ exerciseReport, name, seriesIndex, disableActions }: RowProps) {
  const { editExerciseReport, editExerciseReportFormat, optionActionSeries } =
    useContextWorkoutPerform();
  const { id: exerciseReportId, format, formatOrigin } = exerciseReport;
  const isDone = Boolean(exerciseReport.isDone);

  // One press both ticks and unticks: a series that is not done is sent with the current time as
  // its `reportDate`, a done one with null. The time is taken when the action runs, not when the
  // row renders.
  const [toggle, isToggling] = useAction(() =>
    editExerciseReport({ exerciseReportId, reportDate: isDone ? null : new Date().toISOString() }),
  );
  // Each action has its own pending flag. The check button joins the three, so it is disabled and
  // spins during an edit or a long press too, not just during a tick.
  const [edit, isEditing] = useAction(() => editExerciseReportFormat({ exerciseReportId, format }));
  const [offerActions, isOffering] = useAction(() => optionActionSeries({ exerciseReportId }));

  // The background is the first child so that the others are painted over it, and the row's hidden
  // overflow cuts off the part that is slid out. The bullet tests for undefined because 0 is the
  // index of the first series.
  return (
    <View style={styles.row}>
      <WorkoutPerformSeriesFormatBackground isDone={isDone} />
      {seriesIndex === undefined ? null : (
        <WorkoutPerformSeriesBullet index={seriesIndex} isDone={isDone} />
      )}
      <SeriesValueCells
        name={name}
        values={format}
        planned={formatOrigin}
        isDone={isDone}
        onPress={edit}
        onLongPress={disableActions ? undefined : offerActions}
      />
      <WorkoutPerformSeriesReportButton
        aria-label={name}
        isDone={isDone}
        isLoading={isToggling || isEditing || isOffering}
        onPress={toggle}
      />
    </View>
  );
}

/**
 * Made once for the module, so that each render hands the same function to `useTimedValue`.
 */
const slideEasing = Easing.out(Easing.cubic);

/** The colour of a done series, which slides in from the left. */
function WorkoutPerformSeriesFormatBackground({ isDone }: { isDone: boolean }) {
  const { palette } = useContextTheme();
  // The window's width is a first guess, used until `onLayout` measures the row. A measured 0
  // keeps the previous width, and fractions are rounded up, so that no thin strip of colour stays
  // visible at the left edge.
  const [width, setWidth] = useState(useWindowDimensions().width);
  // 0 is in place and 1 is a full width to the left. In a row 360 wide, an undone series rests at
  // -360, passes -180 at 0.5 and ends at 0 when done.
  const progress = useTimedValue(isDone ? 0 : 1, 1000, slideEasing);
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [0, -width] });
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setWidth(Math.ceil(nativeEvent.layout.width) || width)}
      style={[
        StyleSheet.absoluteFill,
        { backgroundColor: palette['training.seriesDone'].raw, transform: [{ translateX }] },
      ]}
    />
  );
}

function WorkoutPerformSeriesBullet({ index, isDone }: { index: number; isDone: boolean }) {
  return (
    <DoneCircle isDone={isDone} style={styles.bullet}>
      <PVLLabel tag="s1" {...toneOnCircle(isDone)}>
        {index + 1}
      </PVLLabel>
    </DoneCircle>
  );
}

type ButtonProps = { isDone: boolean; isLoading: boolean; onPress(): void; 'aria-label': string };

function WorkoutPerformSeriesReportButton({
  isDone,
  isLoading,
  onPress,
  'aria-label': label,
}: ButtonProps) {
  // The spinner and the check icon share this tone, so both stand out on the circle in either
  // state.
  const tone = toneOnCircle(isDone);
  return (
    <Touchable
      role="checkbox"
      aria-label={label}
      aria-checked={isDone}
      aria-busy={isLoading}
      disabled={isLoading}
      onPress={() => onPress()}
      style={styles.button}
    >
      <DoneCircle isDone={isDone} style={styles.check}>
        {isLoading ? (
          <LittleProgress {...tone} shade="on" />
        ) : (
          <PVLIcon name="check" size={16} {...tone} />
        )}
      </DoneCircle>
    </Touchable>
  );
}

type DoneCircleProps = { isDone: boolean; style: StyleProp<ViewStyle>; children: ReactNode };

const circleEasing = Easing.inOut(Easing.exp);

/** The shade and tone of what stands on a `DoneCircle`. */
const toneOnCircle = (isDone: boolean) =>
  isDone
    ? ({ themeShade: 's1i', odd: 't1' } as const)
    : ({ themeShade: 'sc2', odd: 't2' } as const);

/** Fades from grey to green when its series is done. */
function DoneCircle({ isDone, style, children }: DoneCircleProps) {
  const { palette } = useContextTheme();
  // The base circle keeps its colour, and the layer above it fades in or out in half the time of
  // the row's slide. The children come after that layer, otherwise it would cover them.
  const opacity = useTimedValue(isDone ? 1 : 0, 500, circleEasing);
  return (
    <View style={[styles.circle, { backgroundColor: palette.sc2.raw }, style]}>
      <Animated.View
        style={[styles.fill, { backgroundColor: palette['training.seriesDone'].on, opacity }]}
      />
      {children}
    </View>
  );
}

/**
 * A radius of 32 is more than half of either circle's height, so the check is round and a bullet
 * widened by a long number becomes a pill. `circle` does not clip its content, so `fill` needs the
 * same radius.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 12, overflow: 'hidden' },
  bullet: { minWidth: 24, minHeight: 24, paddingHorizontal: 4, marginRight: 8 },
  button: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 12 },
  check: { width: 32, height: 32 },
  circle: { alignItems: 'center', justifyContent: 'center', borderRadius: 32 },
  fill: { position: 'absolute', inset: 0, borderRadius: 32 },
});
