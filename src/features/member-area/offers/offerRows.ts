import type { ShopProductResamania } from '@/stores/member-area/offerApi';
import type { OfferListParams } from '../memberAreaRoutes';
import { isPaidAtOnce, isPaidByDebit } from './offerRules';

export type SubscriptionType = 'monthly' | 'fully';

/** An offer, or the header of the subscriptions or of the passes. */
export type OfferRow = ShopProductResamania | 'subscription' | 'counter';

/** A link reaches the list through the gate, and must not choose what a purchase replaces or joins. */
export const trustParams = (params: OfferListParams = {}): OfferListParams =>
  params.nextRoute ? { type: params.type, productId: params.productId } : params;

export function filterOffers(
  offers: ShopProductResamania[],
  { type, upsellPossible }: OfferListParams,
): ShopProductResamania[] {
  const upgrades = upsellPossible?.map(({ toId }) => toId?.value);
  return offers.filter(
    (offer) => (!type || offer.type === type) && (!upgrades || upgrades.includes(offer.productId)),
  );
}

/** Subscriptions of one tab, passes, options and products. The tabs stay when one of them is empty. */
export function listOfferRows(offers: ShopProductResamania[], tab: SubscriptionType): OfferRow[] {
  const ofType = (type: ShopProductResamania['type']) =>
    offers.filter((offer) => offer.type === type);
  const [subscriptions, passes] = [ofType('subscription'), ofType('counter')];
  return [
    ...(subscriptions.length > 0 ? (['subscription'] as const) : []),
    ...subscriptions.filter(tab === 'monthly' ? isPaidByDebit : isPaidAtOnce),
    ...(passes.length > 0 ? (['counter'] as const) : []),
    ...passes,
    ...ofType('subscription_option'),
    ...ofType('regular'),
  ];
}
