/** A page has no application id of its own, so the build says which edition it serves. */
export const getApplicationId = (): string =>
  process.env.EXPO_PUBLIC_APPLICATION_ID ?? 'com.vireloft.demo';

/** Language tags in the member's order of preference, such as "fr-FR". */
export const getLocaleTagList = (): string[] => [...navigator.languages];

export const getTimeZone = (): string => Intl.DateTimeFormat().resolvedOptions().timeZone;

export const getDecimalSeparator = (): string =>
  new Intl.NumberFormat(navigator.language)
    .formatToParts(0.5)
    .find(({ type }) => type === 'decimal')?.value ?? '.';
