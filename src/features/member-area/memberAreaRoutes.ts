import type { Mandate } from '@/stores/member-area/paymentApi';
import type {
  MemberProduct,
  SubscriptionResamania,
  Upsell,
} from '@/stores/member-area/subscriptionApi';

/** Where the gate forwards to, with all of its parameters, once it has let the member in. */
type NextRoute =
  | 'ContractListScreen'
  | 'InvoiceListScreen'
  | 'MandateListScreen'
  | 'MemberAreaDueScreen'
  | 'ShopResamaniaProductListScreen';

export type MemberAreaGateParams = {
  secret?: string;
  nextRoute?: NextRoute;
  [parameter: string]: unknown;
};

export type OfferListParams = {
  /** Lists only the offers of this type. */
  type?: string;
  /** The id of an offer to scroll to. */
  productId?: string;
  /** The subscription that an option is attached to. */
  item?: { id: string };
  /** The id of the subscription that the purchase replaces, and what may replace it. */
  productToRefund?: string;
  upsellPossible?: Upsell[];
  /** Set when the gate has forwarded here, maybe from a link. */
  nextRoute?: NextRoute;
};

declare module '@/app/navigation/routes' {
  interface OpenRoutes {
    MemberAreaGate: MemberAreaGateParams | undefined;
    ProductScreen: undefined;
    ProductDetailScreen: { item: MemberProduct };
  }

  interface GatedRoutes {
    ForbiddenScreen: undefined;
    MemberAreaNoAccountScreen: undefined;
    CreateContactScreen: undefined;
    MemberAreaHomeScreen: { shouldReload?: boolean } | undefined;
    InvoiceListScreen: undefined;
    ContractListScreen: undefined;
    MandateListScreen: undefined;
    MemberAreaDueScreen: undefined;
    MandateFormScreen:
      | { mandate?: Mandate; routeToReturn?: 'MemberAreaHomeScreen' | 'ShopCartResamaniaScreen' }
      | undefined;
    PayLinePaymentScreen: { urlPayLink?: string; paysCart?: boolean };
    ProductDetailResamania: { item: SubscriptionResamania };
    DueListScreen: { subscriptionId: string };
    ShopResamaniaProductListScreen: OfferListParams | undefined;
    ShopCartResamaniaScreen: undefined;
    CancellationResamaniaScreen: { product: SubscriptionResamania };
    CancellationConfirmationScreen: { product: SubscriptionResamania; selectedMotive: string };
    CancellationSuccessScreen: { product: SubscriptionResamania };
  }
}
