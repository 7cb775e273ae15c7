import * as Application from 'expo-application';
import { getCalendars, getLocales, type Locale } from 'expo-localization';
import { followAppState } from './appState';

let locales: Locale[] | undefined;

// Asking Android is slow, and each number on the screen is written for the member's language. That
// only changes in the phone's settings, so while the app is away.
followAppState(() => {
  locales = undefined;
});

function readLocales(): Locale[] {
  locales ??= getLocales();
  return locales;
}

export const getApplicationId = (): string => Application.applicationId ?? '';

/** Language tags in the member's order of preference, such as "fr-FR". */
export const getLocaleTagList = (): string[] =>
  // Android writes chosen units after the language: "en-GB-u-mu-celsius".
  readLocales().map(({ languageTag }) => languageTag.replace(/-u-.*/, ''));

export const getTimeZone = (): string => getCalendars()[0].timeZone ?? 'Europe/Paris';

export const getDecimalSeparator = (): string => readLocales()[0]?.decimalSeparator ?? '.';
