import { Fragment, type ReactNode, useEffect } from 'react';
import { initNotificationManager } from '@/app/NotificationManager';
import {
  type LanguageSetting,
  type Localization,
  restoreLanguage,
  setCurrentLocale,
  useLocalization,
} from './currentLanguage';
import type { Language, Translations } from './loadTranslations';

export {
  getCurrentLanguage,
  getCurrentLocale,
  getCurrentTranslations,
  setCurrentLocale,
  useLanguageSetting,
} from './currentLanguage';

/** Shows the app as soon as the texts of its language are there, and never in another before. */
export function LocalizationProvider({ children }: { children: ReactNode }) {
  const channelNames = useLocalization()?.translations.NotificationManager;

  useEffect(() => {
    void restoreLanguage();
  }, []);

  useEffect(() => {
    if (!channelNames) return;
    initNotificationManager()
      .initChannel(channelNames)
      .catch(() => {}); // The channels keep their names.
  }, [channelNames]);

  return channelNames ? children : null;
}

type LocalizationContext = Localization & {
  setCurrentLocale: (setting: LanguageSetting) => Promise<void>;
};

export function useLocalizationContext(): LocalizationContext {
  const localization = useLocalization();
  if (!localization) throw new Error('Texts are read inside of LocalizationProvider');
  return { ...localization, setCurrentLocale };
}

type Translation<Text> = {
  localText: Text;
  language: Language;
  setCurrentLocale: (setting: LanguageSetting) => Promise<void>;
};

/** The texts of one section, as a rule the component's own; without a name, all texts. */
export function useTranslation(): Translation<Translations>;
export function useTranslation<Section extends keyof Translations>(
  section: Section,
): Translation<Translations[Section]>;
export function useTranslation(section?: keyof Translations): Translation<unknown> {
  const { getFullTranslation, language } = useLocalizationContext();
  const localText = section ? getFullTranslation(section) : getFullTranslation();
  return { localText, language, setCurrentLocale };
}

/**
 * Renders a screen afresh when the language changes. Components keep what they have once computed
 * from the same values, so without this a date would stay in the former language.
 */
export function LanguageBoundary({ children }: { children: ReactNode }) {
  const { language, dateLocale } = useLocalizationContext();
  return <Fragment key={`${language} ${dateLocale}`}>{children}</Fragment>;
}

/** The `screenLayout` of a stack whose screens show dates. */
export const inCurrentLanguage = ({ children }: { children: ReactNode }) => (
  <LanguageBoundary>{children}</LanguageBoundary>
);
