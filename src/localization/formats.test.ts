/*
 * Checks how numbers, prices, durations and plural or gender forms are written. The device's
 * language is stubbed before each test and can be changed within one, as the formats ask for it on
 * each call.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import {
  fillGenderRules,
  fillPluralRules,
  formatDistance,
  formatDurationSecond,
  formatLocalNumber,
  formatNumberCurrency,
  formatNumberPercent,
  formatNumberUnit,
  numberCurrencyFormat,
  toFixedLocal,
} from './formats';

/**
 * Without arguments the device names no language, which leads to the French fallback.
 */
const useDevice = (...languages: string[]) =>
  vi.stubGlobal('navigator', { language: languages[0], languages });

/** Languages disagree on which blank stands in a number. */
const withPlainBlanks = (text: string) => text.replace(/\s/g, ' ');

beforeEach(() => {
  useDevice('fr-FR', 'en-GB');
});

test('numbers are written as the device writes them', () => {
  // A function, so that the same values are written again after each change of device.
  const write = () =>
    [
      formatLocalNumber(1234.5678),
      formatNumberPercent(0.256),
      formatNumberPercent(0.256, { minimumFractionDigits: 1 }),
      formatNumberCurrency(12.5),
      formatNumberUnit(2.5, 'kilometer', { maximumFractionDigits: 3 }),
      formatNumberUnit(0.75, 'percent'),
      formatNumberUnit(2.4),
    ].map(withPlainBlanks);

  // Without a unit no decimals are kept, so 2.4 becomes "2".
  expect(write()).toEqual(['1 234,568', '26 %', '25,6 %', '12,50 €', '2,5 km', '75 %', '2']);
  useDevice('en-GB');
  // The currency stays the euro; only its place and the separators change.
  expect(write()).toEqual(['1,234.568', '26%', '25.6%', '€12.50', '2.5 km', '75%', '2']);
  useDevice();
  expect(write()[0]).toBe('1 234,568');
});

test('prices and measures take the decimal separator of the device', () => {
  // Cents are padded to three digits, so 5 becomes "005" and then "0,05". The sign is put in front
  // afterwards, which keeps it out of the padding.
  expect([5, 0, 1990, 123456, -5].map((cents) => numberCurrencyFormat(cents))).toEqual([
    '0,05 €',
    '0,00 €',
    '19,90 €',
    '1234,56 €',
    '-0,05 €',
  ]);
  expect(numberCurrencyFormat(1990, '')).toBe('19,90');
  expect([toFixedLocal(1.5), toFixedLocal(2), toFixedLocal(10), toFixedLocal(1.006)]).toEqual([
    '1,5',
    '2',
    '10',
    '1,01',
  ]);
  // Zeros at the end are dropped, also from a number given as a string.
  expect([toFixedLocal(1.23456, 3), toFixedLocal('2.50')]).toEqual(['1,235', '2,5']);
});

// Rounding up comes before the split into units: 90 seconds in minutes count as 120 and give
// "2min", and 3599 in hours count as 3600. A negative duration leaves no parts and ends as "0s".
test.each([
  [0, 's', '0s'],
  [-20, 's', '0s'],
  [61.2, 's', '1min 2s'],
  [3725, 's', '1h 2min 5s'],
  [90, 'min', '2min'],
  [7200, 'min', '2h'],
  [3599, 'h', '1h'],
] as const)('%d seconds in %s are %s', (seconds, unit, text) => {
  expect(formatDurationSecond(seconds, unit)).toBe(text);
});

test('a count below two takes the singular, an unknown one the plural', () => {
  const forms = { one: '§ place', other: '§ places' };
  expect([0, 1, -1, 2, undefined].map((count) => fillPluralRules(forms, count))).toEqual([
    '0 place',
    '1 place',
    '-1 place',
    '2 places',
    ' places',
  ]);
  // The form is chosen by the number itself, before it is formatted: 1.5 is below two.
  expect(fillPluralRules(forms, 1.5, toFixedLocal)).toBe('1,5 place');
});

test('a text follows the gender of what it names', () => {
  const forms = { female: 'Toutes vos §', male: 'Tous vos §', other: 'Tous vos §' };
  expect(fillGenderRules(forms, 'séances', 'female')).toBe('Toutes vos séances');
  // Without a gender the `other` form is taken.
  expect(fillGenderRules(forms, 'clubs', null)).toBe('Tous vos clubs');
  expect(fillGenderRules('All §', 'clubs', 'female')).toBe('All clubs');
});

test('a distance changes to kilometres at 1,000 m', () => {
  useDevice('en-GB');
  // 999.6 rounds to 1,000 and so is already written in kilometres, where 0.9996 with two decimals
  // gives "1 km".
  const distances = [850, 999.6, 3960].map(formatDistance).map(withPlainBlanks);
  expect(distances).toEqual(['850 m', '1 km', '3.96 km']);
});
