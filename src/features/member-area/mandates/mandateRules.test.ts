/*
 * Checks how a mandate's dates and fields decide the state of its form and its validity, and that
 * masked parameters no longer contain bank data.
 */
import { expect, test } from 'vitest';
import { maskSecrets } from '@/app/http/maskSecrets';
import type { Mandate } from '@/stores/member-area/paymentApi';
import { getFormState, isMandateValid } from './mandateRules';

const unsigned = { id: '1', holder: 'Léa', iban: 'FR76', bic: 'DEMO' };
const signed = { ...unsigned, signedAt: '2030-01-01', validFrom: '2030-01-01' };

// Validity is judged on 6 May 2030. The mandate that ended on 1 February is therefore invalid, and
// so is the one that starts in 2031, which is still displayed because the form's state ignores
// `validFrom`.
test.each<[string, Mandate, string, boolean]>([
  ['unsigned', unsigned, 'SENDCODE', false],
  ['incomplete', { ...unsigned, bic: null }, 'CREATE', false],
  ['signed', signed, 'DISPLAY', true],
  ['starting later', { ...signed, validFrom: '2031-01-01' }, 'DISPLAY', false],
  ['ended', { ...signed, validTo: '2030-02-01', validThrough: '2030-02-01' }, 'INACTIVE', false],
])('a mandate that is %s', (_, mandate, state, isValid) => {
  expect([getFormState(mandate), isMandateValid(mandate, Date.parse('2030-05-06'))]).toEqual([
    state,
    isValid,
  ]);
});

test('bank data and payment addresses leave no trace', () => {
  const params = { mandate: unsigned, urlPayLink: 'https://bank.test/token' };
  expect(JSON.stringify(maskSecrets(params))).not.toMatch(/Léa|FR76|DEMO|token/);
});
