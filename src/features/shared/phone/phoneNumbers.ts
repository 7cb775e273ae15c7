import { type Country, countries } from './countries';

const keepDialable = (text: string) => text.replace(/[^+\d]/g, '');

/** A stored number as "+" and digits. One in national form counts as French. */
export const cleanPhoneNumber = (text?: string | null): string =>
  keepDialable((text ?? '').replace(/^00/, '+').replace(/^0/, '+33'));

/** What is typed into the phone field always starts with a dial code. */
export const toInternational = (text: string): string =>
  keepDialable(text === '' || text.startsWith('+') ? text : `+${text}`);

/** The length of the longest dial code, with its "+". */
export const maxCountryPhoneLength = 4;

// Of countries that share a code the last one wins: the United States, and Russia.
const countryMap = new Map(countries.map((country) => [country.tel, country]));

/** The country with the longest dial code that begins the number. */
export function findCountry(number: string): Country | undefined {
  for (let length = maxCountryPhoneLength; length >= 2; length -= 1) {
    const country = countryMap.get(number.slice(0, length));
    if (country) return country;
  }
  return undefined;
}
