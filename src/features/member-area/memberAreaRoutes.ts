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

declare module '@/app/navigation/routes' {
  interface OpenRoutes {
    MemberAreaGate: MemberAreaGateParams | undefined;
  }
}
