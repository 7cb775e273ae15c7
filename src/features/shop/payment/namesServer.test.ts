/*
 * Checks that a host name is found in any part of an address, whatever its case or port.
 */
import { expect, test } from 'vitest';
import { namesServer } from './namesServer';

test.each([
  ['https://api.club.test/failed', true],
  ['https://bank.test/done?next=API.club.test', true],
  ['https://bank.test:4000/pay', false],
])('%s ends the payment: %s', (address, isEnd) => {
  expect(namesServer(address, 'https://api.club.test:4000/')).toBe(isEnd);
});
