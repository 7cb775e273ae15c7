/*
 * Checks which codes count as a machine number: a positive whole number, read from the leading
 * digits.
 */
import { expect, test } from 'vitest';
import { readMachineNumber } from './readMachineNumber';

test.each([
  [' 12\n', 12],
  ['12.7', 12],
  ['007', 7],
])('%j is machine %d', (code, number) => {
  expect(readMachineNumber(code)).toBe(number);
});

// '0x1F' and 'Infinity' are numbers to JavaScript but still fail: the digits before the x give 0,
// and 'Infinity' has none.
test.each(['', ' ', '0', '0x1F', '-5', '.5', '12abc', 'Infinity', 'https://example.com/12'])(
  '%j is no machine',
  (code) => {
    expect(readMachineNumber(code)).toBeNull();
  },
);
