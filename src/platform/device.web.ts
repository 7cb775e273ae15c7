const getPageParameter = (name: string) =>
  new URLSearchParams(globalThis.location?.search).get(name);

/**
 * A page has no application id of its own. The build says which edition it serves, and the address
 * can ask for another one: "?edition=com.vireloft.harbour".
 */
export const getApplicationId = (): string =>
  getPageParameter('edition') ?? process.env.EXPO_PUBLIC_APPLICATION_ID ?? 'com.vireloft.demo';

/**
 * Language tags in the member's order of preference, such as "fr-FR". The address can stand in for
 * the device's setting: "?language=en-GB".
 */
export function getLocaleTagList(): string[] {
  try {
    const asked = getPageParameter('language');
    if (asked) return Intl.getCanonicalLocales(asked);
  } catch {
    // Not a language tag.
  }
  return [...navigator.languages];
}

export const getTimeZone = (): string => Intl.DateTimeFormat().resolvedOptions().timeZone;

export const getDecimalSeparator = (): string =>
  new Intl.NumberFormat(getLocaleTagList())
    .formatToParts(0.5)
    .find(({ type }) => type === 'decimal')?.value ?? '.';
