/*
 * Shows a cell's difference as an arrow with its text, in one shade for values above the plan and
 * another for those below.
 */
import { StyleSheet, View } from 'react-native';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { SeriesCell } from './seriesCells';

/** How far a value lies above or below the planned one. */
export function SeriesDifference({ cell }: { cell: SeriesCell }) {
  // An exact match draws nothing, so the sign test below splits what is left: 5 gives 'menu-up'
  // and '+', -5 gives 'menu-down' and '−'.
  if (cell.difference === 0) return null;
  const isAbove = cell.difference > 0;
  const shade = isAbove ? 'ms' : 'md';
  return (
    <View style={styles.row}>
      <PVLIcon
        name={isAbove ? 'menu-up' : 'menu-down'}
        aria-label={isAbove ? '+' : '−'}
        size={14}
        themeShadeAlt={shade}
      />
      <PVLLabel tag="c2" themeShadeAlt={shade} numberOfLines={1}>
        {cell.differenceText}
      </PVLLabel>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
