import type { GateParams } from '@/app/navigation/routes';

declare module '@/app/navigation/routes' {
  interface OpenRoutes {
    ShopGate: GateParams<'ShopProductScreen'>;
    ShopFilterNavigator: undefined;
  }

  interface GatedRoutes {
    ShopProductScreen: { shopProductId: string };
  }
}
