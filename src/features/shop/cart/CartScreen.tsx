/*
 * Shows the cart, checks it against the club's current products and leads to the checkout. The
 * check loads the products, rewrites outdated lines in the shop context and joins cart and
 * products into display lines, from which the list, warnings, total and order button are drawn.
 * Changing a quantity goes back to the context, which changes the cart and so starts the next
 * check. The order button depends on the joined lines, not on the raw cart.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { mapAnswer } from '@/app/loading/pending';
import { useAction } from '@/app/loading/useAction';
import { useFocusLoad } from '@/app/loading/useLoad';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { type ShopProduct, shopProductSearchByClub } from '@/stores/shop/shopProductApi';
import { NVLButton } from '@/ui/nvl/buttons/NVLButton';
import {
  NVLModalIntegerInput,
  type NVLModalIntegerInputHandle,
} from '@/ui/nvl/editors/NVLModalTextInput';
import { NVLModalConfirm, type NVLModalConfirmHandle } from '@/ui/nvl/modal/NVLModalAlert';
import { NVLLoaderWrapper } from '@/ui/nvl/progress/NVLProgress';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { NVLSeparator, NVLViewSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { PriceDisplay } from '@/ui/nvl/text/PriceDisplay';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { BottomBar } from '../BottomBar';
import { QuantityDisplay, ShopProductLine, useOpenProduct } from '../products/ShopProductLine';
import { RoundedList } from '../RoundedList';
import { useContextShop } from '../ShopContext';
import { CartAnomaly } from './CartAnomaly';
import {
  canOrder,
  countUnits,
  type DisplayLine,
  findUpdates,
  hasAnomaly,
  sumPrices,
  toDisplayLines,
} from './cartLines';

/**
 * The two dialogs are driven through refs and promises, so an edit reads as one sequence: ask for
 * the number, confirm a removal if needed, then change the cart.
 */
export function CartScreen() {
  const { localText } = useTranslation('CartScreen');
  const { changeQuantity, removeArticle, isOrdering } = useContextShop();
  const { check, articleCartList, updatedArticles } = useCartCheck();
  const openProduct = useOpenProduct();
  const quantityDialog = useRef<NVLModalIntegerInputHandle>(null);
  const removalDialog = useRef<NVLModalConfirmHandle>(null);
  // Decides between the full layout, with header and bottom bar, and a bare list that can show its
  // empty text.
  const hasLines = articleCartList.length > 0;

  const [edit] = useAction(async (line: DisplayLine) => {
    // The cart must not change under an order that is being placed.
    if (isOrdering) return;
    const number = await quantityDialog.current?.displayConfirm({
      title: line.name,
      label: localText.productEditText,
      value: line.number,
    });
    // No number came back, so the line stays as it is. This test has to come before the one for
    // zero, as undefined is also different from 0 and would reach changeQuantity.
    if (number === undefined) return;
    // Zero means removal and asks for confirmation first. Going from 3 to 2 calls changeQuantity
    // at once; going from 3 to 0 falls through to the second dialog.
    if (number !== 0) return changeQuantity(line, number);
    await removalDialog.current?.displayConfirm({
      title: localText.validationTitle,
      text: `${line.name}\n${localText.removalQuestion}`,
    });
    // Reached after the confirmation has resolved; if the dialog's promise rejects, the await
    // throws and the line is kept.
    removeArticle(line);
  });

  // The loader covers the screen during a check just when there are lines to cover; an empty cart
  // leaves the state to the list, which receives the same load. The header adds its own load line
  // while no products have arrived, because a cart with lines is shown before the check has a
  // value. Summary and bottom bar both offer the order button, so a long list need not be
  // scrolled.
  return (
    <NVLScreen>
      <NVLLoaderWrapper isLoading={isOrdering || (check.isLoading && hasLines)} style={styles.fill}>
        <RoundedList
          load={check}
          data={articleCartList}
          emptyText={localText.emptyCart}
          ListHeaderComponent={
            hasLines ? (
              <View style={styles.header}>
                {check.value ? null : <LoadState as="line" load={check} />}
                <CartAnomaly articleCartList={articleCartList} updatedArticles={updatedArticles} />
                <CartResume articleCartList={articleCartList} />
              </View>
            ) : null
          }
          renderItem={({ item, index }) => (
            <CartLine
              item={item}
              disabled={hasAnomaly(item)}
              isFirst={index === 0}
              isLast={index === articleCartList.length - 1}
              onPress={openProduct}
              onEditPress={edit}
            />
          )}
        />
        {hasLines ? (
          <BottomBar>
            <CartPay articleCartList={articleCartList} />
          </BottomBar>
        ) : null}
      </NVLLoaderWrapper>
      <NVLModalIntegerInput ref={quantityDialog} />
      <NVLModalConfirm ref={removalDialog} />
    </NVLScreen>
  );
}

/** Compares the cart with the club's products, at each focus and after each change of the cart. */
function useCartCheck() {
  const { clubId, cartList, updateArticle } = useContextShop();
  // Collected across checks. Once a line is rewritten a later check may find no difference, so
  // this state is what keeps the notice visible while the screen is mounted.
  const [updatedArticles, setUpdatedArticles] = useState<ShopProduct[]>([]);
  // A cart not loaded yet is treated as empty, and the check below then asks for nothing.
  const cart = cartList ?? [];

  // Runs on the products as they arrive and returns them unchanged, since they become check.value,
  // which toDisplayLines needs.
  const rewriteOutdatedLines = (products: ShopProduct[]) => {
    for (const { line, product } of findUpdates(cart, products)) {
      updateArticle(line, product);
      // The updater form lets several updates in one loop build on each other. Dropping the same
      // id first keeps a product from being listed twice: with A and B known, a new change to A
      // gives B, A with the newer A.
      setUpdatedArticles((known) => [...known.filter(({ id }) => id !== product.id), product]);
    }
    return products;
  };

  // The cart is compared by its JSON text because the fallback array is new at each render and
  // would look like a change. Rewriting a line changes this text and starts another check, so an
  // updated line must leave findUpdates nothing more to report for it, or the checks would repeat.
  const check = useFocusLoad(
    () =>
      cart.length > 0 ? mapAnswer(shopProductSearchByClub(clubId), rewriteOutdatedLines) : null,
    [clubId, JSON.stringify(cart)],
    { keepsValue: true, retriesOffline: true },
  );

  // Joined at each render, so a quantity change shows at once. Before the first answer check.value
  // is undefined, and toDisplayLines has to cope with that.
  return { check, articleCartList: toDisplayLines(cart, check.value), updatedArticles };
}

/**
 * Total and order button share one array of lines, so the price shown belongs to the cart being
 * ordered.
 */
function CartResume({ articleCartList }: { articleCartList: DisplayLine[] }) {
  const { localText } = useTranslation('CartResume');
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

/**
 * style lets a parent place the row; both uses in this screen leave it out.
 */
type CartPayProps = { articleCartList: DisplayLine[]; style?: StyleProp<ViewStyle> };

/** The number of units in the cart, and the way to the checkout. */
function CartPay({ articleCartList, style }: CartPayProps) {
  const { localText } = useTranslation('CartPay');
  const navigation = useNavigation();
  // Read from the context rather than passed down, so both order buttons on the screen are blocked
  // together while an order is under way.
  const { isOrdering } = useContextShop();
  return (
    <View style={[styles.row, style]}>
      <NVLLabel style={styles.count}>
        {fillPluralRules(localText.countProduct, countUnits(articleCartList))}
      </NVLLabel>
      <NVLButton
        title={localText.buttonCommand}
        isDisabled={isOrdering || !canOrder(articleCartList)}
        onPress={() => navigation.navigate('CheckoutScreen')}
        style={styles.button}
      />
    </View>
  );
}

type CartLineProps = {
  item: DisplayLine;
  /** Marks a line that cannot be ordered. It can still be opened and edited. */
  disabled: boolean;
  /**
   * Computed from the index by renderItem. With three lines, index 0 is first and index 2 is last;
   * with one line, index 0 is both.
   */
  isFirst: boolean;
  isLast: boolean;
  onPress: (item: DisplayLine) => void;
  onEditPress: (item: DisplayLine) => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * Neighbouring lines drop the corners where they meet and a separator marks the joint, so the
 * separate list items look like one card. The warning icon does not block the buttons, because
 * editing is how the member puts a faulty line right.
 */
function CartLine({ item, disabled, isFirst, isLast, onPress, onEditPress, style }: CartLineProps) {
  const { localText } = useTranslation('CartLine');
  return (
    <NVLViewSurface style={[!isFirst && styles.joinedAbove, !isLast && styles.joinedBelow, style]}>
      {isFirst ? null : <NVLSeparator themeShade="background" />}
      <View style={styles.line}>
        <ShopProductLine
          item={item}
          hideQuantityState
          hideNumber
          onPress={onPress}
          style={styles.product}
        />
        <View style={styles.actions}>
          <View style={styles.lineCount}>
            {disabled ? (
              <NVLIcon name="alert-circle" size={18} themeShade="surface" themeShadeAlt="c5" />
            ) : null}
            <QuantityDisplay value={item.number} />
          </View>
          <NVLButton
            title={localText.edit}
            aria-label={`${localText.edit} ${item.name}`}
            unfilledStyle
            hideLoader
            onPress={() => onEditPress(item)}
          />
        </View>
      </View>
    </NVLViewSurface>
  );
}

/**
 * The button keeps at least half of its row but may shrink, so a long translated label does not
 * push the count out.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { gap: 12, marginBottom: 12 },
  card: { gap: 12, padding: 16 },
  total: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  label: { fontSize: 18, fontWeight: '700' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  count: { fontSize: 14, textAlign: 'left' },
  button: { flexShrink: 1, minWidth: '50%' },
  joinedAbove: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  joinedBelow: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 },
  product: { flex: 1, paddingHorizontal: 0, paddingVertical: 0 },
  actions: { alignItems: 'flex-end', gap: 6, maxWidth: '40%' },
  lineCount: { flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: '100%' },
});
