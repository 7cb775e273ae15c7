/*
 * Shows a price as two labels in a row, the amount and then a smaller currency symbol near its
 * top.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getCurrenciesData, numberCurrencyFormat } from '@/localization/formats';
import { NVLLabel, type NVLLabelStyle } from './NVLLabel';

type PriceDisplayProps = {
  /** In cents. Anything but a whole number renders nothing. */
  value?: number | null;
  style?: StyleProp<ViewStyle>;
  labelStyle?: NVLLabelStyle;
};

const defaultFontSize = 24;

export function PriceDisplay({ value, style, labelStyle }: PriceDisplayProps) {
  // Zero is a whole number and is shown; 12.5 and NaN are not.
  if (value == null || !Number.isInteger(value)) return null;
  // The symbol is sized from the amount, so the caller's font size must be known as a number. At
  // 24 the symbol is 16 with 2 of padding above it.
  const fontSize = StyleSheet.flatten(labelStyle)?.fontSize ?? defaultFontSize;
  return (
    <View style={[styles.row, style]}>
      <NVLLabel style={[styles.label, labelStyle, styles.amount]}>
        {numberCurrencyFormat(value, '')}
      </NVLLabel>
      <NVLLabel
        style={[
          styles.label,
          labelStyle,
          { fontSize: (fontSize * 2) / 3, paddingTop: fontSize / 12 },
        ]}
      >
        {getCurrenciesData().symbol}
      </NVLLabel>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  label: { flexShrink: 0, fontSize: defaultFontSize, fontWeight: 'bold', textAlign: 'left' },
  amount: { marginRight: 2 },
});
