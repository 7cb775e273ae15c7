/*
 * Sets a label and a price in cents on one line, both in the same text style. The label takes the
 * free width, which pushes the price to the end.
 */
import { StyleSheet, View } from 'react-native';
import { type LabelTag, PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { CentsPriceDisplay } from './CentsPriceDisplay';

type PriceLineProps = { label?: string; value?: number | null; tag?: LabelTag };

export function PriceLine({ label, value, tag = 'b1' }: PriceLineProps) {
  return (
    <View style={styles.row}>
      <PVLLabel tag={tag} flex={1}>
        {label}
      </PVLLabel>
      <CentsPriceDisplay tag={tag} value={value} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 16 } });
