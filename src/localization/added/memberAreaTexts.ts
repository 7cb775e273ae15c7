/*
 * Gives the member area's error and expiry texts, mostly borrowed from other catalog sections.
 */
import type { TextSources } from './TextSources';

/**
 * The pattern for `expiresIn` is tied to the end: "Expires in " would become "Expires ", while a
 * text ending otherwise stays whole.
 */
export const memberAreaTexts = ({ language, catalog }: TextSources) => ({
  ContractCard: { error: catalog.ShopCard.error },
  InvoiceCard: { error: catalog.ShopCard.error },
  InvoiceWidget: {
    downloadError: {
      'fr-FR': 'Erreur lors du téléchargement de la facture',
      'en-GB': 'Error downloading the invoice',
      'es-ES': 'Error al descargar la factura',
      'pt-PT': 'Erro ao baixar a fatura',
    }[language],
  },
  ProductDetailScreen: {
    downloadError: catalog.ContractCard.downloadError,
    // The relative time that follows brings its own "in".
    expiresIn: catalog.ProductDetailScreen.expiresIn.replace(/in $/, ''),
  },
});
