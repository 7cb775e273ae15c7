/*
 * Shows the options as a row of equally wide cards, of which at most one is selected. The
 * component holds the selection itself: a press works out the next value, stores it and then
 * reports it to the caller. Each card compares its value with the stored one to pick its border
 * and checked state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';
import type { ChoiceOption } from './ChoiceOption';
import { PVLLabel } from './PVLLabel';
import { PVLTouchableSurface } from './PVLTouchableSurface';

type PVLInputChoiceLineProps<Value extends string | number> = {
  options?: readonly ChoiceOption<Value>[];
  /** `null` tells that the member took the choice back. */
  onValueChange?: (value: Value | null) => void;
  initialValue?: Value | null;
  themeShade?: PVLShade;
};

/** A choice among a few equal cards; a second press on a card takes it back. */
export function PVLInputChoiceLine<Value extends string | number>({
  options = [],
  onValueChange,
  initialValue = null,
  themeShade = 's1',
}: PVLInputChoiceLineProps<Value>) {
  const { palette } = useContextTheme();
  // The initial value is read on the first render only; a later change of the prop does not move
  // the selection.
  const [selected, setSelected] = useState(initialValue);

  const press = (value: Value) => {
    // With 'a' selected, pressing 'a' gives null and pressing 'b' gives 'b'. The comparison is
    // strict, so a value of 0 is a valid choice, distinct from null.
    const next = value === selected ? null : value;
    setSelected(next);
    onValueChange?.(next);
  };

  return (
    <View role="group" style={styles.row}>
      {options.map(({ value, label, subLabel }) => {
        const isSelected = value === selected;
        return (
          <PVLTouchableSurface
            key={value}
            role="checkbox"
            aria-checked={isSelected}
            themeShade={themeShade}
            style={[
              styles.card,
              { borderColor: palette.b1.raw },
              isSelected && [styles.selected, { borderColor: palette.c1.raw }],
            ]}
            onPress={() => press(value)}
          >
            <PVLLabel tag="b4" themeShade={themeShade} textAlign="center">
              {label}
            </PVLLabel>
            {subLabel ? (
              <PVLLabel tag="b4" themeShade={themeShade} textAlign="center">
                {subLabel}
              </PVLLabel>
            ) : null}
          </PVLTouchableSurface>
        );
      })}
    </View>
  );
}

/**
 * A selected card trades padding for border, 15 + 2 against 16 + 1, so its content does not shift.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  card: {
    flex: 1,
    justifyContent: 'center',
    gap: 4,
    padding: 16,
    borderWidth: 1,
  },
  selected: { padding: 15, borderWidth: 2 },
});
