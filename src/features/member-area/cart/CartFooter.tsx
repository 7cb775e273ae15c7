/*
 * Forms the lower part of the cart page: promo code, price breakdown, payment method, terms of
 * sale and the button that empties the cart. Prices come from the cart it is given, while the
 * deletion goes through the cart store after a confirmation.
 */
import { useAction } from '@/app/loading/useAction';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useCartResamania } from '@/stores/member-area/CartResamaniaProvider';
import type { CartData } from '@/stores/member-area/cartApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSeparator';
import { Card } from '../common/Card';
import { PriceLine } from '../common/PriceLine';
import { AddPromoCode } from './AddPromoCode';
import { CGVCard } from './CGVCard';
import { PayType } from './PayType';

type CartFooterProps = {
  cart: CartData;
  /** What is credited back for a replaced subscription, in cents. */
  amountDue: number;
};

export function CartFooter({ cart, amountDue }: CartFooterProps) {
  const { localText } = useTranslation('ShopCartResamaniaScreen');
  const { displayConfirm } = useContextModal();
  const { deleteCartId } = useCartResamania();
  const { articles, discount, totalTI } = cart;
  // The deletion is chained to the dialog's promise, so it starts only once that resolves, and the
  // action spans both.
  const [emptyCart] = useAction(() =>
    displayConfirm({
      title: localText.deleteCart,
      text: localText.deleteCartText,
      confirmLabel: localText.delete,
      cancelLabel: localText.close,
    }).then(deleteCartId),
  );

  // All amounts are in cents. Only the amount due is taken off the total here; the discount line
  // just informs. With a total of 5000 and 1200 due, the lines read -1200 and 3800. Without a
  // numeric total the label stands alone.
  return (
    <>
      <AddPromoCode />
      <Card title={localText.priceDetail}>
        {articles.map(({ id, name, priceTI }) => (
          <PriceLine key={id} label={name?.trim()} value={priceTI} />
        ))}
        {discount && discount > 0 ? (
          <PriceLine label={localText.discountLabel} value={-discount} />
        ) : null}
        <PVLSeparator />
        {amountDue > 0 ? <PriceLine label={localText.due} value={-amountDue} /> : null}
        <PriceLine
          tag="b4"
          label={localText.totalPriceLabel}
          value={typeof totalTI === 'number' ? totalTI - amountDue : null}
        />
      </Card>
      <PayType cart={cart} />
      <CGVCard />
      <PVLButton tag="t" title={localText.deleteCart} iconR="delete" onPress={() => emptyCart()} />
    </>
  );
}
