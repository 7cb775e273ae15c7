import deepmerge from 'deepmerge';
import type { Edition } from '@/app/config/editions';
import { getBundleConfigValue } from '@/app/config/getBundleConfigValue';
import type { Catalog } from './catalogs/fr-FR';

export const languageList = ['fr-FR', 'en-GB', 'es-ES', 'pt-PT'] as const;
export type Language = (typeof languageList)[number];

// A browser downloads a catalog when its language is chosen; the device has them all in its bundle.
const importCatalog: Record<Language, () => Promise<Catalog>> = {
  'fr-FR': async () => (await import('./catalogs/fr-FR')).frFR,
  'en-GB': async () => (await import('./catalogs/en-GB')).enGB,
  'es-ES': async () => (await import('./catalogs/es-ES')).esES,
  'pt-PT': async () => (await import('./catalogs/pt-PT')).ptPT,
};

const invoiceDownloadError: Record<Language, string> = {
  'fr-FR': 'Erreur lors du téléchargement de la facture',
  'en-GB': 'Error downloading the invoice',
  'es-ES': 'Error al descargar la factura',
  'pt-PT': 'Erro ao baixar a fatura',
};

const showPassword: Record<Language, string> = {
  'fr-FR': 'Afficher le mot de passe',
  'en-GB': 'Show password',
  'es-ES': 'Mostrar la contraseña',
  'pt-PT': 'Mostrar a palavra-passe',
};

/** Texts that a section needs and its catalog entry lacks. Most are at home in another section. */
const completeSections = (language: Language, catalog: Catalog) => ({
  ContractCard: { error: catalog.ShopCard.error },
  InvoiceCard: { error: catalog.ShopCard.error },
  InvoiceWidget: { downloadError: invoiceDownloadError[language] },
  PasswordValidation: { showPassword: showPassword[language] },
  ProductDetailScreen: { downloadError: catalog.ContractCard.downloadError },
  WorkoutShareComposerScreen: {
    chooseLabel: catalog.WorkoutFinishedCoverPhoto.chooseLabel,
    closeLabel: catalog.WorkoutFinishedCoverPhoto.closeLabel,
  },
});

/** All texts of one language: section → key → text. */
export type Translations = Catalog & ReturnType<typeof completeSections>;

/** Has a language's texts on their way before it is certain that they are wanted. */
export const fetchTranslations = (language: Language): void =>
  void importCatalog[language]().catch(() => {});

/** Loads a language's texts, with those of the running edition laid over them. */
export async function loadTranslations(language: Language): Promise<Translations> {
  const catalog = await importCatalog[language]();
  const edition = getBundleConfigValue<'bundleTranslation', Edition['bundleTranslation']>(
    'bundleTranslation',
    {},
  );
  const additions = deepmerge(completeSections(language, catalog), edition?.[language] ?? {});
  return deepmerge(catalog, additions) as Translations;
}
