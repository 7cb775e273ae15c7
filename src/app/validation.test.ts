/*
 * Pins down that an address may stand anywhere in a text, but needs a lower-case domain ending in
 * two letters.
 */
import { expect, test } from 'vitest';
import { emailValidation } from './validation';

test.each([
  ['ana.lopez+gym@club-mail.co.uk', true],
  ['Ana@club.test', true],
  ['write to ana@club.test, please', true],
  ['ana@Club.test', false],
  ['ana@club', false],
  ['ana@club.t', false],
  ['', false],
  [null, false],
])('%s is an e-mail address: %s', (value, isAddress) => {
  expect(emailValidation(value)).toBe(isAddress);
});
