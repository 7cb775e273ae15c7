/*
 * Adds the shop's screens to the app's route types by declaration merging, with the gate and the
 * filter among the open routes and the other screens among the gated ones.
 */
import type { GateParams } from '@/app/navigation/routes';

declare module '@/app/navigation/routes' {
  interface OpenRoutes {
    ShopGate: GateParams<'ShopProductScreen' | 'ShopProductListScreen'>;
    ShopFilterNavigator: undefined;
  }

  interface GatedRoutes {
    ShopScreen: undefined;
    ShopProductListScreen: undefined;
    ShopProductScreen: { shopProductId: string };
    CartScreen: undefined;
    CheckoutScreen: undefined;
    CommandHistoryScreen: undefined;
    CGVScreen: undefined;
    PaymentScreen: undefined;
    CommandValidatedScreen: undefined;
  }
}
