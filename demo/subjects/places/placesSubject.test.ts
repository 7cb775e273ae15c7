/*
 * Follows an address through both routes, from a partly typed, accented query to the parts of the
 * one street it matches.
 */
import { expect, test } from 'vitest';
import { openClub } from '../../openClub.ts';

test('an address is completed from its first letters and comes back in its parts', async () => {
  const { club } = openClub();
  const ask = async (path: string) =>
    (await club.fetch(new Request(`http://club.test/places/${path}`))).json();
  const { predictions } = await ask(
    `autocomplete/json?input=${encodeURIComponent('12 place des éco')}`,
  );
  // The leading 12 takes no part in the search but travels inside the id, and returns below as
  // `street_number`.
  expect(predictions).toHaveLength(1);
  const { result } = await ask(`details/json?place_id=${predictions[0].place_id}`);
  const parts = result.address_components.map(
    ({ types, long_name }: { types: string[]; long_name: string }) => [types[0], long_name],
  );
  expect(Object.fromEntries(parts)).toEqual({
    street_number: '12',
    route: 'Place des Écoliers',
    postal_code: '69100',
    locality: 'Villeurbanne',
    country: 'France',
  });
  // The id is well formed, but its index lies beyond the list.
  expect((await ask('details/json?place_id=street-999-1')).status).toBe('NOT_FOUND');
});
