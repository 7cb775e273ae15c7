/*
 * Writes a whole number into the translated quantity text.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import type { NVLLabelStyle } from '@/ui/nvl/text/NVLLabel';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';

type QuantityDisplayProps = { value?: number | null; style?: NVLLabelStyle };

export function QuantityDisplay({ value, style }: QuantityDisplayProps) {
  const { localText } = useTranslation('QuantityDisplay');
  // Missing values, fractions and NaN show nothing, but 0 is a whole number and is shown.
  if (value == null || !Number.isInteger(value)) return null;
  return <NVLLabel style={[styles.label, style]}>{fillString(localText.quantity, value)}</NVLLabel>;
}

const styles = StyleSheet.create({ label: { fontSize: 13, fontStyle: 'italic', opacity: 0.7 } });
