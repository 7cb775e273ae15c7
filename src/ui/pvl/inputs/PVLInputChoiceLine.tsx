import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { ChoiceOption } from '@/ui/shared/inputs/ChoiceOption';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { accentColor } from '@/ui/theme/pvlPalette';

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
  const { width, fontScale } = useWindowDimensions();
  const [selected, setSelected] = useState(initialValue);
  // Where enlarged texts would have to break their words, the cards stand below one another.
  const isRow = fontScale <= 1 || options.length * fontScale * cardWidth <= width;

  const press = (value: Value) => {
    const next = value === selected ? null : value;
    setSelected(next);
    onValueChange?.(next);
  };

  return (
    <View role="group" style={[styles.cards, isRow && styles.row]}>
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
              isRow && styles.equal,
              { borderColor: palette.b1.raw },
              isSelected && [styles.selected, { borderColor: accentColor(palette, 'c1') }],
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

/** With the gaps, and room for a word such as "Moderate" at the normal text size. */
const cardWidth = 105;

const styles = StyleSheet.create({
  cards: { gap: 8 },
  row: { flexDirection: 'row' },
  equal: { flex: 1 },
  card: {
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 16,
    paddingHorizontal: 8,
    borderWidth: 1,
  },
  selected: { paddingVertical: 15, paddingHorizontal: 7, borderWidth: 2 },
});
