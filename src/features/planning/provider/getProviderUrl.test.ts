/*
 * Checks the address of a provider's page, its encoding included, and the null that stands for no
 * web page.
 */
import { expect, onTestFinished, test } from 'vitest';
import { config } from '@/app/config/config';
import { getProviderUrl } from './getProviderUrl';

test('only one provider has web pages, under the configured domain', () => {
  const { providerWebDomain } = config;
  config.providerWebDomain = 'pages.example';
  // `config` is shared, so the domain is put back even when an expectation fails.
  onTestFinished(() => void Object.assign(config, { providerWebDomain }));
  const query = { clientId: 'a b&c', athleteId: '2', clubId: '1' };
  expect(getProviderUrl.bookings('heitz', query)).toBe(
    'https://heitz.pages.example/booking?clubId=1&athleteId=2&clientId=a+b%26c',
  );
  // A capital letter in the name is enough to get null.
  expect([
    getProviderUrl.seances('Heitz', query),
    getProviderUrl.seances(undefined, query),
  ]).toEqual([null, null]);
});
