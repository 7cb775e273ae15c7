import type { Catalog } from '../catalogs/fr-FR';

export type Language = 'fr-FR' | 'en-GB' | 'es-ES' | 'pt-PT';

/** A new text is written in all languages and picked by `language`, or borrowed from `catalog`. */
export type TextSources = { language: Language; catalog: Catalog };
