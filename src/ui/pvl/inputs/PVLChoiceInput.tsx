/*
 * Shows options as a scrolling list of radio rows, with one row at most marked. A press stores the
 * row's value in local state and then reports it to the caller. The rows are drawn from that
 * state, so the mark moves even when the caller ignores the report.
 */
import { useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { ChoiceOption } from '@/ui/shared/inputs/ChoiceOption';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { accentColor } from '@/ui/theme/pvlPalette';

type PVLChoiceInputProps<Value extends string | number> = {
  /**
   * Values serve as React keys and as the mark of the selected row, so they must differ within the
   * list.
   */
  options?: readonly ChoiceOption<Value>[];
  initialValue?: Value | null;
  /**
   * Called on a press, not for `initialValue`.
   */
  onValueChange?: (value: Value) => void;
  themeShade?: PVLShade;
  style?: StyleProp<ViewStyle>;
  styleContainer?: StyleProp<ViewStyle>;
};

export function PVLChoiceInput<Value extends string | number>({
  options = [],
  initialValue,
  onValueChange,
  themeShade = 's1',
  style,
  styleContainer,
}: PVLChoiceInputProps<Value>) {
  const { palette } = useContextTheme();
  // `initialValue` counts at the first render. A later change of the prop leaves the selection
  // alone; a new `key` on the component starts it afresh.
  const [selected, setSelected] = useState(initialValue);

  // A press on the selected row reports its value again, since nothing is compared here and a
  // choice cannot be taken back.
  const select = (value: Value) => {
    setSelected(value);
    onValueChange?.(value);
  };

  return (
    <ScrollView
      role="radiogroup"
      style={style}
      contentContainerStyle={[styles.list, styleContainer]}
    >
      {options.map(({ value, label, subLabel }) => {
        // Strict equality: the number 1 does not select an option whose value is the string "1".
        // With `null` or `undefined` no row is marked.
        const isSelected = value === selected;
        return (
          <PVLTouchableSurface
            key={value}
            role="radio"
            aria-checked={isSelected}
            themeShade={themeShade}
            style={[
              styles.row,
              { borderColor: isSelected ? accentColor(palette, 'c1') : palette.b1.raw },
            ]}
            onPress={() => select(value)}
          >
            <PVLIcon
              name={isSelected ? 'radiobox-marked' : 'radiobox-blank'}
              themeShadeAlt={isSelected ? 'c1' : 's1i'}
            />
            <View style={styles.labels}>
              <PVLLabel tag="b4" themeShade={themeShade}>
                {label}
              </PVLLabel>
              {subLabel ? (
                <PVLLabel tag="b1" odd="t2" themeShade={themeShade}>
                  {subLabel}
                </PVLLabel>
              ) : null}
            </View>
          </PVLTouchableSurface>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
  },
  labels: { flex: 1 },
});
