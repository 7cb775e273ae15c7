/*
 * Checks how a member's name and a found place become the contact that is sent, and when the form
 * counts as complete. The address cases run `readPlace` first and spread its result into
 * `toContact` or `checkValidForm`, so the two steps are tested as a chain.
 */
import { expect, test } from 'vitest';
import { checkValidForm, cleanForResamania2, readPlace, toContact } from './contactForm';

const place = (parts: Record<string, string>) => ({
  address_components: Object.entries(parts).map(([type, long_name]) => ({
    long_name,
    types: [type],
  })),
});

test.each([
  ['Zoé-Anaïs d’Aubigné 🎉', 'Zoé-Anaïs d’Aubigné'],
  ['Tom™ 1️⃣', 'Tom'],
  ['❤️', 'non-spécifié'],
  ['👨‍👩‍👧 🇫🇷', 'non-spécifié'],
  [null, 'non-spécifié'],
])('the name %s is sent as %s', (name, sent) => {
  expect(cleanForResamania2(name)).toBe(sent);
});

// `readPlace` turns La Réunion into France before the code is looked up; Portugal has no entry, so
// it keeps its name but falls back to FR.
test.each([
  ['La Réunion', 'France', 'FR'],
  ['Belgique', 'Belgique', 'BE'],
  ['Portugal', 'Portugal', 'FR'],
])('an address in %s is sent as %s, %s', (country, addressCountry, addressCountryIso) => {
  const parts = { street_number: '8', route: 'Rue Haute', postal_code: '1000', locality: 'Ville' };
  const { address } = readPlace(place({ ...parts, country }));
  expect(toContact({ ...address, birthdate: '1991-04-12' })).toMatchObject({
    birthDate: '1991-04-12',
    address: { streetAddress: '8 Rue Haute', addressCountry, addressCountryIso },
  });
});

test('a place without postal code says what to add, and cannot be submitted', () => {
  const { address, missing } = readPlace(
    place({ route: 'Rue', locality: 'Lyon', country: 'France' }),
  );
  // Street number and postal code are both absent here, and the number is reported first.
  expect(missing).toBe('missingRoadNumber');
  expect(checkValidForm({ ...address, gender: 'male' })).toEqual([false, true, false]);
});
