import { DateUtils } from '@/localization/DateUtils';
import type { Athlete } from '@/stores/athlete/athleteApi';
import type { ContactResamania } from '@/stores/member-area/contactApi';
import { utcDay } from '@/stores/member-area/utcDay';
import type { PlaceDetails } from '@/ui/pvl/forms/placesSearch';
import { cleanForResamania2 } from './cleanForResamania2';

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
