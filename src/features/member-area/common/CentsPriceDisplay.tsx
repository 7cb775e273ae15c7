/*
 * Formats an amount in cents as euros, alone or at the end of a labelled line.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { formatNumberCurrency } from '@/localization/formats';
import { type LabelTag, PVLLabel, type PVLLabelProps } from '@/ui/pvl/text/PVLLabel';

type CentsPriceDisplayProps = Pick<PVLLabelProps, 'tag' | 'odd' | 'themeShadeAlt'> & {
  /** In cents. Anything but a whole number renders nothing. */
  value?: number | null;
  style?: StyleProp<ViewStyle>;
  labelStyle?: PVLLabelProps['style'];
};

export function CentsPriceDisplay({
  value,
  tag = 's1',
  style,
  labelStyle,
  ...tone
}: CentsPriceDisplayProps) {
  // Refuses null, NaN and fractions such as 19.5, which hint at an amount that is not in cents.
  // Zero and negative amounts pass: 1999 becomes 19.99 and -500 becomes -5.
  if (typeof value !== 'number' || !Number.isInteger(value)) return null;
  return (
    <View style={[styles.row, style]}>
      <PVLLabel {...tone} tag={tag} headingLevel={null} style={labelStyle}>
        {formatNumberCurrency(value / 100, 'EUR')}
      </PVLLabel>
    </View>
  );
}

type PriceLineProps = { label?: string; value?: number | null; tag?: LabelTag };

/**
 * A missing value drops only the price; the label keeps its place.
 */
export function PriceLine({ label, value, tag = 'b1' }: PriceLineProps) {
  return (
    <View style={styles.line}>
      <PVLLabel tag={tag} flex={1}>
        {label}
      </PVLLabel>
      <CentsPriceDisplay tag={tag} value={value} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  line: { flexDirection: 'row', gap: 16 },
});
