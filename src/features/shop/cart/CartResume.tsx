/*
 * Shows the cart's total price in a card, with the unit count and order button beneath it.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLViewSurface } from '@/ui/nvl/surfaces/NVLViewSurface';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { PriceDisplay } from '@/ui/nvl/text/PriceDisplay';
import { CartPay } from './CartPay';
import { sumPrices } from './cartLines';
import type { DisplayLine } from './checkCart';

export function CartResume({ articleCartList }: { articleCartList: DisplayLine[] }) {
  const { localText } = useTranslation('CartResume');
  // The total is computed from the lines at each render rather than stored, and the same array
  // goes on to CartPay, so price, count and button cannot describe different carts.
  return (
    <NVLViewSurface style={styles.card}>
      <View style={styles.total}>
        <NVLLabel themeShade="surface" themeShadeAlt="c2" style={styles.label}>
          {localText.totalPriceLabel}
        </NVLLabel>
        <PriceDisplay value={sumPrices(articleCartList)} />
      </View>
      <CartPay articleCartList={articleCartList} />
    </NVLViewSurface>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16 },
  total: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  label: { fontSize: 18, fontWeight: '700' },
});
