import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSeparator';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useIsTextLarge } from '@/ui/shared/text/useIsTextLarge';

type Cell = { label: string; amount?: number | null; format(amount: number): string };

/** A row of a recipe's figures. One that is 0 or missing is left out. */
export function NutritionRecipeHeaderLine({ contents }: { contents: readonly Cell[] }) {
  const isRow = !useIsTextLarge('tight');
  const cells = contents.flatMap(({ label, amount, format }) =>
    amount && amount > 0 ? { label, value: format(amount) } : [],
  );
  if (cells.length === 0) return null;
  // Large text would break the words of narrow cells in two.
  if (!isRow) {
    return cells.map(({ label, value }) => (
      <View key={label} accessible style={styles.line}>
        <PVLLabel tag="s1">{label}</PVLLabel>
        <PVLLabel odd="t2">{value}</PVLLabel>
      </View>
    ));
  }
  return (
    <View style={styles.row}>
      {cells.map(({ label, value }, place) => (
        <Fragment key={label}>
          {place > 0 ? <PVLSeparator type="v" /> : null}
          <View accessible style={cells.length > 3 ? styles.tightCell : styles.cell}>
            <PVLLabel tag="s1" textAlign="center">
              {label}
            </PVLLabel>
            <PVLLabel odd="t2" textAlign="center">
              {value}
            </PVLLabel>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 16 },
  cell: { flex: 1, justifyContent: 'space-between' },
  // A quarter of a phone's width would break "Carbohydrates" in two.
  tightCell: { flexGrow: 1, flexShrink: 1, justifyContent: 'space-between' },
});
