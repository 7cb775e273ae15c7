/*
 * Checks how typed numbers become plain texts with a point, and how those are shown again in the
 * device's own writing. Most tests first pretend to be a device of some language, since
 * separators, digits and minus signs depend on it.
 */
import { describe, expect, test, vi } from 'vitest';
import { boundedNumberText, cleanStringValue, displayString, plainNumberText } from './numberText';

const useDevice = (tag: string) =>
  vi.stubGlobal('navigator', { language: tag, languages: [tag], userAgent: '' });

describe('a typed number is read and shown again', () => {
  // Decimals beyond the second are cut, not rounded: "1,005" gives "1.00". Zeros directly behind
  // the point survive being shown, so that "5,0" can still become "5,05".
  const typing: [device: string, typed: string, plain: string, shown: string][] = [
    ['fr-FR', '007', '7', '7'],
    ['fr-FR', '00,5', '0.5', '0,5'],
    ['fr-FR', '5,', '5.', '5,'],
    ['fr-FR', '5,0', '5.0', '5,0'],
    ['fr-FR', '5,05', '5.05', '5,05'],
    ['fr-FR', '5,50', '5.50', '5,5'],
    ['fr-FR', '1,005', '1.00', '1,00'],
    ['fr-FR', '1.5', '1.5', '1,5'],
    ['fr-FR', '1,23,4', '123.4', '123,4'],
    ['fr-FR', '5-', '5', '5'],
    ['fr-FR', '0-', '-0', '-0'],
    ['fr-FR', '-,', '-0.', '-0,'],
    ['fr-FR', '', '0', '0'],
    ['fr-FR', '12345', '12345', '12\u202f345'],
    ['en-GB', '1,234.5', '1234.5', '1,234.5'],
    ['es-ES', '10000', '10000', '10000'],
    ['pt-PT', '1234567,8', '1234567.8', '1\u00a0234\u00a0567,8'],
    ['ar-EG', '١٢5', '125', '١٢٥'],
    ['sv-SE', '\u22124', '-4', '\u22124'],
  ];
  test.each(typing)('%s: "%s"', (device, typed, plain, shown) => {
    useDevice(device);
    expect(cleanStringValue(typed)).toBe(plain);
    expect(displayString(plain)).toBe(shown);
  });
});

test.each(['fr-FR', 'en-GB', 'es-ES', 'de-DE', 'pt-PT', 'fa-IR', 'de-CH'])(
  'what %s shows reads as the same number',
  (device) => {
    useDevice(device);
    // Long enough to bring out grouping signs, which must not be read back as decimal points.
    for (const number of ['10000', '1234567.89', '-1000.5']) {
      expect(cleanStringValue(displayString(number))).toBe(number);
    }
  },
);

test('a number is written without an exponent or a rounding residue', () => {
  // 4.35 - 1 is slightly less than 3.35 in binary; rounding to ten decimals removes the
  // difference.
  expect([1e21, 1e-7, 4.35 - 1].map(plainNumberText)).toEqual([
    '1000000000000000000000',
    '0.0000001',
    '3.35',
  ]);
});

// "1a500" is first read as 1 and passes, then loses its letter and becomes 1500, which the second
// check lowers to 1000.
test.each([
  ['en-GB', '1500', '1000'],
  ['en-GB', '1.23456', '1.234'],
  ['en-GB', '5.', '5.'],
  ['en-GB', '1.2.3', '1.23'],
  ['en-GB', 'abc', ''],
  ['en-GB', '-5', '0'],
  ['en-GB', '1a500', '1000'],
  ['fr-FR', '12,5', '12.5'],
  ['fr-FR', '12.5', '12.5'],
  ['fr-FR', '1000,9', '1000'],
])('on %s, "%s" between 0 and 1000 is "%s"', (device, typed, plain) => {
  useDevice(device);
  expect(boundedNumberText(typed, 0, 1000)).toBe(plain);
});
