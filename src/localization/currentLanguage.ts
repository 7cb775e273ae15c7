import { CrashReporter } from '@/app/crash/CrashReporter';
import { initQueryManager } from '@/app/http/QueryManager';
import { initStorageManager } from '@/app/storage/StorageManager';
import { setPageLanguage } from '@/platform/pageLanguage';
import { setDateLocale } from './DateUtils';
import { getLocaleLanguage } from './formats';
import {
  fetchTranslations,
  type Language,
  languageList,
  loadTranslations,
  type Translations,
} from './loadTranslations';

/** What the member chose: a language, or the device's. */
export type LanguageSetting = Language | 'system';

/** What screens follow: the language, its texts and the locale of its dates. */
export type Localization = {
  language: Language;
  dateLocale: string;
  translations: Translations;
  /** One section's texts, or all of them. */
  getFullTranslation: LookUp;
};

type LookUp = {
  (): Translations;
  <Section extends keyof Translations>(section: Section): Translations[Section];
};

const defaultLanguage: Language = 'fr-FR';
const pauseBeforeRetry = 4000;

const loaded = new Map<Language, Translations>();
const listeners = new Set<() => void>();
let setting: LanguageSetting | undefined;
let localization: Localization | undefined;

export function subscribeToLocalization(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function callListeners(): void {
  for (const listener of [...listeners]) listener();
}

export const getLocalization = (): Localization | undefined => localization;

/** Resolves as soon as there are texts, for code that may have to say something. */
export function waitForTexts(): Promise<void> {
  if (localization) return Promise.resolve();
  return new Promise((resolve) => {
    const stop = subscribeToLocalization(() => {
      if (!localization) return;
      stop();
      resolve();
    });
  });
}

export const getCurrentLanguage = (): Language => localization?.language ?? defaultLanguage;

/** The member's choice as it was made, "system" included. */
export const getCurrentLocale = (): LanguageSetting | undefined => setting;

/** The texts for code that runs outside components. */
export function getCurrentTranslations(): Translations {
  if (!localization) throw new Error('No language has been loaded yet');
  return localization.translations;
}

function makeLookUp(language: Language, translations: Translations): LookUp {
  function getFullTranslation(): Translations;
  function getFullTranslation<Section extends keyof Translations>(
    section: Section,
  ): Translations[Section];
  function getFullTranslation(section?: keyof Translations): unknown {
    if (!section) return translations;
    // The compiler cannot check a name that comes from data.
    if (!Object.hasOwn(translations, section)) {
      CrashReporter.notifyError(new Error(`${section} not found in ${language} translation`));
    }
    return translations[section];
  }
  return getFullTranslation;
}

/** Only an exact tag counts: a device in "en-US" or "pt-BR" gets French texts. */
const getLanguageCode = (chosen: LanguageSetting): Language => {
  const tag = chosen === 'system' ? getLocaleLanguage() : chosen;
  return languageList.find((language) => language === tag) ?? defaultLanguage;
};

function show(language: Language, translations: Translations): void {
  const dateLocale = setDateLocale(setting === 'system' ? getLocaleLanguage() : language);
  initQueryManager().setHeaderLocale(language);
  setPageLanguage(language);
  CrashReporter.leaveBreadcrumb('[LocalizationProvider] language changed', {
    languageCode: language,
  });
  if (localization?.language === language && localization.dateLocale === dateLocale) return;
  const getFullTranslation = makeLookUp(language, translations);
  localization = { language, dateLocale, translations, getFullTranslation };
  callListeners();
}

/** Follows a setting. Until its texts are there, the present ones stay. */
async function applySetting(chosen: LanguageSetting): Promise<void> {
  setting = chosen;
  callListeners();
  const language = getLanguageCode(chosen);
  while (!loaded.has(language)) {
    try {
      loaded.set(language, await loadTranslations(language));
    } catch (error) {
      CrashReporter.leaveBreadcrumb('[LocalizationProvider-E01] ', { language, error });
      await new Promise((resolve) => setTimeout(resolve, pauseBeforeRetry));
    }
    if (setting !== chosen) return;
  }
  show(language, loaded.get(language) as Translations);
}

/** Changes the language and remembers the choice. Resolves when its texts are shown. */
export function setCurrentLocale(chosen: LanguageSetting): Promise<void> {
  void initStorageManager().setLocale(chosen);
  return applySetting(chosen);
}

/** Takes up the language of the last run, unless one has been chosen since. */
export async function restoreLanguage(): Promise<void> {
  fetchTranslations(getLanguageCode('system')); // Most members keep the language of their device.
  const stored = await initStorageManager().getLocale();
  if (setting !== undefined) return;
  // After a failed read nothing is stored, or the member's choice would be lost for good.
  if (stored === undefined) await applySetting('system');
  else await setCurrentLocale((stored ?? 'system') as LanguageSetting);
}
