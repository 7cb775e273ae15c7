import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';
import { memberAreaPath } from './memberAreaPath';

export type ContactResamania = {
  familyName: string;
  givenName: string;
  gender: 'female' | 'male';
  mobile: string;
  /** "YYYY-MM-DD". */
  birthDate?: string;
  address: {
    streetAddress: string;
    postalCode: string;
    addressLocality: string;
    addressCountry: string;
    addressCountryIso: string;
  };
};

const { query } = initQueryManager();

/** Resolves when the club's management service knows the member, and rejects otherwise. */
export const contactResamaniaGet = (clubId: string): RequestPair<unknown> =>
  query(memberAreaPath('contact', { clubId }));

/** A refusal names the refused part in its `error`. */
export const contactResamaniaCreate = (
  body: ContactResamania,
  clubId: string,
): RequestPair<unknown> => query(memberAreaPath('contact', { clubId }), { method: 'POST', body });
