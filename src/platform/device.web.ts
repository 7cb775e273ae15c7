/**
 * A page has no application id of its own. The build says which edition it serves, and the address
 * can ask for another one: "?edition=com.vireloft.harbour".
 */
export const getApplicationId = (): string =>
  new URLSearchParams(globalThis.location?.search).get('edition') ??
  process.env.EXPO_PUBLIC_APPLICATION_ID ??
  'com.vireloft.demo';

/** Language tags in the member's order of preference, such as "fr-FR". */
export const getLocaleTagList = (): string[] => [...navigator.languages];

export const getTimeZone = (): string => Intl.DateTimeFormat().resolvedOptions().timeZone;

export const getDecimalSeparator = (): string =>
  new Intl.NumberFormat(navigator.language)
    .formatToParts(0.5)
    .find(({ type }) => type === 'decimal')?.value ?? '.';
