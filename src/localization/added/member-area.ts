import type { TextSources } from './addTexts';

export const memberAreaTexts = ({ catalog }: TextSources) => ({
  ContractCard: { error: catalog.ShopCard.error },
  InvoiceCard: { error: catalog.ShopCard.error },
  ProductDetailScreen: {
    downloadError: catalog.ContractCard.downloadError,
    // The relative time that follows brings its own "in".
    expiresIn: catalog.ProductDetailScreen.expiresIn.replace(/in $/, ''),
  },
});
