/*
 * Pins down which addresses end a payment, and how entries become a request and a total.
 */
import { expect, test } from 'vitest';
import { readPaymentEnd, sumEntries, toPaymentRequest } from './paymentRules';

// The whole host must match and the path must begin with the end's name, so a return address
// inside a query or a deeper path does not count.
test.each([
  ['https://m.club.test/success?token=1', 'success'],
  ['https://m.club.test/failed?back=https://m.club.test/success', 'failed'],
  ['https://bank.test/pay?back=https://m.club.test/success', undefined],
  ['https://m.club.test.evil.test/success', undefined],
  ['https://m.club.test@evil.test/success', undefined],
  ['https://m.club.test/pay/success', undefined],
])('%s ends as %s', (address, end) => {
  expect(readPaymentEnd(address, 'm.club.test')).toBe(end);
});

test('incidents are paid by their own ids, and invoices by theirs', () => {
  const entries = [
    { '@id': 'a', id: 'A', totalTI: 2000, amount: 1500, incidentIds: [] },
    { '@id': 'b', id: 'B', amount: 300, incidentIds: ['i1', 'i2'] },
    { '@id': 'c', id: 'C', incidentIds: [] },
  ];
  expect(toPaymentRequest(entries)).toEqual({ invoiceIds: ['A', 'C'], incidentIds: ['i1', 'i2'] });
  // 2000 + 300 + 0: `totalTI` goes before `amount`, and an entry with neither adds nothing.
  expect(sumEntries(entries)).toBe(2300);
});
