/*
 * Draws one invoice as a pressable row, with an icon beside the date and label and the price
 * beneath them. It loads nothing itself: the invoice fields and the press handler come from the
 * caller.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Invoice } from '@/stores/member-area/invoiceApi';
import { PriceDisplay } from '@/ui/nvl/text/PriceDisplay';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLTouchableSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

/**
 * The id is left out because the row never shows it; a caller that needs it for the press binds it
 * into onPress.
 */
type InvoiceLineProps = Omit<Invoice, 'id'> & {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function InvoiceLine(props: InvoiceLineProps) {
  const { title, reference, type, totalTI, createdAt, onPress, style } = props;
  const { localText } = useTranslation('InvoiceItem');
  // Empty strings are skipped as well as null: a title of '' with the reference 'A12' gives 'A12'.
  // With neither, a 'Mandate' shows localText.mandat and another type leaves only the date.
  const label = title || reference || (type === 'Mandate' ? localText.mandat : '');
  return (
    <PVLTouchableSurface themeShade="s1" onPress={onPress} style={[styles.row, style]}>
      <PVLIcon name="file-document-outline" size={50} odd="t3" />
      <View style={styles.texts}>
        <PVLLabel tag="b1" numberOfLines={2}>
          {`${DateUtils.format(createdAt ?? null, 'LL')} ${label}`}
        </PVLLabel>
        <PriceDisplay value={totalTI} labelStyle={styles.price} />
      </View>
    </PVLTouchableSurface>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 6 },
  texts: { flex: 1, gap: 2 },
  price: { fontSize: 14, opacity: 0.6 },
});
