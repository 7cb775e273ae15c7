/*
 * Lets a member set a number by typing or by buttons that add fixed steps, with an optional choice
 * of unit. Typing, stepping and changing the unit all end in `change`, which cleans the text,
 * holds it within the limits, stores it for display and reports it as a number. The text and the
 * unit live here: the initial props only seed them, so later values of those props do not reach
 * the field. Measured widths decide whether the buttons stand beside the field and where the unit
 * goes.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, TextInput, useWindowDimensions, View } from 'react-native';
import { formatLocalNumber } from '@/localization/formats';
import { PVLTabButtons } from '@/ui/pvl/buttons/PVLTabButtons';
import { PVLSeparator, PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { ChoiceOption } from '@/ui/shared/inputs/ChoiceOption';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { cleanStringValue, displayString, plainNumberText } from '@/ui/shared/typing/numberText';
import { useTypedText } from '@/ui/shared/typing/useTypedText';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';

type UnitOption = ChoiceOption & { unitLabel: string };

type PVLInputStepperProps = {
  label?: string;
  initialValue: number;
  unit?: string;
  minValue?: number;
  maxValue?: number;
  /**
   * Negative steps go to the left of the field or above it, positive ones to the right or below; a
   * zero appears in neither group. Each step is also a React key, so the numbers must differ.
   */
  steps?: readonly number[];
  /** A change of unit reports the same number with the new unit: converting is the caller's. */
  onChange?: (value: number, unit?: string) => void;
  unitOptions?: readonly UnitOption[];
};

const narrowWidth = 300;
/** What a number such as 86,399 takes. */
const numberWidth = 64;
const unitHeight = 16;

export function PVLInputStepper({
  label,
  initialValue,
  unit: initialUnit,
  minValue,
  maxValue,
  steps = [-5, -1, 1, 5],
  onChange,
  unitOptions = [],
}: PVLInputStepperProps) {
  const { palette } = useContextTheme();
  const [unit, setUnit] = useState(initialUnit);
  const [text, setText] = useState(() =>
    displayString(cleanStringValue(plainNumberText(initialValue))),
  );
  // Infinity until the first layout, so the first render takes the wide form with the unit beside
  // the number.
  const [width, setWidth] = useState(Number.POSITIVE_INFINITY);
  const [fieldWidth, setFieldWidth] = useState(Number.POSITIVE_INFINITY);
  const [unitWidth, setUnitWidth] = useState(0);
  const { fontScale } = useWindowDimensions();
  // The limit grows with the member's font size: at a scale of 1.5 the row turns into a column
  // below 450.
  const isNarrow = width < narrowWidth * fontScale;
  // The unit sits 4 from the right edge, so these 8 also leave 4 between it and the number.
  const unitRoom = unitWidth > 0 ? unitWidth + 8 : 0;
  // For a unit 20 wide at scale 1, a field of 120 leaves 120 - 28 - 64 = 28, enough for equal
  // padding on both sides. A field of 100 leaves 8 for the left, and one of 90 gives -2, which
  // moves the unit below.
  const spareWidth = fieldWidth - unitRoom - numberWidth * fontScale;
  const isUnitBelow = spareWidth < 0;
  const { shownText, noteTyped, noteLeft } = useTypedText(text);

  const change = (typed: string, newUnit = unit) => {
    let plain = cleanStringValue(typed);
    // The limits hold on each keystroke, not just when the field is left. The upper one is checked
    // last and therefore wins if the two contradict each other.
    if (isBound(minValue) && Number(plain) < minValue) plain = plainNumberText(minValue);
    if (isBound(maxValue) && Number(plain) > maxValue) plain = plainNumberText(maxValue);
    setText(displayString(plain));
    onChange?.(Number(plain), newUnit);
  };

  // The stored text is in display form, so it is cleaned before it is added to. Going through
  // `change` keeps the limits: 98 plus 5 with a maximum of 100 ends at 100.
  const step = (by: number) => change(plainNumberText(Number(cleanStringValue(text)) + by));

  return (
    <View style={styles.column} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <PVLLabel tag="c2" empty>
        {label}
      </PVLLabel>
      {unitOptions.length > 0 ? (
        <PVLTabButtons
          themeShade="s4"
          options={unitOptions}
          initialValue={unitOptions.find(({ unitLabel }) => unitLabel === initialUnit)?.value}
          onValueChange={(_, { unitLabel }) => {
            setUnit(unitLabel);
            // `unit` still holds the old unit during this call, as a state update shows only in
            // the next render, so the new one is handed over.
            change(text, unitLabel);
          }}
        />
      ) : null}
      <PVLViewSurface themeShade="s1" style={isNarrow ? styles.narrow : styles.wide}>
        <ButtonSteppers steps={steps.filter((each) => each < 0)} onStep={step} />
        <View
          style={isNarrow ? undefined : styles.field}
          onLayout={({ nativeEvent }) => setFieldWidth(nativeEvent.layout.width)}
        >
          <TextInput
            aria-label={[label, unit].filter(Boolean).join(', ') || undefined}
            inputMode="decimal"
            selectTextOnFocus
            value={shownText}
            onChange={noteTyped}
            onChangeText={(typed) => change(typed)}
            onBlur={noteLeft}
            style={[
              styles.input,
              isUnitBelow
                ? { paddingBottom: unitHeight * fontScale }
                : // As much on the left keeps the number in the middle.
                  { paddingLeft: Math.min(spareWidth, unitRoom), paddingRight: unitRoom },
              PVLLabel.getStyleTag('h6', { color: palette.s1.on }),
            ]}
          />
          <View style={[styles.unit, isUnitBelow ? styles.below : styles.beside]}>
            <View onLayout={({ nativeEvent }) => setUnitWidth(nativeEvent.layout.width)}>
              <PVLLabel tag="c2" empty>
                {unit}
              </PVLLabel>
            </View>
          </View>
        </View>
        <ButtonSteppers steps={steps.filter((each) => each > 0)} onStep={step} />
      </PVLViewSurface>
    </View>
  );
}

/**
 * Tests for a finite number and not for truthiness, because 0 is a real limit.
 */
const isBound = (bound?: number): bound is number => Number.isFinite(bound);

type ButtonSteppersProps = { steps: readonly number[]; onStep: (step: number) => void };

/** Buttons side by side that each add their own step. */
function ButtonSteppers({ steps, onStep }: ButtonSteppersProps) {
  // Without steps of one sign, that side shows no empty bordered box.
  if (steps.length === 0) return null;
  return (
    <PVLViewSurface themeShade="s1" themeShadeBorder="b1" style={styles.group}>
      {steps.map((step, index) => (
        <Fragment key={step}>
          {index > 0 ? <PVLSeparator type="v" size={1} style={styles.separator} /> : null}
          <Touchable style={styles.button} onPress={() => onStep(step)}>
            <PVLLabel tag="b2" textAlign="center">
              {step > 0 ? `+${formatLocalNumber(step)}` : formatLocalNumber(step)}
            </PVLLabel>
          </Touchable>
        </Fragment>
      ))}
    </PVLViewSurface>
  );
}

const styles = StyleSheet.create({
  column: { gap: 6 },
  wide: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 8, borderRadius: 8 },
  narrow: { gap: 8, padding: 8, borderRadius: 8 },
  field: { flex: 1 },
  input: { width: '100%', minHeight: 44, textAlign: 'center' },
  unit: { position: 'absolute', bottom: 0, pointerEvents: 'none' },
  beside: { top: 0, right: 4, justifyContent: 'center' },
  below: { left: 0, right: 0, alignItems: 'center' },
  group: { flexDirection: 'row', alignItems: 'center', borderRadius: 6 },
  separator: { alignSelf: 'center', height: 22 },
  button: { flexGrow: 1, minWidth: 44, minHeight: 44, justifyContent: 'center' },
});
