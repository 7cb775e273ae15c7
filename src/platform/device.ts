import * as Application from 'expo-application';
import { getCalendars, getLocales } from 'expo-localization';

export const getApplicationId = (): string => Application.applicationId ?? '';

/** Language tags in the member's order of preference, such as "fr-FR". */
export const getLocaleTagList = (): string[] => getLocales().map(({ languageTag }) => languageTag);

export const getTimeZone = (): string => getCalendars()[0].timeZone ?? 'Europe/Paris';

export const getDecimalSeparator = (): string => getLocales()[0].decimalSeparator ?? '.';
