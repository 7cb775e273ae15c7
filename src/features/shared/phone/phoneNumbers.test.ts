/*
 * Checks how stored numbers are cleaned and which country a number belongs to, then holds the
 * app's own table of countries against the library's numbering plans.
 */
import { type CountryCode, getCountryCallingCode } from 'libphonenumber-js';
import { expect, test } from 'vitest';
import { countries } from './countries';
import { cleanPhoneNumber, findCountry } from './phoneNumbers';

// A number with neither "+" nor a leading zero stays without a dial code.
test.each([
  ['06 12 34 56 78', '+33612345678'],
  ['0033612345678', '+33612345678'],
  ['+44 (117) 496-0106', '+441174960106'],
  ['612345678', '612345678'],
  [null, ''],
])('the stored number %s is %s', (stored, cleaned) => {
  expect(cleanPhoneNumber(stored)).toBe(cleaned);
});

// "+3519" is tried as "+351" first, and "+1416" gets down to "+1" before it matches.
test.each([
  ['+447700', '🇬🇧'],
  ['+33', '🇫🇷'],
  ['+3519', '🇵🇹'],
  ['+1416', '🇺🇸'],
  ['+7', '🇷🇺'],
  ['+262', undefined],
  ['+', undefined],
])('%s has the flag %s', (number, flag) => {
  expect(findCountry(number)?.emoji).toBe(flag);
});

test('every dial code is the one of the numbering plans', () => {
  // Filtering, rather than testing for true, makes a failure list the entries that differ.
  const differs = ({ code, tel }: (typeof countries)[number]) =>
    tel !== `+${getCountryCallingCode(code as CountryCode)}`;
  expect(countries.filter(differs)).toEqual([]);
});
