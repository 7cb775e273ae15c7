/*
 * Tells the member where the club's products no longer match the cart. Lines picked out by
 * hasAnomaly become a warning, updated products become a notice, and both can appear in the same
 * box.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import type { ShopProduct } from '@/stores/shop/shopProductApi';
import { NVLViewSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { type DisplayLine, hasAnomaly } from './cartLines';

type CartAnomalyProps = { articleCartList: DisplayLine[]; updatedArticles: ShopProduct[] };

/** What the club has changed about the products of the cart. */
export function CartAnomaly({ articleCartList, updatedArticles }: CartAnomalyProps) {
  // Without faulty lines or updates nothing is rendered, so no empty coloured box with the alert
  // role is left on the screen.
  const faulty = articleCartList.filter(hasAnomaly);
  if (faulty.length === 0 && updatedArticles.length === 0) return null;
  return (
    <NVLViewSurface role="alert" themeShade="c5" style={styles.box}>
      {faulty.length > 0 ? <CartAnomalyWarning lines={faulty} /> : null}
      {updatedArticles.length > 0 ? <CartAnomalyInfo products={updatedArticles} /> : null}
    </NVLViewSurface>
  );
}

/**
 * Deletion is tested first, so a deleted product that is also short of stock gets the deletion
 * text. A missing quantity is shown as 0: a line 'Ball' without one fills the sentence with 'Ball'
 * and 0, whereas a quantity of 2 is shown as 2.
 */
function CartAnomalyWarning({ lines }: { lines: DisplayLine[] }) {
  const { localText } = useTranslation('CartAnomaly');
  return (
    <View style={styles.section}>
      <Sentence text={localText.warningHeader} isBold />
      {lines.map(({ id, name, isDeleted, quantity }) => (
        <Sentence
          key={id}
          text={
            isDeleted
              ? fillString(localText.deletedProduct, name)
              : fillString(localText.notEnoughQuantity, [name, quantity ?? 0])
          }
        />
      ))}
      <Sentence text={localText.warningFooter} isBold />
    </View>
  );
}

/**
 * A product without a name still gets its sentence, filled with an empty text, so the number of
 * sentences matches the number of products.
 */
function CartAnomalyInfo({ products }: { products: ShopProduct[] }) {
  const { localText } = useTranslation('CartAnomaly');
  return (
    <View style={styles.section}>
      <Sentence text={localText.infoHeader} isBold />
      {products.map(({ id, name }) => (
        <Sentence key={id} text={fillString(localText.updatedProduct, name ?? '')} />
      ))}
    </View>
  );
}

/**
 * When isBold is false the style array contains false, which React Native skips.
 */
const Sentence = ({ text, isBold = false }: { text: string; isBold?: boolean }) => (
  <NVLLabel themeShade="c5" style={[styles.sentence, isBold && styles.bold]}>
    {text}
  </NVLLabel>
);

const styles = StyleSheet.create({
  box: { gap: 16, padding: 16 },
  section: { gap: 4 },
  sentence: { fontSize: 14, textAlign: 'left' },
  bold: { fontWeight: '700' },
});
