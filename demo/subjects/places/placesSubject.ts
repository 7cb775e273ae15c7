/*
 * Offers address completion as a subject with its page under `places`. The suggestion route
 * filters the street list by the typed words and packs each hit's position and house number into
 * its id. The details route unpacks that id, so nothing has to be remembered between the two
 * requests.
 */
import { Hono } from 'hono';
import type { Subject } from '../../subject.ts';

type Street = { name: string; postalCode: string; city: string; country: string };

/**
 * The results are spread into one flat list, so positions run on across cities: Lyon fills 0 to 3
 * and Place des Écoliers is 4.
 */
const inCity = (city: string, country: string, streets: [name: string, postalCode: string][]) =>
  streets.map(([name, postalCode]) => ({ name, postalCode, city, country }));

/** The streets that the address field knows. */
const streetList: Street[] = [
  ...inCity('Lyon', 'France', [
    ['Rue des Chaudronniers', '69007'],
    ['Rue de la Passerelle', '69001'],
    ['Avenue des Platanes', '69003'],
    ['Montée des Canuts', '69004'],
  ]),
  ...inCity('Villeurbanne', 'France', [
    ['Place des Écoliers', '69100'],
    ['Rue du Préau', '69100'],
  ]),
  ...inCity('Nantes', 'France', [
    ['Quai des Charpentiers', '44000'],
    ['Rue de la Marée', '44200'],
  ]),
  ...inCity('Bordeaux', 'France', [
    ['Cours des Tonneliers', '33000'],
    ['Rue du Mascaret', '33800'],
  ]),
  ...inCity('Paris', 'France', [
    ['Passage des Jardiniers', '75011'],
    ['Rue des Marronniers', '75012'],
    ['Boulevard des Lilas', '75020'],
  ]),
  ...inCity('Bristol', 'Royaume-Uni', [['Ropemaker Lane', 'BS1 0AA']]),
  ...inCity('Bilbao', 'Espagne', [['Calle de los Remeros', '48001']]),
  ...inCity('Porto', 'Portugal', [['Rua dos Barqueiros', '4050-001']]),
];

const maximumSuggestions = 5;

const toPlainWords = (text: string): string[] =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .split(/[^a-z0-9]+/)
    .filter(Boolean);

const describe = ({ name, postalCode, city, country }: Street, number: string) =>
  `${number ? `${number} ` : ''}${name}, ${postalCode} ${city}, ${country}`;

/**
 * The filter drops an empty house number, so an address without one has no `street_number` part.
 */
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
const places = () =>
  new Hono()
    .get('/autocomplete/json', (c) => {
      // The cut limits the work below, where typed words are compared with the words of each
      // street.
      const input = c.req.query('input')?.slice(0, 200) ?? '';
      const number = /^\s*(\d{1,4})\b/.exec(input)?.[1] ?? '';
      // Left among the words, the house number would normally match nothing in the address and
      // make `every` fail.
      const typed = toPlainWords(input).filter((word) => word !== number);
      // Positions are attached before filtering because the ids must point into the full list.
      const predictions = streetList
        .map((street, place) => ({ street, place }))
        .filter(({ street }) => {
          const words = toPlainWords(describe(street, ''));
          // The length check is needed since `every` is true for an empty list, and blank input
          // would suggest the first five streets.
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
      // An id made without a house number, such as `street-4-`, still matches and gives an empty
      // number. A malformed id leaves `place` undefined.
      const [, place, number = ''] =
        /^street-(\d{1,3})-(\d{0,4})$/.exec(c.req.query('place_id') ?? '') ?? [];
      const street = place ? streetList[Number(place)] : undefined;
      // The failure is told in the body; the HTTP status stays 200.
      if (!street) return c.json({ status: 'NOT_FOUND' });
      return c.json({
        status: 'OK',
        result: {
          formatted_address: describe(street, number),
          address_components: toComponents(street, number),
        },
      });
    });

export const placesSubject: Subject = {
  pages: { places },
};
