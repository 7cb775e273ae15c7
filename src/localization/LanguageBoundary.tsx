import { Fragment, type ReactNode } from 'react';
import { useLocalizationContext } from './LocalizationProvider';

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
