import { StyleSheet, View } from 'react-native';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { legibleOn } from '@/ui/theme/contrast';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import type { SeriesCell } from './seriesTexts';

type SeriesDifferenceProps = {
  cell: SeriesCell;
  /** The surface behind it. */
  ground: PVLShade;
};

/** How far a value lies above or below the planned one. */
export function SeriesDifference({ cell, ground }: SeriesDifferenceProps) {
  const { palette } = useContextTheme();
  if (cell.difference === 0) return null;
  const isAbove = cell.difference > 0;
  const shade = isAbove ? 'ms' : 'md';
  const color = legibleOn(palette[ground].raw, palette[shade].alt, 4.5);
  return (
    <View style={styles.row}>
      <PVLIcon
        name={isAbove ? 'menu-up' : 'menu-down'}
        aria-label={isAbove ? '+' : '−'}
        size={14}
        themeShadeAlt={shade}
      />
      <PVLLabel tag="c2" numberOfLines={1} style={{ color }}>
        {cell.differenceText}
      </PVLLabel>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
