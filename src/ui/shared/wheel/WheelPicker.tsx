/*
 * Shows options as a scrolling column and reports the one that stops in the middle. The scroll
 * offset is a shared value from useWheelMotion, from which the rows style themselves without a
 * React render. React state changes only when the centre enters another block of rows, when the
 * wheel rests or when the frame is measured. Dragging, keys and accessibility actions all end in
 * onRest, which stores the row and passes its value on. Rows are placed absolutely in a content as
 * high as all options together, so mounting just some of them moves nothing.
 */
import {
  type ReactElement,
  type ReactNode,
  useEffectEvent,
  useLayoutEffect,
  useState,
} from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useTranslation } from '@/localization/LocalizationProvider';
import { nearestOption, type WheelOption } from './nearestOption';
import { useWheelMotion } from './useWheelMotion';
import { frameHeight, rowAt, rowHeight, rowStyle } from './wheelGeometry';

export type WheelPickerProps<Value extends string | number> = {
  /**
   * The values serve as React keys, so each may occur only once.
   */
  options: readonly WheelOption<Value>[];
  /** The value whose row is centred at first. */
  value?: Value | null;
  /** Receives the value on which the wheel has come to rest, when it is another than before. */
  onValueChange: (value: Value) => void;
  /** Says when the member takes hold of the wheel, and when it is at rest again. */
  onMoving?: (isMoving: boolean) => void;
  style?: StyleProp<ViewStyle>;
  'aria-label'?: string;
};

export type WheelKit = {
  renderLabel: (label: string | number) => ReactNode;
  /** Frames the centre row, above and below. */
  separator: ReactElement;
};

/** Rows are mounted in blocks: the centre's own and its two neighbours. */
const blockSize = 10;

/** A drum of rows whose centre row is the choice. */
export function WheelPicker<Value extends string | number>({
  options,
  value,
  onValueChange,
  onMoving,
  style,
  'aria-label': label,
  renderLabel,
  separator,
}: WheelPickerProps<Value> & WheelKit) {
  const { localText } = useTranslation('General');
  // Kept from the first render: a later value or other options don't move the wheel, so a caller
  // who needs that gives it another key.
  const [startIndex] = useState(() => nearestOption(options, value));
  const [halfHeight, setHalfHeight] = useState(frameHeight / 2);
  const [block, setBlock] = useState(Math.floor(startIndex / blockSize));
  const [index, setIndex] = useState(startIndex);
  // No row has index -1, so the first rest is reported even on the row the wheel opened on.
  const [reported, setReported] = useState(-1);

  const { offset, turnBy, placeAt, scrollProps } = useWheelMotion({
    startIndex,
    lastIndex: options.length - 1,
    onStart: () => onMoving?.(true),
    onRest: (restIndex) => {
      // Comes before the early return below, so a wheel that falls back to its old row is still
      // told to be at rest.
      onMoving?.(false);
      setIndex(restIndex);
      const option = options[restIndex];
      // Without options lastIndex is -1, and so is restIndex, which finds no option. A second rest
      // on the same row stops here too.
      if (!option || restIndex === reported) return;
      setReported(restIndex);
      onValueChange(option.value);
    },
  });

  useAnimatedReaction(
    () => Math.floor(rowAt(offset.get()) / blockSize),
    (centre, before) => {
      // Crosses to the React thread once per block and not at each scroll event: offset 400 is row
      // 10 and starts block 1.
      if (centre !== before) scheduleOnRN(setBlock, centre);
    },
    [offset],
  );

  // A list cut short by its old height has lost its place near the end.
  const keepPlace = useEffectEvent(() => placeAt(index));
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever the height changes
  useLayoutEffect(() => keepPlace(), [halfHeight]);

  // The blank space that lets the first and last rows reach the centre. In a frame of 220 it is
  // 110 - 20 = 90, so the furthest offset is 180 + 40 × n - 220 = 40 × (n - 1), the last row's
  // own.
  const emptyBand = halfHeight - rowHeight / 2;
  // Block 2 mounts rows 10 to 39. Block 0 would start at -10, which slice would count from the
  // end.
  const firstRow = Math.max(0, (block - 1) * blockSize);
  return (
    <View
      accessible
      role="slider"
      tabIndex={0}
      aria-label={label || localText.choice}
      aria-valuemin={0}
      aria-valuemax={options.length - 1}
      aria-valuenow={index}
      aria-valuetext={String(options[index]?.label ?? '')}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        turnBy(nativeEvent.actionName === 'increment' ? 1 : -1)
      }
      onKeyDown={(event) => {
        const rows = rowsOfKey[event.nativeEvent.key];
        // Other keys, such as Tab, keep their usual effect.
        if (!rows) return;
        event.preventDefault();
        turnBy(rows);
      }}
      onLayout={({ nativeEvent }) => setHalfHeight(nativeEvent.layout.height / 2)}
      style={[styles.frame, style]}
    >
      <Animated.ScrollView
        {...scrollProps}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ height: 2 * emptyBand + options.length * rowHeight }}
      >
        {options.slice(firstRow, (block + 2) * blockSize).map((option, place) => (
          <WheelRow
            key={option.value}
            index={firstRow + place}
            offset={offset}
            halfHeight={halfHeight}
          >
            {renderLabel(option.label)}
          </WheelRow>
        ))}
      </Animated.ScrollView>
      <View style={[styles.line, { top: emptyBand }]}>{separator}</View>
      <View style={[styles.line, { top: emptyBand + rowHeight }]}>{separator}</View>
    </View>
  );
}

/**
 * The infinite steps rely on useWheelMotion, which clamps the target row to 0 and lastIndex.
 */
const rowsOfKey: Record<string, number | undefined> = {
  ArrowDown: 1,
  ArrowUp: -1,
  PageDown: 5,
  PageUp: -5,
  Home: Number.NEGATIVE_INFINITY,
  End: Number.POSITIVE_INFINITY,
};

type WheelRowProps = {
  /**
   * The place among all options, not among the mounted ones.
   */
  index: number;
  offset: SharedValue<number>;
  halfHeight: number;
  children: ReactNode;
};

/**
 * With halfHeight 110, row 3 has its top at 210 and its middle at 230. At its offset of 120 that
 * middle lies at 110, the centre of the frame.
 */
function WheelRow({ index, offset, halfHeight, children }: WheelRowProps) {
  const turned = useAnimatedStyle(
    () => rowStyle(offset.get(), index, halfHeight),
    [offset, index, halfHeight],
  );
  return (
    <Animated.View
      renderToHardwareTextureAndroid
      style={[styles.row, { top: halfHeight + (index - 0.5) * rowHeight }, turned]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { height: frameHeight, flexShrink: 1, overflow: 'hidden' },
  line: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  row: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: rowHeight,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
