/*
 * Lets a decimal number be typed, or stepped with a minus and a plus button. Both routes go
 * through boundedNumberText with the bounds and on to onChange. No number is stored here, so a
 * press takes effect only once the caller hands the reported text back as value.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { getNumberFormatDecimalSeparator } from '@/localization/formats';
import { shadeOf } from '@/ui/nvl/shades/shadeRules';
import { NVLViewSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { boundedNumberText, steppedNumberText } from '@/ui/shared/typing/numberText';
import { useTypedText } from '@/ui/shared/typing/useTypedText';
import { foundFontFamily } from '@/ui/theme/foundFontFamily';
import { type NVLShade, useNVLTheme } from '@/ui/theme/NVLThemeProvider';

type NVLFloatInputProps = {
  value: number | string;
  minValue: number;
  maxValue: number;
  /** Receives a text with a decimal point, empty for no number. Also called when first shown. */
  onChange?: (value: string) => void;
  disabled?: boolean;
  themeShade?: NVLShade;
  /** Says what the number is. */
  'aria-label'?: string;
};

/** A decimal number from 0 upwards, typed or stepped by 1. The caller owns the value. */
export function NVLFloatInput({
  value,
  minValue,
  maxValue,
  onChange,
  disabled = false,
  themeShade = 'surface',
  'aria-label': label,
}: NVLFloatInputProps) {
  const { palette } = useNVLTheme();
  const text = String(value);
  // The value carries a decimal point while the field shows the locale's separator: where that is
  // a comma, 2.5 shows as 2,5.
  const { shownText, noteTyped, noteLeft } = useTypedText(
    text.replace('.', getNumberFormatDecimalSeparator()),
  );
  const report = (input: string) => onChange?.(boundedNumberText(input, minValue, maxValue));

  // An effect event reads the latest text and onChange, so neither has to be a dependency of the
  // effect. As dependencies they would cause a further report at each new value or callback.
  const reportValue = useEffectEvent(() => report(text));
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever the bounds change
  useEffect(() => void reportValue(), [minValue, maxValue]);

  // The sign completes the name that is read out, such as "Weight +1". At its bound the icon turns
  // neutral but the button stays active, and a press there is still bounded by report.
  const renderStep = (name: string, step: number, sign: string, bound: number) => (
    <Touchable
      aria-label={`${label ?? ''} ${sign}1`.trim()}
      disabled={disabled}
      onPress={() => report(steppedNumberText(text, step))}
      style={styles.button}
    >
      <NVLIcon
        name={name}
        themeShade={themeShade}
        themeShadeAlt={disabled || text === String(bound) ? 'neutral' : 'c1'}
      />
    </Touchable>
  );

  // The lines beside the input take a shade other than the row's own, as they would not show
  // against the same one.
  const gapShade = themeShade === 'background' ? 'surface' : 'background';
  return (
    <NVLViewSurface themeShade={themeShade} style={styles.row}>
      {renderStep('minus', -1, '−', minValue)}
      <TextInput
        aria-label={label}
        keyboardType="decimal-pad"
        editable={!disabled}
        value={shownText}
        onChange={noteTyped}
        onChangeText={report}
        onBlur={noteLeft}
        style={[
          styles.input,
          { color: palette.surface.on, borderColor: shadeOf(palette, gapShade, 'background').raw },
        ]}
      />
      {renderStep('plus', 1, '+', maxValue)}
    </NVLViewSurface>
  );
}

/**
 * The minWidth of 0 lets the input shrink between the two buttons of 56; in a browser an input
 * otherwise keeps its own minimum width in a row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  button: { width: 56, alignItems: 'center', justifyContent: 'center' },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 50,
    paddingVertical: 0,
    borderLeftWidth: 4,
    borderRightWidth: 4,
    fontFamily: foundFontFamily(),
    fontSize: 18,
    textAlign: 'center',
  },
});
