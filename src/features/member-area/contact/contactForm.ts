import { DateUtils } from '@/localization/DateUtils';
import type { Athlete } from '@/stores/account/athleteApi';
import { type ContactResamania, utcDay } from '@/stores/member-area/memberAreaApi';
import type { PlaceDetails } from '@/ui/pvl/forms/placesSearch';

type Address = { address: string; postalCode: string; city: string; country: string };

export type ContactForm = Pick<
  Athlete,
  'firstname' | 'lastname' | 'phone' | 'gender' | 'birthdate'
> &
  Partial<Address>;

/** By the names that the places service gives, which searches in French. */
const countryCodes = new Map([
  ['Andorre', 'AD'],
  ['Belgique', 'BE'],
  ['France', 'FR'],
  ['Suisse', 'CH'],
  ['Monaco', 'MC'],
  ['Martinique', 'MQ'],
  ['Espagne', 'ES'],
]);

const partsOfFrance = ['La Réunion', 'Guadeloupe'];

/** Which of the three steps are complete: birth date, gender, address. */
export const checkValidForm = (form: ContactForm): boolean[] => [
  Boolean(form.birthdate) && DateUtils.isDate(form.birthdate),
  form.gender === 'female' || form.gender === 'male',
  [form.address, form.postalCode, form.city, form.country].every((text) => text?.trim()),
];

/** The address of a place, and the key of the text that says what it lacks. */
export function readPlace({ address_components }: PlaceDetails) {
  const find = (type: string) =>
    address_components.find(({ types }) => types.includes(type))?.long_name ?? '';
  const [number, postalCode, country] = ['street_number', 'postal_code', 'country'].map(find);
  const address: Address = {
    address: [number, find('route')].filter(Boolean).join(' '),
    postalCode,
    city: find('locality'),
    country: partsOfFrance.includes(country) ? 'France' : country,
  };
  if (postalCode) return { address };
  return { address, missing: number ? 'missingPostalCode' : 'missingRoadNumber' } as const;
}

export function toContact(form: ContactForm): ContactResamania {
  const addressCountry = form.country || 'France';
  return {
    familyName: cleanForResamania2(form.lastname),
    givenName: cleanForResamania2(form.firstname),
    gender: form.gender === 'male' ? 'male' : 'female',
    mobile: form.phone ?? '',
    // `Date` reads a bare day as UTC, so that it goes out unchanged.
    birthDate: form.birthdate ? utcDay(new Date(form.birthdate)) : undefined,
    address: {
      streetAddress: form.address?.trim() || 'RUE INCONNUE',
      postalCode: form.postalCode?.trim() || '99999',
      addressLocality: form.city?.trim() || 'VILLE INCONNUE',
      addressCountry,
      addressCountryIso: countryCodes.get(addressCountry) ?? 'FR',
    },
  };
}

const keycaps = /[#-9]\uFE0F?\u20E3/g;
const beyondBasicPlane = /[\uD800-\uDBFF][\uDC00-\uDFFF]/g;
const symbolRanges =
  /[\u2190-\u21FF\u2600-\u27BF\u23E9-\u23F3\u23F8-\u23FA\u25AA\u25AB\u25FB-\u25FE]/g;
const singleSymbols =
  /[\u00A9\u00AE\u203C\u2049\u2122\u2139\u231A\u231B\u2328\u23CF\u24C2\u25B6\u25C0\u2934\u2935\u2B05-\u2B07\u2B1B\u2B1C\u2B50\u2B55\u3030\u303D\u3297\u3299]/g;
const emojiSelector = /\uFE0F/g;
/** Inside of a name a joiner may be part of its spelling. */
const blankEnds = /^[\s\u200D]+|[\s\u200D]+$/g;

/** A name without the emoji that the management service refuses. */
export const cleanForResamania2 = (text?: string | null): string =>
  [keycaps, beyondBasicPlane, symbolRanges, singleSymbols, emojiSelector, blankEnds].reduce(
    (rest, unwanted) => rest.replace(unwanted, ''),
    text ?? '',
  ) || 'non-spécifié';
