/*
 * Checks how a product's period and its terms are worded in British English, against a fixed
 * clock, so that no result depends on the day of the run.
 */
import { beforeAll, expect, test } from 'vitest';
import {
  getCurrentTranslations,
  restoreLanguage,
  setCurrentLocale,
} from '@/localization/currentLanguage';
import { describePeriod, listTerms, withExpiry } from './productFacts';

beforeAll(() => restoreLanguage().then(() => setCurrentLocale('en-GB')));

// In the second case 1 January 2030 lies before 6 May 2030, so withExpiry overrides the false flag
// and the end is shown despite the renewal.
test.each([
  [{ autoRenewal: true, expireAt: '2031-01-01' }, '1 January 2029'],
  [
    { autoRenewal: true, expireAt: '2030-01-01', isExpired: false },
    '1 January 2029 - 1 January 2030',
  ],
  [{}, '1 January 2029'],
])('the period of a product with %j', (fields, period) => {
  const product = { id: '1', purchasedAt: '2029-01-01', options: [], ...fields };
  expect(describePeriod(withExpiry(product, Date.parse('2030-05-06')))).toBe(period);
});

// A null count becomes 0 and reads as completed, while a missing one becomes NaN and adds no row.
test.each([
  [{ engagementRemaining: 3 }, [['Commitment', 'Remaining 3 months']]],
  [{ engagementRemaining: null }, [['Commitment', 'Commitment completed']]],
  [{ rhythmBilling: 'week4' }, [['Invoicing', '']]],
  [{}, []],
])('the terms %j', (terms, rows) => {
  expect(listTerms(terms, getCurrentTranslations().ProductDetailScreen)).toEqual(rows);
});
