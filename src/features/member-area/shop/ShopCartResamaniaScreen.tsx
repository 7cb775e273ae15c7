/*
 * Shows the cart with its footer and the pay button. The cart lives in the shared provider; this
 * screen adds the credit for a replaced subscription and has the earlier purchases read for the
 * cart. Opening the screen reads the cart again unless a payment is under way. The state of the
 * payment also locks the button and puts the whole screen into its loading state.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { followOpening } from '@/app/loading/followFocus';
import { useAction } from '@/app/loading/useAction';
import { useFocusLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useCartResamania } from '@/stores/member-area/CartResamaniaProvider';
import type { CartArticle } from '@/stores/member-area/cartApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { ViewKeyboardHider } from '@/ui/shared/keyboard/ViewKeyboardHider';
import { ScreenFoot } from '@/ui/shared/toast/ScreenFoot';
import { AreaScreen } from '../common/AreaScreen';
import { useAreaNavigation } from '../common/area';
import { Card } from '../common/Card';
import { formatDeviceDay } from '../common/dates';
import { useIsPaying, usePayment } from '../payment/usePayment';
import { ArticleFacts } from './ArticleFacts';
import { CartFooter } from './CartFooter';
import { findStartDate } from './offerRules';

export function ShopCartResamaniaScreen() {
  const { ShopCartResamaniaScreen: localText, CartList } = useTranslation().localText;
  const navigation = useAreaNavigation();
  const { cartId, cartData, subToCancel, cgvAccepted, isOutdated, isChanging, load, ...cart } =
    useCartResamania();
  // A missing cart counts as an empty list, so the checks on the length below cover both cases.
  const articles = cartData?.articles ?? [];
  // The credit is worked out as of today, and asked for again when the cart, the subscription to
  // cancel, the number of articles or the total changes. As long as there is no value, the footer
  // gets 0 and leaves out the credit line.
  const credit = useFocusLoad(
    () => cart.getAmountToRefund(new Date()),
    [cartId, subToCancel, articles.length, cartData?.totalTI],
    { keepsValue: true, retriesOffline: true },
  );
  // Should the end of the payment get lost, a comparison with these tells that it went through.
  useFocusLoad(() => (cartId ? cart.readEarlierPurchases() : null), [cartId], {
    retriesOffline: true,
  });
  const { displayConfirm } = useContextModal();
  // The deletion waits for the dialog's promise to resolve. The footer's button and the way out of
  // a failed load share this action, so both ask first.
  const [emptyCart] = useAction(() =>
    displayConfirm({
      title: localText.deleteCart,
      text: localText.deleteCartText,
      confirmLabel: localText.delete,
      cancelLabel: localText.close,
    }).then(cart.deleteCartId),
  );
  const isPaying = useIsPaying();
  const pay = usePayment({
    request: cart.checkOut,
    paysCart: true,
    errorText: localText.error,
    reload: cart.read,
  });

  // A payment may be approved in the bank's own app, and is still under way when this one is back.
  const readUnlessPaying = useEffectEvent(() => isPaying || cart.read());
  // The effect event sees the current isPaying although the effect depends on navigation alone, so
  // the start or end of a payment does not subscribe anew. What followOpening returns serves as
  // the cleanup.
  useEffect(() => followOpening(navigation, () => readUnlessPaying()), [navigation]);

  // An empty list that is outdated says nothing about the real cart, so the load state appears in
  // place of the empty view. With articles at hand they stay visible and the load state shrinks to
  // a line. The key on the scroll view mounts its content afresh for another cart, so the messages
  // of an earlier promo code do not carry over. Paying takes a current cart, accepted terms, and
  // no change or payment under way.
  return (
    <AreaScreen themeShade={articles.length > 0 ? 's2' : 's1'} isLoading={isPaying}>
      <ScrollView
        key={cartId}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.cards}
      >
        <Card>
          <PVLLabel tag="h4" headingLevel={1}>
            {localText.myCart}
          </PVLLabel>
          {articles.map((article) => (
            <CartItem key={article.id} item={article} />
          ))}
          {articles.length === 0 && isOutdated ? (
            <LoadState
              as="card"
              load={load}
              wayOut={{ title: localText.deleteCart, onPress: emptyCart }}
            />
          ) : null}
          {articles.length === 0 && !isOutdated ? (
            <PVLEmptyListView icon="inbox" title={CartList.empty} />
          ) : null}
        </Card>
        {cartData && articles.length > 0 ? (
          <CartFooter cart={cartData} amountDue={credit.value ?? 0} onEmpty={emptyCart} />
        ) : null}
      </ScrollView>
      {articles.length > 0 ? <LoadState as="line" load={load} /> : null}
      <ScreenFoot>
        <ViewKeyboardHider>
          <PVLButton
            tag="p"
            size="xl"
            title={localText.pay}
            disabled={!cartData || !cgvAccepted || isChanging || isOutdated || isPaying}
            onPress={() => pay()}
          />
        </ViewKeyboardHider>
      </ScreenFoot>
    </AreaScreen>
  );
}

const longDate = { day: 'numeric', month: 'long', year: 'numeric' } as const;

/**
 * The date comes from a subscription behaviour that carries one. For an article without it, such
 * as a pass, both the caption and the date are left out.
 */
function CartItem({ item }: { item: CartArticle }) {
  const { localText } = useTranslation('ProductItem');
  const startDate = findStartDate(item.behavior);
  return (
    <PVLViewSurface themeShade="s1" themeShadeBorder="b1" style={styles.item}>
      <ArticleFacts item={item} />
      {startDate ? (
        <>
          <PVLLabel tag="s1" style={styles.date}>
            {localText.date}
          </PVLLabel>
          <PVLLabel odd="t2">{localText.startDate + formatDeviceDay(startDate, longDate)}</PVLLabel>
        </>
      ) : null}
    </PVLViewSurface>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 8, paddingBottom: 8 },
  item: { gap: 4, padding: 16 },
  date: { marginTop: 8 },
});
