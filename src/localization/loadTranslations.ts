import { getBundleConfigValue } from '@/app/config/config';
import type { Edition } from '@/app/config/editions';
import { addTexts, type Language, mergeTexts } from './added/addTexts';
import type { Catalog } from './catalogs/fr-FR';

export const languageList = ['fr-FR', 'en-GB', 'es-ES', 'pt-PT'] as const;
export type { Language };

// A browser downloads a catalog when its language is chosen; the device has them all in its bundle.
const importCatalog: Record<Language, () => Promise<Catalog>> = {
  'fr-FR': async () => (await import('./catalogs/fr-FR')).frFR,
  'en-GB': async () => (await import('./catalogs/en-GB')).enGB,
  'es-ES': async () => (await import('./catalogs/es-ES')).esES,
  'pt-PT': async () => (await import('./catalogs/pt-PT')).ptPT,
};

/** All texts of one language: section → key → text. */
export type Translations = ReturnType<typeof addTexts>;

/** Preloads a language's texts before it is certain that they are needed. */
export const fetchTranslations = (language: Language): void =>
  void importCatalog[language]().catch(() => {});

/** Loads a language's texts, with those of the running edition laid over them. */
export async function loadTranslations(language: Language): Promise<Translations> {
  const catalog = await importCatalog[language]();
  const edition = getBundleConfigValue<'bundleTranslation', Edition['bundleTranslation']>(
    'bundleTranslation',
    {},
  );
  return mergeTexts([addTexts({ language, catalog }), edition?.[language] ?? {}]) as Translations;
}
