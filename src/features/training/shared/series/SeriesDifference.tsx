/*
 * Shows a cell's difference as an arrow and a text, coloured to suit the surface that the caller
 * names.
 */
import { StyleSheet, View } from 'react-native';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';
import type { SeriesCell } from './seriesTexts';

type SeriesDifferenceProps = {
  cell: SeriesCell;
  /** The surface behind it. */
  ground: PVLShade;
};

/** How far a value lies above or below the planned one. */
export function SeriesDifference({ cell, ground }: SeriesDifferenceProps) {
  // Zero draws nothing. After this a value that is not above the plan is taken as below it: 2
  // gives 'menu-up' and 'ms', -2 gives 'menu-down' and 'md'.
  if (cell.difference === 0) return null;
  const isAbove = cell.difference > 0;
  // One object for icon and label keeps their colours equal. The const assertion keeps the literal
  // types of the shades.
  const colors = { themeShade: ground, themeShadeAlt: isAbove ? 'ms' : 'md' } as const;
  return (
    <View style={styles.row}>
      <PVLIcon
        name={isAbove ? 'menu-up' : 'menu-down'}
        aria-label={isAbove ? '+' : '−'}
        size={14}
        {...colors}
      />
      <PVLLabel tag="c2" numberOfLines={1} {...colors}>
        {cell.differenceText}
      </PVLLabel>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
