/*
 * Suggests addresses for typed text and splits a chosen one into its parts. The two routes share
 * no stored state: a `place_id` carries the street's index and the house number, and the details
 * route reads both back. Such an id stays valid as long as `streetList` keeps its order.
 */
import { Hono } from 'hono';
import { type Street, streetList } from './streets.ts';

const maximumSuggestions = 5;

/**
 * Splitting letters from their accents lets the marks be dropped, so `Écoliers` matches `eco`;
 * `BS1 0AA` becomes `bs1` and `0aa`.
 */
const toPlainWords = (text: string): string[] =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .split(/[^a-z0-9]+/)
    .filter(Boolean);

const describe = ({ name, postalCode, city, country }: Street, number: string) =>
  `${number ? `${number} ` : ''}${name}, ${postalCode} ${city}, ${country}`;

const toComponents = ({ name, postalCode, city, country }: Street, number: string) =>
  Object.entries({
    street_number: number,
    route: name,
    locality: city,
    country,
    postal_code: postalCode,
  })
    .filter(([, text]) => text)
    .map(([type, text]) => ({ long_name: text, short_name: text, types: [type] }));

/** Stands in for the outside service that completes addresses, with the streets it knows. */
export const places = () =>
  new Hono()
    .get('/autocomplete/json', (c) => {
      const input = c.req.query('input')?.slice(0, 200) ?? '';
      // Takes one to four leading digits as the house number. Five digits, as in `69100`, do not
      // match and stay a search word for the postal code.
      const number = /^\s*(\d{1,4})\b/.exec(input)?.[1] ?? '';
      const typed = toPlainWords(input).filter((word) => word !== number);
      const predictions = streetList
        .map((street, place) => ({ street, place }))
        .filter(({ street }) => {
          const words = toPlainWords(describe(street, ''));
          return (
            typed.length > 0 && typed.every((part) => words.some((word) => word.startsWith(part)))
          );
        })
        .slice(0, maximumSuggestions)
        .map(({ street, place }) => ({
          description: describe(street, number),
          place_id: `street-${place}-${number}`,
        }));
      return c.json({ status: predictions.length ? 'OK' : 'ZERO_RESULTS', predictions });
    })
    .get('/details/json', (c) => {
      const [, place, number = ''] =
        /^street-(\d{1,3})-(\d{0,4})$/.exec(c.req.query('place_id') ?? '') ?? [];
      // `place` is still text here, so index `0` counts as present.
      const street = place ? streetList[Number(place)] : undefined;
      if (!street) return c.json({ status: 'NOT_FOUND' });
      return c.json({
        status: 'OK',
        result: {
          formatted_address: describe(street, number),
          address_components: toComponents(street, number),
        },
      });
    });
