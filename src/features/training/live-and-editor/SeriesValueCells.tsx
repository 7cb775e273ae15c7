/*
 * Draws the values of one series as a row of boxes that together form one button, with a press and
 * a long press. seriesCells makes the cells from the values and the plan; they feed both the
 * visible texts and the label for a screen reader, and a prompt takes their place when there are
 * none. Being done changes the shade of the texts and fades the boxes behind them. The touch
 * handlers around the button share one flag, which keeps a long press from also causing a click.
 */
import { type ReactNode, useRef } from 'react';
import { Animated, Easing, type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { type SeriesValues, useTrainingData } from '@/stores/reference/trainingData';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { thinLine } from '@/ui/shared/layout/thinLine';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { SeriesDifference } from '../shared/series/SeriesDifference';
import { type SeriesCell, seriesCells } from '../shared/series/seriesTexts';
import { useTimedValue } from './useTimedValue';

type SeriesValueCellsProps = {
  /** Names the series for a screen reader, which would else say the same values for each. */
  name: string;
  values?: SeriesValues | null;
  planned?: SeriesValues | null;
  isDone?: boolean;
  onPress(): void;
  onLongPress?(): void;
};

/**
 * The sign is added here, so differenceText is expected without one. A text of "12" with a
 * difference of -2 and a differenceText of "2" reads "12 −2"; with a difference of 0 it reads
 * "12".
 */
const readCell = ({ text, difference, differenceText }: SeriesCell) =>
  difference === 0 ? text : `${text} ${difference > 0 ? '+' : '−'}${differenceText}`;

/** A series' values in boxes, which fade when it is done. */
export function SeriesValueCells({
  name,
  values,
  planned,
  isDone = false,
  onPress,
  onLongPress,
}: SeriesValueCellsProps) {
  const { localText } = useTranslation('WorkoutPerformSeriesFormat');
  const cells = seriesCells(values, planned, useTrainingData());
  const content = cells.length > 0 ? cells.map(readCell) : [localText.enterSeriesFormats];
  const themeShade = isDone ? 'training.seriesDone' : 's1';
  // Heads for 0 when the series is done and for 1 when it is not. Only the box behind the texts
  // gets this opacity, so the values stay visible.
  const opacity = useTimedValue(isDone ? 0 : 1, 1000, isDone ? fadeOut : fadeIn);

  // Set by the long press, read when the finger lifts and cleared at the next touch. Without the
  // clearing, a later short tap would lose its click. It is a ref because no render depends on it.
  const isHeld = useRef(false);
  // Also without a handler, or the long press would count as a press.
  const hold = () => {
    isHeld.current = true;
    onLongPress?.();
  };
  // A browser clicks where the finger is lifted, which by then is on the sheet that has opened.
  const release = (event: GestureResponderEvent) => {
    // Preventing the default of a touch end stops the browser from making a click out of it. That
    // works only while the event can be cancelled, hence the check.
    if (isHeld.current && event.cancelable) event.preventDefault();
  };

  return (
    <View
      onTouchStart={() => {
        isHeld.current = false;
      }}
      onTouchEnd={release}
      style={styles.area}
    >
      <Touchable
        aria-label={[name, ...content].join(', ')}
        onPress={() => onPress()}
        onLongPress={hold}
        style={styles.cells}
      >
        {cells.length === 0 ? (
          <Cell opacity={opacity}>
            <PVLLabel tag="s1" themeShade={themeShade} odd="t2" textAlign="center">
              {localText.enterSeriesFormats}
            </PVLLabel>
          </Cell>
        ) : null}
        {cells.map((cell) => (
          <Cell key={cell.key} opacity={opacity}>
            <PVLLabel tag="s1" themeShade={themeShade} numberOfLines={1}>
              {cell.text}
            </PVLLabel>
            <SeriesDifference cell={cell} ground={isDone ? 'training.seriesDone' : 's2'} />
          </Cell>
        ))}
      </Touchable>
    </View>
  );
}

/**
 * Moves fast at first and then settles, while fadeIn starts slowly and speeds up. Both are made
 * once, outside the component, so each render passes on the same functions.
 */
const fadeOut = Easing.out(Easing.exp);
const fadeIn = Easing.in(Easing.exp);

/**
 * The box is a sibling placed behind the children, not their parent. An opacity on a parent would
 * fade the texts as well.
 */
function Cell({ opacity, children }: { opacity: Animated.Value; children: ReactNode }) {
  const { s2, b1 } = useContextTheme().palette;
  return (
    <View style={styles.cell}>
      <Animated.View
        style={[styles.box, { backgroundColor: s2.raw, borderColor: b1.raw, opacity }]}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  cells: { flexDirection: 'row', gap: 4, paddingVertical: 4 },
  // A difference that does not fit beside its value goes below it.
  cell: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    padding: 2,
  },
  box: { position: 'absolute', inset: 0, borderWidth: thinLine, borderRadius: 12 },
});
