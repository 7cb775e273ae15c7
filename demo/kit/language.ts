export type Language = 'en' | 'fr' | 'es' | 'pt';

/** Something written in English and in whichever other languages. */
export type Translated<Value = string> = { en: Value } & Partial<Record<Language, Value>>;

/** The version in the club's language, else the English one. */
export const inLanguage = <Value>(club: { language: Language }, texts: Translated<Value>): Value =>
  texts[club.language] ?? texts.en;

export const formatPrice = ({ language }: { language: Language }, cents: number): string =>
  new Intl.NumberFormat(language, { style: 'currency', currency: 'EUR' }).format(cents / 100);
