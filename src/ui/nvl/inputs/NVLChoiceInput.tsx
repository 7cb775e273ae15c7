/*
 * Shows options as buttons, in a row when the longest word fits an equal share of the measured
 * width and in a column otherwise. The choice lives here after the first render: a press stores
 * the new value and reports it, and later changes of initialValue have no effect.
 */
import { useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { NVLButton } from '@/ui/nvl/buttons/NVLButton';
import type { NVLLabelStyle } from '@/ui/nvl/text/NVLLabel';
import type { ChoiceOption, ChoiceValue } from '@/ui/shared/inputs/ChoiceOption';
import type { NVLShade } from '@/ui/theme/NVLThemeProvider';

type NVLChoiceInputProps<Value extends ChoiceValue> = {
  options?: readonly ChoiceOption<Value>[];
  initialValue?: Value | null;
  onValueChange?: (value: Value | null) => void;
  /** Lets a press on the chosen button clear the choice. */
  enableUnselect?: boolean;
  /** The surface of the buttons that are not chosen. */
  themeShade?: NVLShade;
  style?: StyleProp<ViewStyle>;
  textStyle?: NVLLabelStyle;
};

/** A row of buttons of which one is chosen. */
export function NVLChoiceInput<Value extends ChoiceValue>({
  options,
  initialValue = null,
  onValueChange,
  enableUnselect = true,
  themeShade = 'surface',
  style,
  textStyle,
}: NVLChoiceInputProps<Value>) {
  const [chosen, setChosen] = useState(initialValue);
  // Infinite until the first layout, so the buttons start as a row and stack once the measured
  // width proves too small.
  const [width, setWidth] = useState(Number.POSITIVE_INFINITY);
  const { fontScale } = useWindowDimensions();
  if (!options) return null;

  // Large letters and long words need the whole width.
  const share = (width - gap * (options.length - 1)) / options.length;
  // Three options in a width of 330 get (330 - 30) / 3 = 100 each. A word of 10 letters needs 80 +
  // 12 = 92 and fits; at a font scale of 1.2 it needs 96 + 12 = 108, and the buttons stack.
  const isRow = widestWord(options) * fontScale + margins <= share;

  const choose = (value: Value) => {
    // Without unselecting, a press on the chosen button reports the same value again.
    const next = enableUnselect && value === chosen ? null : value;
    setChosen(next);
    onValueChange?.(next);
  };

  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.buttons, isRow && styles.row, style]}
    >
      {options.map(({ value, label }) => (
        <NVLButton
          key={String(value)}
          title={label}
          aria-pressed={value === chosen}
          unfilledStyle={value !== chosen}
          themeShadeBackground={themeShade}
          hideLoader
          onPress={() => choose(value)}
          style={[styles.button, isRow && styles.share]}
          textStyle={textStyle}
        />
      ))}
    </View>
  );
}

const gap = 15;
const letterWidth = 8;
const margins = 12;

/** About what the longest word takes. */
const widestWord = (options: readonly ChoiceOption<ChoiceValue>[]): number =>
  Math.max(...options.flatMap(({ label }) => label.split(' ')).map(({ length }) => length)) *
  letterWidth;

const styles = StyleSheet.create({
  buttons: { gap },
  row: { flexDirection: 'row' },
  button: { minHeight: 48, paddingHorizontal: 4, borderWidth: 0, borderRadius: 8 },
  share: { flex: 1 },
});
