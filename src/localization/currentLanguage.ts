import { CrashReporter } from '@/app/CrashReporter';
import { createSharedValue } from '@/app/events';
import { initQueryManager, retryDelayInMs } from '@/app/http/QueryManager';
import { wait } from '@/app/loading/pending';
import { initStorageManager } from '@/app/StorageManager';
import { setPageLanguage } from '@/platform/page';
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

const loaded = new Map<Language, Translations>();
const setting = createSharedValue<LanguageSetting | undefined>(undefined);
const localization = createSharedValue<Localization | undefined>(undefined);

export const useLocalization = localization.useValue;
/** The member's choice for a component that shows it: it may change while the language stays. */
export const useLanguageSetting = setting.useValue;

/** Resolves as soon as there are texts, for code that may have to say something. */
export function waitForTexts(): Promise<void> {
  if (localization.get()) return Promise.resolve();
  return new Promise((resolve) => {
    const stop = localization.subscribe(() => {
      stop();
      resolve();
    });
  });
}

export const getCurrentLanguage = (): Language => localization.get()?.language ?? defaultLanguage;

/** The member's choice as it was made, "system" included. */
export const getCurrentLocale = setting.get;

/** The texts for code that runs outside components. */
export function getCurrentTranslations(): Translations {
  const shown = localization.get();
  if (!shown) throw new Error('No language has been loaded yet');
  return shown.translations;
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
  const dateLocale = setDateLocale(setting.get() === 'system' ? getLocaleLanguage() : language);
  initQueryManager().setHeaderLocale(language);
  setPageLanguage(language);
  CrashReporter.leaveBreadcrumb('[LocalizationProvider] language changed', {
    languageCode: language,
  });
  const shown = localization.get();
  if (shown?.language === language && shown.dateLocale === dateLocale) return;
  const getFullTranslation = makeLookUp(language, translations);
  localization.set({ language, dateLocale, translations, getFullTranslation });
}

/** Follows a setting. Until its texts are there, the present ones stay. */
async function applySetting(chosen: LanguageSetting): Promise<void> {
  setting.set(chosen);
  const language = getLanguageCode(chosen);
  while (!loaded.has(language)) {
    try {
      loaded.set(language, await loadTranslations(language));
    } catch (error) {
      CrashReporter.leaveBreadcrumb('[LocalizationProvider-E01] ', { language, error });
      await wait(retryDelayInMs);
    }
    if (setting.get() !== chosen) return;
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
  if (setting.get() !== undefined) return;
  // After a failed read nothing is stored, or the member's choice would be lost for good.
  if (stored === undefined) await applySetting('system');
  else await setCurrentLocale((stored ?? 'system') as LanguageSetting);
}
